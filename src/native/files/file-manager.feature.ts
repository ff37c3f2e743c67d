import { Injectable } from '@angular/core';
import { catchError, defer, map, Observable, of, switchMap, throwError } from 'rxjs';

import { FeatureResult, successResult } from '../base/feature-result';
import { log, logError } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { fromCallbacks } from '../base/plugin-call';
import type { DeviceFile, DeviceFileWriter, DeviceFolder, FilesPlugin } from '../native-host';
import { keepBrowserFile } from './browser-files';

export interface FileWriteRequest {
  /** The folder below the root of the app's file system, ending in "/". */
  diskpath: string;
  fileName: string;
  fileData: Blob;
  mimeType: string;
}

export interface WrittenFile {
  /** The address by which other apps get the file. */
  nativeUrl: string;
}

const operation = 'writeFile';

/** Writes what the app holds, such as a receipt, into a file of the phone. */
@Injectable({ providedIn: 'root' })
export class FileManagerFeature extends NativeFeature<'nativePlugins.files'> {
  readonly objectWindowMockPath = 'nativePlugins.files';
  /** Only marks the place: in a browser `writeFile` answers by itself. */
  protected readonly mock = {} as FilesPlugin;

  /** Creates the folders that are missing and replaces a file of the same name. */
  writeFile(request: FileWriteRequest): Observable<FeatureResult<WrittenFile>> {
    return defer(() =>
      this.ensureSupportSync((files) => {
        if (!staysInFolder(request)) {
          return stepFailure(`Unable to save file in path ${request.diskpath}${request.fileName}`);
        }
        return this.isMocked ? keepInBrowser(request) : write(files, request);
      }),
    );
  }
}

/** The name may come from outside and must not lead anywhere else. */
function staysInFolder({ diskpath, fileName }: FileWriteRequest): boolean {
  const pieces = [...diskpath.split(/[/\\]/), fileName];
  return fileName !== '' && !/[/\\]/.test(fileName) && !pieces.includes('.') && !pieces.includes('..');
}

function keepInBrowser(request: FileWriteRequest): Observable<FeatureResult<WrittenFile>> {
  const nativeUrl = `${request.diskpath}/${request.fileName}`;
  keepBrowserFile(nativeUrl, new Blob([request.fileData], { type: request.mimeType }));
  return of(successResult(operation, { nativeUrl }, '[FILE MANAGER MOCK]File written to device storage'));
}

function write(files: FilesPlugin, request: FileWriteRequest): Observable<FeatureResult<WrittenFile>> {
  log('[FILE MANAGER FEATURE] calling to store file in device');
  const kind = files.kinds?.persistent;
  if (kind === undefined) {
    return stepFailure('LocalFileSystem can not be got', { operation: 'getLocalFileSystem' });
  }
  const path = request.diskpath + request.fileName;
  return step<{ root: DeviceFolder }>(' Error getting file system!', (done, failed) =>
    files.requestFileSystem(kind, 0, done, failed),
  ).pipe(
    switchMap(({ root }) => openFolder(root, request.diskpath)),
    switchMap((folder) =>
      step<DeviceFile>(` error getting file directory ${path}`, (done, failed) =>
        folder.getFile(request.fileName, { create: true }, done, failed),
      ),
    ),
    switchMap((file) =>
      step<DeviceFileWriter>(`Unable to save file in path ${path}`, (done, failed) =>
        file.createWriter(done, failed),
      ).pipe(
        switchMap((writer) =>
          step<void>(' Error writing file to the device', (done, failed) =>
            writer.write(request.fileData, done, failed),
          ),
        ),
        map(() => file.nativeUrl),
      ),
    ),
    map((nativeUrl) => successResult(operation, { nativeUrl }, '[FILE MANAGER FEATURE]File written to device storage')),
  );
}

/** The folder at the path. When it is missing, each piece of the path is opened or created in turn. */
function openFolder(root: DeviceFolder, diskpath: string): Observable<DeviceFolder> {
  const open = (parent: DeviceFolder, path: string, create: boolean) =>
    fromCallbacks<DeviceFolder>((done, failed) => parent.getDirectory(path, { create }, done, failed));

  return open(root, diskpath, false).pipe(
    catchError((error: unknown) => {
      logError([`[FILE MANAGER FEATURE] error getting directory: ${diskpath}: `, error]);
      log(`[FILE MANAGER FEATURE] Directory path ${diskpath} does not exist in device, creating directories..`);
      const names = diskpath.split('/').filter((name) => name !== '');
      const folder$ = names.reduce<Observable<DeviceFolder>>(
        (parent$, name) => parent$.pipe(switchMap((parent) => open(parent, name, true))),
        of(root),
      );
      return folder$.pipe(
        catchError((failure: unknown) => {
          logError(['[FILE MANAGER FEATURE] error creating directories: ', failure]);
          return stepFailure(' Error creating directories!', { data: failure });
        }),
      );
    }),
  );
}

/** One step of a write. Its failure says which one it was. */
function step<Answer>(
  failure: string,
  call: (done: (answer: Answer) => void, failed: (error: unknown) => void) => void,
): Observable<Answer> {
  return fromCallbacks(call).pipe(catchError((data: unknown) => stepFailure(failure, { data })));
}

function stepFailure(text: string, more: { operation?: string; data?: unknown } = {}): Observable<never> {
  return throwError(() => ({ code: '500', operation, message: `[FILE MANAGER FEATURE]${text}`, ...more }));
}
