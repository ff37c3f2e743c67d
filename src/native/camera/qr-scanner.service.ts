/*
 * Turns the scanner plugin's callbacks into observables of one result shape. Public operations
 * reach the plugin through run, which takes the log lines and message from a table, hands the call
 * to perform and decides whether the answer counts as success. Two helpers cover the plugin's
 * callback styles: change for error-first answers and readStatus for a status alone. Prepare, the
 * two scans and useCamera call run directly because they need their own types, check or message.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureError, FeatureResult } from '../base/feature-result';
import { NativeFeature } from '../base/native-feature';
import type { QrScannerError, QrScannerPlugin, QrScannerStatus } from '../native-host';
import { qrScannerMock } from './qr-scanner.mock';

/**
 * The numbers go to the plugin unchanged, so they are part of its contract and not just labels.
 */
export enum ScannerCamera {
  BACK = 0,
  FRONT = 1,
}

/**
 * Serves as both the started and the ended text of cancelScan, so the advice shows up in the log
 * at both points.
 */
const cancelWarning = 'canceling scan, NOT RECOMMENDED, USE "destroy" method INSTEAD';

/** What each operation writes when it starts, what it writes after SUCCESS or ERROR, and the message of its result. */
const words: Record<keyof QrScannerPlugin, readonly [started: string, ended: string, message: string]> = {
  prepare: [
    'preparing QRScanner',
    'preparing QRScanner',
    'QR Scanner prepared(you have camera access and the scanner is initialized) and got Status',
  ],
  scan: ['scanning by the camera', 'scanning the QR', 'Image processed'],
  scanFromLibrary: [
    'picking an image from Library and scanning it',
    'picking an image from Library and scanning it',
    'Image processed from Library',
  ],
  destroy: ['destroying', 'destroying', 'QRScanner destroyed'],
  getStatus: ['getting status', 'got status', 'QRScanner got status'],
  enableLight: ["enabling device' light", "enabling device' light", 'Enabled device light'],
  disableLight: ["disabling device' light", "disabling device' light", 'Disabled device light'],
  useCamera: ['changing camera', 'changing camera', 'Changed camera to '],
  useFrontCamera: ['using FRONT camera', 'using FRONT camera', 'Now you are using the FRONT camera'],
  useBackCamera: ['using BACK camera', 'using BACK camera', 'Now you are using the BACK camera'],
  pausePreview: ['pausing preview', 'paused preview and got status', 'QRScanner paused preview and got status'],
  resumePreview: ['resuming preview', 'resumed preview and got status', 'QRScanner resumed preview and got status'],
  show: [
    'shows camera capturing, makes transparent the webview',
    'showing camera capturing and got status',
    'QRScanner showing camera capturing and got status',
  ],
  hide: [
    'hides camera capturing, makes transparent the webview',
    'hiding camera capturing and got status',
    'QRScanner hiding camera capturing and got status',
  ],
  openSettings: ['opening App Settings', 'opening App Settings', 'Opened App Settings'],
  cancelScan: [cancelWarning, cancelWarning, 'QRScanner canceled scan'],
};

/**
 * The shape run expects from every operation: an error or null first, then the answer, which may
 * be missing.
 */
type Received<Answer> = (error: QrScannerError | null, answer?: Answer) => void;
type Status = Observable<FeatureResult<QrScannerStatus>>;

/** Reads QR codes with the camera, which shows behind the transparent page, or from a picture. */
@Injectable({ providedIn: 'root' })
export class QrScannerService extends NativeFeature<'nativePlugins.qrScanner'> {
  readonly objectWindowMockPath = 'nativePlugins.qrScanner';
  protected readonly mock = qrScannerMock;

  /** Asks for the camera; fails when the customer refuses it. */
  prepare(): Status {
    // A refusal arrives without an error, as a status whose authorized is false. Replacing that
    // status with undefined makes run treat it as no answer, so the caller gets a failure with
    // code 500 instead of a success.
    return this.run('prepare', (plugin, received) =>
      plugin.prepare((error, status) => received(error, status?.authorized ? status : undefined)),
    );
  }

  scan(): Observable<FeatureResult<string>> {
    return this.run('scan', (plugin, received) => plugin.scan(received));
  }

  scanFromLibrary(): Observable<FeatureResult<string>> {
    return this.run('scanFromLibrary', (plugin, received) => plugin.scanFromLibrary(received));
  }

  useCamera(camera: ScannerCamera): Status {
    // The table entry ends with a space so that the camera's name can follow: FRONT gives "Changed
    // camera to FRONT". Any value other than BACK is worded as FRONT.
    const message = words.useCamera[2] + (camera === ScannerCamera.BACK ? 'BACK' : 'FRONT');
    return this.run('useCamera', (plugin, received) => plugin.useCamera(camera, received), message);
  }

  /**
   * These operations are arrow functions held in fields, so they keep their this when passed on as
   * plain callbacks.
   */
  useFrontCamera = () => this.change('useFrontCamera');
  useBackCamera = () => this.change('useBackCamera');
  enableLight = () => this.change('enableLight');
  disableLight = () => this.change('disableLight');
  openSettings = () => this.change('openSettings');

  /**
   * The argument is handed to the plugin untouched, after the callback; the operations below that
   * take none pass undefined there.
   */
  show = (argument?: unknown) => this.readStatus('show', argument);
  hide = (argument?: unknown) => this.readStatus('hide', argument);
  pausePreview = () => this.readStatus('pausePreview');
  resumePreview = () => this.readStatus('resumePreview');
  getStatus = () => this.readStatus('getStatus');
  /** Ends the scan and frees the camera. */
  destroy = () => this.readStatus('destroy');
  /** Prefer `destroy`. */
  cancelScan = () => this.readStatus('cancelScan');

  /** An operation that the plugin answers with an error or its status. */
  private change(
    operation: 'enableLight' | 'disableLight' | 'useFrontCamera' | 'useBackCamera' | 'openSettings',
  ): Status {
    // The plugin's callback already has the error-first shape, so received is passed straight
    // through.
    return this.run(operation, (plugin, received) => plugin[operation](received));
  }

  /** An operation that always works: the plugin answers its status alone. */
  private readStatus(
    operation: 'show' | 'hide' | 'pausePreview' | 'resumePreview' | 'getStatus' | 'destroy' | 'cancelScan',
    argument?: unknown,
  ): Status {
    // The plugin gives only a status, so null is put in the error place. A status that is
    // undefined still fails in run.
    return this.run(operation, (plugin, received) => plugin[operation]((status) => received(null, status), argument));
  }

  /**
   * The default message is looked up from the operation given before it; useCamera passes its own
   * because its text depends on the chosen camera.
   */
  private run<Answer>(
    operation: keyof QrScannerPlugin,
    call: (plugin: QrScannerPlugin, received: Received<Answer>) => void,
    message = words[operation][2],
  ): Observable<FeatureResult<Answer>> {
    const [started, ended] = words[operation];
    const tag = '[QR SCANNER FEATURE]: ';
    return this.perform<Answer>(
      operation,
      (plugin, done, failed) =>
        call(plugin, (error, answer) => {
          // Only undefined counts as silence, so an empty text or null would still succeed. An
          // error with code 6 fails as '6', one without a code as '500', and silence as '500'
          // without data. The return keeps done from being called after failed.
          if (error || answer === undefined) return failed(scannerError(operation, error));
          done(answer);
        }),
      {
        started: tag + started,
        // A function rather than a text, so that the answer is logged beside the line.
        succeeded: (answer) => [`${tag}SUCCESS ${ended}`, answer],
        failed: `${tag}ERROR ${ended}`,
        message,
      },
    );
  }
}

/** The scanner's own error, or one for its silence: a caller must not wait for ever. */
const scannerError = (operation: string, error: QrScannerError | null): FeatureError =>
  error
    ? { code: String(error.code ?? 500), data: error, message: error._message, operation }
    : { code: '500', message: 'The scanner gave no answer', operation };
