import { inject, Injectable } from '@angular/core';

import { findMember } from './global-tree';
import { Window } from './window';

/** The platforms that the bridge reports. */
export enum NativePlatform {
  ANDROID = 'android',
  IOS = 'ios',
}

@Injectable({ providedIn: 'root' })
export class NativeUtils {
  private readonly window = inject(Window);

  /** The platform that the bridge reports; Android without a bridge. */
  getPlatformId(): string {
    return (findMember(this.window, 'nativeBridge.platformId') as string | undefined) || NativePlatform.ANDROID;
  }
}
