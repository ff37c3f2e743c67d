import { Injectable } from '@angular/core';
import { AsyncSubject, map, NEVER, Observable, throwError } from 'rxjs';

import { FileModel } from './file-model';

/** Reads the files that the customer picked. */
@Injectable({ providedIn: 'root' })
export class AppFileService {
  /** Starts reading at once; the stream gives the document and ends. What isn't a file gives nothing at all. */
  readFile(file: File | Blob): Observable<FileModel> {
    const document$ = new AsyncSubject<FileModel>();
    const reader = new FileReader();
    reader.onerror = () => document$.error(reader.error);
    reader.onload = () => {
      const document = new FileModel(reader.result as string, file.size);
      document.file = file;
      document.fileName = file instanceof File ? file.name : '';
      document$.next(document);
      document$.complete();
    };
    try {
      reader.readAsDataURL(file);
    } catch {
      return NEVER;
    }
    return document$.asObservable();
  }

  /** Reads a blob that the app holds and names it. */
  createFileDocumentFromBlob(blob: Blob | null | undefined, fileName: string): Observable<FileModel> {
    if (!(blob instanceof Blob)) return throwError(() => 'Error getting file');
    return this.readFile(blob).pipe(map((document) => Object.assign(document, { fileName })));
  }
}
