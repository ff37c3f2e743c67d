import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { FileOpenerPlugin } from '../native-host';

const fileOpenerMock: FileOpenerPlugin = {
  open(_nativeUrl, _mimeType, done) {
    log('[FILE OPENER FEATURE] file opened successfully');
    done(undefined);
  },
};

/** Opens a file of the phone in the app that handles its kind. */
@Injectable({ providedIn: 'root' })
export class FileOpenerFeature extends NativeFeature<'nativePlugins.fileOpener'> {
  readonly objectWindowMockPath = 'nativePlugins.fileOpener';
  protected readonly mock = fileOpenerMock;

  openFile({ nativeUrl, mimeType }: { nativeUrl: string; mimeType: string }): Observable<FeatureResult<boolean>> {
    return this.perform<boolean>(
      'open',
      (plugin, done, failed) => plugin.open(nativeUrl, mimeType, () => done(true), failed),
      {
        requested: '[FILE OPENER FEATURE] calling to open a file..',
        failed: '[FILE OPENER FEATURE] file not open, reason:',
      },
    );
  }
}
