import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import type { DeviceFile, DeviceFolder, FilesPlugin } from '../native-host';
import { useHost } from '../testing/use-host';
import { FileManagerFeature } from './file-manager.feature';
import { ShareFeature } from './share.feature';

/** A file system that keeps its folders and files in one list of paths. */
class FakeFiles implements FilesPlugin {
  readonly kinds = { persistent: 1 };
  readonly entries = new Map<string, Blob | 'folder'>();
  requestFileSystem: FilesPlugin['requestFileSystem'] = (_kind, _size, done) => done({ root: this.folder('') });

  private folder(path: string): DeviceFolder {
    return {
      getDirectory: (name, { create }, done, failed) => {
        const inner = `${path}${name}`.replace(/\/?$/, '/');
        if (create) this.entries.set(inner, 'folder');
        return this.entries.has(inner) ? done(this.folder(inner)) : failed('not found');
      },
      getFile: (name, _options, done) => done(this.file(path + name)),
    };
  }

  private file(path: string): DeviceFile {
    return {
      nativeUrl: `file:///${path}`,
      createWriter: (done) =>
        done({
          write: (bytes, written) => {
            this.entries.set(path, bytes);
            written();
          },
        }),
    };
  }
}

const receipt = (fileName: string, content = 'receipt') => ({
  diskpath: '.orlarf/temp/',
  fileName,
  fileData: new Blob([content]),
  mimeType: 'application/pdf',
});

describe('FileManagerFeature', () => {
  let files: FakeFiles;
  let fileManager: FileManagerFeature;

  beforeEach(() => {
    files = new FakeFiles();
    useHost({ files });
    fileManager = TestBed.inject(FileManagerFeature);
  });

  it('creates the folders one inside the other and replaces the file the next time', async () => {
    for (const content of ['first', 'second']) {
      const { data } = await firstValueFrom(fileManager.writeFile(receipt('receipt.pdf', content)));
      expect(data).toEqual({ nativeUrl: 'file:///.orlarf/temp/receipt.pdf' });
    }
    expect([...files.entries.keys()]).toEqual(['.orlarf/', '.orlarf/temp/', '.orlarf/temp/receipt.pdf']);
    expect(await (files.entries.get('.orlarf/temp/receipt.pdf') as Blob).text()).toBe('second');
  });

  it.each(['../../x.pdf', 'a/b.pdf', 'a\\b.pdf', '..', ''])('refuses the file name "%s"', async (fileName) => {
    await expect(firstValueFrom(fileManager.writeFile(receipt(fileName)))).rejects.toMatchObject({
      code: '500',
      message: expect.stringContaining('[FILE MANAGER FEATURE]Unable to save file in path '),
    });
    expect(files.entries.size).toBe(0);
  });

  it('writes real files again after the mock is gone', async () => {
    fileManager.activateMock();
    fileManager.deactivateMock();
    await firstValueFrom(fileManager.writeFile(receipt('receipt.pdf')));
    expect(files.entries.has('.orlarf/temp/receipt.pdf')).toBe(true);
  });

  it('says which step failed', async () => {
    files.requestFileSystem = (_kind, _size, _done, failed) => failed('no space');
    await expect(firstValueFrom(fileManager.writeFile(receipt('receipt.pdf')))).rejects.toEqual({
      code: '500',
      operation: 'writeFile',
      message: '[FILE MANAGER FEATURE] Error getting file system!',
      data: 'no space',
    });
  });

  it('lets a browser download what is shared, under its own name', async () => {
    const clicked: string[] = [];
    vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
      clicked.push(this.download);
    });
    Object.assign(URL, { createObjectURL: () => 'blob:receipt', revokeObjectURL: () => undefined });
    const share = TestBed.inject(ShareFeature);
    for (const feature of [fileManager, share]) feature.activateMock();

    const { data } = await firstValueFrom(fileManager.writeFile(receipt('receipt.pdf')));
    const result = await firstValueFrom(share.share({ files: [data.nativeUrl] }));
    expect(result.data).toEqual({ completed: true, app: 'Whatsapp' });
    expect(clicked).toEqual(['receipt.pdf']);
    expect(files.entries.size).toBe(0);
  });
});
