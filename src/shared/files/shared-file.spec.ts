import { createEnvironmentInjector, EnvironmentInjector, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { config, of, Subject, throwError } from 'rxjs';

import { FileManagerFeature, type FileWriteRequest } from '#native/files/file-manager.feature';
import { ShareFeature } from '#native/files/share.feature';

import type { FileName } from './file-sharing';
import { sharedFile } from './shared-file';

describe('sharedFile', () => {
  const writeFile = vi.fn();
  const share = vi.fn();
  const bytes = new Blob(['%PDF']);
  let responses: Subject<Blob>[];
  let screen: EnvironmentInjector;

  const request = () => responses[responses.push(new Subject()) - 1];
  const offer = (name: FileName = 'receipt.pdf', folder?: string) =>
    runInInjectionContext(screen, () => sharedFile(request, name, { folder }));

  beforeEach(() => {
    responses = [];
    share.mockReset().mockReturnValue(of({ code: '200' }));
    writeFile
      .mockReset()
      .mockImplementation(({ fileName }: FileWriteRequest) => of({ data: { nativeUrl: `file:///${fileName}` } }));
    TestBed.configureTestingModule({
      providers: [
        { provide: FileManagerFeature, useValue: { writeFile } },
        { provide: ShareFeature, useValue: { share } },
      ],
    });
    screen = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
  });
  afterEach(() => (config.onUnhandledError = null));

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

  it('makes one request for a double tap, and a new one for the next share', () => {
    const file = offer();
    file.share();
    file.share();
    expect([responses.length, file.isSharing()]).toEqual([1, true]);
    responses[0].next(bytes);
    file.share();
    expect([responses.length, share.mock.calls.length]).toEqual([2, 1]);
  });

  it('reports a file that could not be written, and can be tried again', async () => {
    const reported = new Promise((resolve) => (config.onUnhandledError = resolve));
    writeFile.mockReturnValue(throwError(() => 'disk full'));
    const file = offer();
    file.share();
    responses[0].next(bytes);
    expect([await reported, file.isSharing(), share.mock.calls]).toEqual(['disk full', false, []]);
  });

  it('opens no share sheet over another screen', () => {
    offer().share();
    screen.destroy();
    responses[0].next(bytes);
    expect(writeFile).not.toHaveBeenCalled();
  });
});
