import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { ScreenshotPlugin } from '../native-host';

const picture = { format: 'png', quality: 50, fileName: 'myScreenShot' };

const screenshotMock: ScreenshotPlugin = {
  uri(_options, received) {
    log('[SCREENSHOT MOCK] got screenshot as BASE64');
    received(null, { uri: 'data:image/jpeg;base64,/9j/4AAQSkZJ' });
  },
  save(_options, received) {
    log('[SCREENSHOT MOCK] screenshot stored correctly');
    received(null, { filePath: '/storage/emulated/0/Pictures/screenshot_1477924039236.jpg' });
  },
};

/** Pictures of what the screen shows. */
@Injectable({ providedIn: 'root' })
export class ScreenshotFeature extends NativeFeature<'nativePlugins.screenshot'> {
  readonly objectWindowMockPath = 'nativePlugins.screenshot';
  protected readonly mock = screenshotMock;

  /** The picture as a data URL. */
  getScreenshotAsBase64(): Observable<FeatureResult<{ base64Image?: string }>> {
    return this.perform<{ base64Image?: string }>(
      'URI',
      (plugin, done, failed) =>
        plugin.uri(picture, (error, shot) => (error ? failed(error) : done({ base64Image: shot?.uri }))),
      { message: 'success' },
    );
  }

  /** The path of the stored picture. */
  getScreenshotAndStoreInDisk(): Observable<FeatureResult<{ localRoute?: string }>> {
    return this.perform<{ localRoute?: string }>(
      'save',
      (plugin, done, failed) =>
        plugin.save(picture, (error, shot) => (error ? failed(error) : done({ localRoute: shot?.filePath }))),
      { message: 'success' },
    );
  }
}
