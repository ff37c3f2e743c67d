/*
 * Checks the order of work when a document is shared: the file is written to the phone first, and
 * only the address that comes back goes to the share sheet. Both native features are replaced by
 * stubs that append to one `steps` array, so a single comparison covers the order and the
 * arguments. The cleaning of file names is checked on its own, without writing anything.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of, throwError } from 'rxjs';

import { FileManagerFeature, type FileWriteRequest } from '#native/files/file-manager.feature';
import { ShareFeature } from '#native/files/share.feature';

import { PdfHelper } from './pdf-helper';
import { ShareableUtil } from './shareable-util';

describe('sharing a document', () => {
  const steps: unknown[] = [];
  const writeFile = vi.fn();
  const bytes = new Blob(['%PDF']);

  beforeEach(() => {
    // Emptied in place, because the stubs and the tests hold the same array.
    steps.length = 0;
    // Setting this before each test also undoes the failing return value that one of them leaves
    // on `writeFile`.
    writeFile.mockImplementation(({ diskpath, fileName, mimeType }: FileWriteRequest) => {
      steps.push(['write', diskpath, fileName, mimeType]);
      return of({ data: { nativeUrl: `file:///${fileName}` } });
    });
    const share = (options: unknown) => {
      steps.push(['share', options]);
      return of({ code: '200' });
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: FileManagerFeature, useValue: { writeFile } },
        { provide: ShareFeature, useValue: { share } },
      ],
    });
  });

  it('writes the file, then shares it', async () => {
    await firstValueFrom(TestBed.inject(PdfHelper).downloadImage(bytes, 'qr code.png'));
    await firstValueFrom(TestBed.inject(ShareableUtil).share(of(bytes)));
    expect(steps).toEqual([
      ['write', '.orlalm/temp/', 'qr_code.png', 'image/png'],
      ['share', { files: ['file:///qr_code.png'] }],
      ['write', '.orlafp/temp/', 'document.pdf', 'application/pdf'],
      ['share', { files: ['file:///document.pdf'] }],
    ]);
  });

  it('opens no share sheet when the file could not be written', async () => {
    const failure = { code: '403', operation: 'isSupported' };
    writeFile.mockReturnValue(throwError(() => failure));
    await expect(firstValueFrom(TestBed.inject(PdfHelper).downloadFile(bytes, 'a.pdf'))).rejects.toBe(failure);
    expect(steps).toEqual([]);
  });

  // Blanks turn into underscores before signs are dropped, so "a & b" keeps two: "a_&_b" becomes
  // "a__b". Blanks at the ends are trimmed first and leave none.
  it.each([
    [' Account Statement 2024.pdf ', 'Account_Statement_2024.pdf'],
    ['a & b.pdf', 'a__b.pdf'],
    ['x/y:z?.pdf', 'xyz.pdf'],
    ['{id}#1.pdf', 'id1.pdf'],
    ['كشف حساب (1).pdf', 'كشف_حساب_(1).pdf'],
  ])('writes "%s" as "%s"', (name, written) =>
    expect(TestBed.inject(PdfHelper).convertToValidFilename(name)).toBe(written),
  );
});
