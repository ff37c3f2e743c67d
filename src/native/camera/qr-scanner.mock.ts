/*
 * Stands in for the scanner plugin by writing a log line and answering at once, before the call
 * returns. Small factories build the operations, one for each shape of callback: status alone,
 * error then status, or error then text. No operation ever reports an error.
 */
import { log, LogLine } from '../base/log';
import type { QrScannerPlugin, QrScannerStatus } from '../native-host';

/**
 * One fixed object serves all calls, so lightEnabled is still false after enableLight.
 */
const status: QrScannerStatus = {
  authorized: true,
  canChangeCamera: true,
  canEnableLight: true,
  canOpenSettings: true,
  currentCamera: 0,
  denied: false,
  lightEnabled: false,
  prepared: true,
  previewing: false,
  restricted: false,
  scanning: false,
  showing: false,
};

/**
 * The rest tuple allows one value or none, and its length tells a missing value from an undefined
 * one.
 */
const say = (text: string, ...value: [] | [unknown]) => {
  const line = `[QR SCANNER FEATURE MOCK] ${text}`;
  log((value.length ? [line, value[0]] : line) as LogLine);
};

const answerStatus = (text: string) => (received: (status: QrScannerStatus) => void) => {
  say(`${text} and got Status`, status);
  received(status);
};

/**
 * Puts null in the error place, then reuses the status-only form.
 */
const answerStatusAfterError = (text: string) => (received: (error: null, status: QrScannerStatus) => void) =>
  answerStatus(text)((answer) => received(null, answer));

const answerText = (text: string) => (received: (error: null, scanned: string) => void) => {
  say(text);
  received(null, 'Hello World!');
};

/** A scanner that is always ready and always reads the same text. */
export const qrScannerMock: QrScannerPlugin = {
  prepare: answerStatusAfterError('prepared'),
  scan: answerText('scanned the QR'),
  scanFromLibrary: answerText('scanned from Library the QR'),
  enableLight: answerStatusAfterError('enabled light'),
  disableLight: answerStatusAfterError('disabled light'),
  // Wrapped in a function because the text needs the camera: 1 logs "changed camera to: 1 and got
  // Status".
  useCamera: (camera, received) => answerStatusAfterError(`changed camera to: ${camera}`)(received),
  useFrontCamera: answerStatusAfterError('now will be used the FRONT camera'),
  useBackCamera: answerStatusAfterError('now will be used the BACK camera'),
  openSettings: answerStatusAfterError('opened App Settings'),
  destroy: answerStatus('destroyed'),
  // Written out because answerStatus would add "and got Status" to the text a second time.
  getStatus: (received) => {
    say('got Status', status);
    received(status);
  },
  pausePreview: answerStatus('paused preview'),
  resumePreview: answerStatus('resumed preview'),
  show: answerStatus('shown'),
  hide: answerStatus('hidden'),
  cancelScan: answerStatus('canceled scan'),
};
