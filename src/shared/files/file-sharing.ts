import { inject, Injectable } from '@angular/core';
import { type Observable, switchMap, take } from 'rxjs';

import type { FeatureResult } from '#native/base/feature-result';
import { FileManagerFeature, type FileWriteRequest } from '#native/files/file-manager.feature';
import { ShareFeature } from '#native/files/share.feature';
import type { ShareReport } from '#native/native-host';

export type ShareResult = FeatureResult<ShareReport>;

/** Other apps only get a file that lies on the phone: it is written first, then handed to the share sheet. */
@Injectable({ providedIn: 'root' })
export class FileSharing {
  private readonly fileManager = inject(FileManagerFeature);
  private readonly shareFeature = inject(ShareFeature);

  writeAndShare(file: FileWriteRequest): Observable<ShareResult> {
    return this.fileManager.writeFile(file).pipe(
      switchMap(({ data }) => this.shareFeature.share({ files: [data.nativeUrl] })),
      take(1),
    );
  }
}
