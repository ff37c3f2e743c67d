import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { FileSharing, type ShareResult } from './file-sharing';

const TEMPORARY_FOLDER = '.orlalm/temp/';

/** Hands a document that a screen holds to the phone's share sheet, to be saved, printed or sent. */
@Injectable({ providedIn: 'root' })
export class PdfHelper {
  private readonly fileSharing = inject(FileSharing);

  /** The name needs its extension. Nothing happens until somebody subscribes. */
  downloadFile(bytes: Blob, fileName: string): Observable<ShareResult> {
    return this.share(bytes, fileName, 'application/pdf');
  }

  downloadImage(bytes: Blob, fileName: string): Observable<ShareResult> {
    return this.share(bytes, fileName, 'image/png');
  }

  /** Without the characters that a phone's file system or the share sheet trips over. */
  convertToValidFilename(name: string): string {
    return name
      .trim()
      .replace(/\s/g, '_')
      .replace(/[&/\\#$~%'":*?<>{}]/g, '');
  }

  private share(fileData: Blob, name: string, mimeType: string): Observable<ShareResult> {
    const fileName = this.convertToValidFilename(name);
    return this.fileSharing.writeAndShare({ diskpath: TEMPORARY_FOLDER, fileData, fileName, mimeType });
  }
}
