/*
 * Checks how `CameraPictureService` turns data URLs into bytes and into a file for uploads. A fake
 * camera answers with the text given to `create`, so no phone is needed.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { provideTestTexts } from '#kit/testing/test-texts';
import { CameraService } from '#native/camera/camera.service';

import { CameraPictureService } from './camera-picture.service';

describe('pictures for uploads', () => {
  const create = (data: string) => {
    const camera = { getPictureBase64: () => of({ data }) };
    TestBed.configureTestingModule({ providers: [provideTestTexts(), { provide: CameraService, useValue: camera }] });
    return TestBed.inject(CameraPictureService);
  };

  // The rows cover Base64, percent-encoding and a missing type. In the first, two bytes must come
  // back as the single letter é, which fails if they are encoded as text again.
  it.each([
    ['data:image/jpeg;base64,w6k=', 'image/jpeg', 'é'],
    ['data:text/plain,a%20b', 'text/plain', 'a b'],
    ['data:;base64,YQ==', '', 'a'],
  ])('reads %s', async (dataUrl, type, text) => {
    const bytes = create('').appConvertBase64ToBlob(dataUrl);
    expect([bytes.type, await bytes.text()]).toEqual([type, text]);
  });

  it('gives no file when the camera gives no picture', async () => {
    expect(await create('').getPictureBase64()).toBeUndefined();
  });

  // Four Base64 characters without padding make three bytes, hence the size 3.
  it('gives the bytes together with the content', async () => {
    const picture = await create('data:image/jpeg;base64,YWJj').getPictureBase64();
    expect([picture?.size, picture?.mimeType]).toEqual([3, 'image/jpeg']);
  });
});
