import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, type Observable, switchMap, take } from 'rxjs';

import { ToldFailure } from '#core/http/response';
import type { FeatureResult } from '#native/base/feature-result';
import { FileManagerFeature } from '#native/files/file-manager.feature';
import { ShareFeature } from '#native/files/share.feature';
import type { ShareReport } from '#native/native-host';

/** The ending says what kind of file it is. */
export type FileName = `${string}.${keyof typeof mimeTypes}`;

/** Where some features keep their letters, forms and receipts instead of the usual folder. */
export const DOCUMENT_FOLDER = '.orlarf/temp/';
const TEMPORARY_FOLDER = '.orlalm/temp/';
const mimeTypes = { pdf: 'application/pdf', png: 'image/png', xls: 'application/vnd.ms-excel', zip: 'application/zip' };

/** Other apps only get a file that lies on the phone: it is written first, then shared. Screens use `sharedFile`. */
@Injectable({ providedIn: 'root' })
export class FileSharing {
  private readonly fileManager = inject(FileManagerFeature);
  private readonly shareFeature = inject(ShareFeature);
  private readonly translate = inject(TranslateService);

  share(fileData: Blob, name: FileName, diskpath = TEMPORARY_FOLDER): Observable<FeatureResult<ShareReport>> {
    const mimeType = mimeTypes[name.split('.').pop() as keyof typeof mimeTypes];
    return this.fileManager.writeFile({ diskpath, fileData, fileName: toValidName(name), mimeType }).pipe(
      switchMap(({ data }) => this.shareFeature.share({ files: [data.nativeUrl] })),
      take(1),
      // What the phone says about a full disk is written for developers; the console has it already.
      catchError(() => {
        throw new ToldFailure(this.translate.instant('components.receipt.not_shared'));
      }),
    );
  }
}

/** Without the characters that a phone's file system or the share sheet trips over. */
function toValidName(name: string): string {
  return name
    .trim()
    .replace(/\s/g, '_')
    .replace(/[&/\\#$~%'":*?<>{}]/g, '');
}
