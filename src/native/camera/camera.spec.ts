/*
 * Runs the two camera services against fake plugins that useHost installs, each calling back as
 * soon as it is called. The picture cases check what the caller finds in data and what the plugin
 * was asked for. The scanner cases check that a refusal, a silent end and an error from the plugin
 * each become a failure naming the operation.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { errorOf, useHost } from '../testing/use-host';
import { CameraService, PictureDestination } from './camera.service';
import { QrScannerService } from './qr-scanner.service';

describe('CameraService', () => {
  it.each([
    ['/9j/4AAQ', 'data:image/jpeg;base64,/9j/4AAQ'],
    ['data:image/png;base64,iVBOR', 'data:image/png;base64,iVBOR'],
  ])('answers "%s" as one complete data URL', async (picture, data) => {
    // The fake answers through its first argument; the options are the third, which is why the
    // check below reads index 2.
    const getPicture = vi.fn((done: (picture: string) => void) => done(picture));
    useHost({ camera: { getPicture } });
    const options = { quality: 50, destinationType: PictureDestination.FILE_URI };
    expect(await firstValueFrom(TestBed.inject(CameraService).getPictureBase64(options))).toMatchObject({ data });
    expect(getPicture.mock.lastCall?.at(2)).toEqual({ quality: 50, destinationType: PictureDestination.DATA_URL });
    // The service must ask for DATA_URL without writing that into the caller's own object.
    expect(options.destinationType).toBe(PictureDestination.FILE_URI);
  });

  it.each([
    ['ios', 'app://picture'],
    ['android', 'file://picture'],
  ])('answers on %s an address that the web view may load', async (platformId, data) => {
    const camera = { getPicture: (done: (picture: string) => void) => done('file://picture') };
    const iosWebView = { convertFileSrc: (path: string) => path.replace('file:', 'app:') };
    useHost({ camera, iosWebView }, { nativeBridge: { platformId } });
    expect(await firstValueFrom(TestBed.inject(CameraService).getPictureURI({}))).toMatchObject({ data });
  });
});

describe('QrScannerService', () => {
  type Receiver = (error: unknown, answer?: unknown) => void;
  it.each([
    ['the camera was refused', 'prepare', (received: Receiver) => received(null, { authorized: false }), '500'],
    ['the scan ends without an answer', 'scan', (received: Receiver) => received(null), '500'],
    ['the scanner fails', 'scan', (received: Receiver) => received({ code: 6, _message: 'Canceled' }), '6'],
  ] as const)('fails when %s', async (_case, operation, call, code) => {
    // The operation names both the fake plugin's one function and the service method under test,
    // so the two must be spelled alike.
    useHost({ qrScanner: { [operation]: call } });
    expect(await errorOf(TestBed.inject(QrScannerService)[operation]())).toMatchObject({ code, operation });
  });
});
