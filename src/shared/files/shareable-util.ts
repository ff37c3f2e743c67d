import { inject, Injectable } from '@angular/core';
import { type Observable, switchMap, take } from 'rxjs';

import { FileSharing, type ShareResult } from './file-sharing';

/** Shares a document that is still to be asked for. Each one replaces the one before it. */
@Injectable({ providedIn: 'root' })
export class ShareableUtil {
  private readonly fileSharing = inject(FileSharing);

  share(pdf$: Observable<Blob>): Observable<ShareResult> {
    return pdf$.pipe(
      take(1),
      switchMap((fileData) =>
        this.fileSharing.writeAndShare({
          diskpath: '.orlafp/temp/',
          fileData,
          fileName: 'document.pdf',
          mimeType: 'application/pdf',
        }),
      ),
    );
  }
}
