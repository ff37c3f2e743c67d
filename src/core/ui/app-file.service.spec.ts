/*
 * Checks how picked files and blobs become documents, and how a document derives its kind from its
 * content. One service serves the tests, because each read has a reader and a subject of its own.
 */
import { firstValueFrom } from 'rxjs';

import { AppFileService } from './app-file.service';
import { FileModel, FileType } from './file-model';

describe('documents', () => {
  const service = new AppFileService();
  const picture = new File(['abc'], 'me.png', { type: 'image/png' });

  it('are read from a picked file, also for a listener that comes late', async () => {
    const reading = service.readFile(picture);
    // Waiting for a second read gives the first time to finish, so the subscription below comes
    // late and relies on the AsyncSubject to replay its value.
    await firstValueFrom(service.readFile(picture));
    const { fileContent, fileName, size, mimeType, type, file } = await firstValueFrom(reading);
    // The three bytes of "abc" are YWJj in Base64; the size counts those bytes, not the longer
    // text.
    expect([fileContent, fileName, size]).toEqual(['data:image/png;base64,YWJj', 'me.png', 3]);
    expect([mimeType, type, file]).toEqual(['image/png', FileType.IMAGE, picture]);
  });

  it('are read from a blob under a name of their own', async () => {
    const document = await firstValueFrom(service.createFileDocumentFromBlob(new Blob(['abc']), 'receipt.pdf'));
    expect([document.fileName, document.type]).toEqual(['receipt.pdf', FileType.OTHER]);
    const failing = service.createFileDocumentFromBlob('text' as unknown as Blob, 'x');
    await expect(firstValueFrom(failing)).rejects.toBe('Error getting file');
  });

  it.each([
    ['data:image/png;base64,AAAA', 'data:image/png;', FileType.IMAGE],
    ['just text', '', FileType.OTHER],
  ])('know their kind by their content alone: %s', (content, mimeType, type) => {
    const document = new FileModel(content, 9);
    expect([document.mimeType, document.type, document.size]).toEqual([mimeType, type, 9]);
    // An empty blob has size 0, so the 9 must still come from the constructor.
    document.file = new Blob([]);
    expect(document.size).toBe(9);
  });
});
