/*
 * Drives `sharedFile` from the tap to the share sheet, with the native features and the error
 * handler as stubs. Each request is a `Subject` that the test answers by hand, so it can look at
 * the state while a file is still on its way. The stubs answer synchronously: once a response is
 * sent, writing, sharing and the reset of `isSharing` have all run, and no test has to wait.
 */
import { createEnvironmentInjector, EnvironmentInjector, ErrorHandler, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { of, Subject, throwError } from 'rxjs';

import { provideTestTexts } from '#kit/testing/test-texts';
import { FileManagerFeature, type FileWriteRequest } from '#native/files/file-manager.feature';
import { ShareFeature } from '#native/files/share.feature';

import type { FileName } from './file-sharing';
import { sharedFile } from './shared-file';

describe('sharedFile', () => {
  const writeFile = vi.fn();
  const share = vi.fn();
  const handleError = vi.fn();
  const bytes = new Blob(['%PDF']);
  let responses: Subject<Blob>[];
  // Stands in for the life of a screen: destroying it fires the `DestroyRef` that `sharedFile` has
  // injected.
  let screen: EnvironmentInjector;

  // `push` returns the new length, so one less is the index of the subject just added. The list
  // also counts how many requests were made.
  const request = () => responses[responses.push(new Subject()) - 1];
  // `sharedFile` calls `inject`, which works only inside an injection context.
  const offer = (name: FileName = 'receipt.pdf', folder?: string) =>
    runInInjectionContext(screen, () => sharedFile(request, name, { folder }));

  beforeEach(() => {
    responses = [];
    handleError.mockReset();
    share.mockReset().mockReturnValue(of({ code: '200' }));
    writeFile
      .mockReset()
      .mockImplementation(({ fileName }: FileWriteRequest) => of({ data: { nativeUrl: `file:///${fileName}` } }));
    TestBed.configureTestingModule({
      providers: [
        provideTestTexts(),
        { provide: ErrorHandler, useValue: { handleError } },
        { provide: FileManagerFeature, useValue: { writeFile } },
        { provide: ShareFeature, useValue: { share } },
      ],
    });
    screen = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
  });

  // The MIME type follows from the ending of the name. Without a folder the temporary one is
  // expected. Arabic letters and round brackets stay as they are.
  it.each<[FileName, string | undefined, string, string]>([
    [' Account Statement 2024.pdf', undefined, 'Account_Statement_2024.pdf', 'application/pdf'],
    ['x/y:z?{1}#.png', undefined, 'xyz1.png', 'image/png'],
    ['كشف حساب (1).xls', '.orlarf/temp/', 'كشف_حساب_(1).xls', 'application/vnd.ms-excel'],
  ])('writes "%s", then shares it', (name, folder, fileName, mimeType) => {
    offer(name, folder).share();
    responses[0].next(bytes);
    expect(writeFile.mock.calls).toEqual([
      [{ diskpath: folder ?? '.orlalm/temp/', fileData: bytes, fileName, mimeType }],
    ]);
    expect(share.mock.calls).toEqual([[{ files: [`file:///${fileName}`] }]]);
  });

  // The second tap finds `isSharing` true and returns before asking for anything. The answer to
  // the first request ends that round, so the third call makes request two; it stays unanswered,
  // which is why the share sheet has opened only once.
  it('makes one request for a double tap, and a new one for the next share', () => {
    const file = offer();
    file.share();
    file.share();
    expect([responses.length, file.isSharing()]).toEqual([1, true]);
    responses[0].next(bytes);
    file.share();
    expect([responses.length, share.mock.calls.length]).toEqual([2, 1]);
  });

  // The failures are functions because they have to replace the working stubs after `beforeEach`
  // has set them.
  it.each([
    ['a full disk', () => writeFile.mockReturnValue(throwError(() => ({ code: '500', operation: 'writeFile' })))],
    ['no share sheet', () => share.mockReturnValue(throwError(() => ({ code: '403', operation: 'isSupported' })))],
  ])('tells the customer of %s, and can be tried again', (_case, fail) => {
    fail();
    const file = offer();
    file.share();
    responses[0].next(bytes);
    // The customer's message replaces the native error, whichever of the two steps failed.
    const told = expect.objectContaining({ json: { code: 'exception', message: 'components.receipt.not_shared' } });
    expect([handleError.mock.calls, file.isSharing()]).toEqual([[[told]], false]);
  });

  // The answer comes after the screen is gone. `takeUntilDestroyed` has ended the stream by then,
  // so not even the file is written.
  it('opens no share sheet over another screen', () => {
    offer().share();
    screen.destroy();
    responses[0].next(bytes);
    expect(writeFile).not.toHaveBeenCalled();
  });
});
