import { DOCUMENT, inject, Injectable } from '@angular/core';

import { bridgeName, deviceReadyEvent } from '#native/native-host';

export type QuiPlatformType = 'mobile' | 'desktop';
export type QuiDeviceOS = 'android' | 'iOS' | 'windowsPhone' | 'unknown';

const bodyClasses: Partial<Record<QuiDeviceOS, string>> = {
  android: 'qui-android-os',
  iOS: 'qui-ios-os',
  windowsPhone: 'qui-windows-phone',
};

/** Tells what the app runs on, and marks the page's body with it. */
@Injectable({ providedIn: 'root' })
export class QuiPlatformService {
  private readonly document = inject(DOCUMENT);
  // One promise from the start: whoever asks late must not miss the signal.
  private readonly ready = new Promise<void>((resolve) =>
    this.document.addEventListener(deviceReadyEvent, () => resolve(), { once: true }),
  );
  private platformType?: QuiPlatformType;
  private deviceOS: QuiDeviceOS = 'unknown';

  /** Fixes the kind of page; without a type, a known phone system makes it "mobile". */
  setPlatformType(type?: QuiPlatformType): void {
    this.platformType = type ?? (this.detectOS() === 'unknown' ? 'desktop' : 'mobile');
    this.refreshDeviceOS();
  }

  isMobile(): boolean {
    return this.platformType === 'mobile';
  }

  isDesktop(): boolean {
    return this.platformType === 'desktop';
  }

  /** Whether the page runs inside the phone's app rather than in a browser. */
  isNative(): boolean {
    return bridgeName in (this.document.defaultView ?? {});
  }

  getDeviceOS(): QuiDeviceOS {
    return this.deviceOS;
  }

  /** Resolves when the native bridge is ready; in a browser it never does. */
  deviceReady(): Promise<void> {
    return this.ready;
  }

  refreshDeviceOS(): void {
    this.deviceOS = this.isMobile() ? this.detectOS() : 'unknown';
    console.info('[DeviceOs]', this.deviceOS);
    for (const [os, name] of Object.entries(bodyClasses)) {
      this.document.body.classList.toggle(name, os === this.deviceOS);
    }
  }

  private detectOS(): QuiDeviceOS {
    const { userAgent = '', maxTouchPoints = 0 } = this.document.defaultView?.navigator ?? {};
    const name = findOSName(userAgent, maxTouchPoints);
    console.info('[UA parser result]', name);
    return name;
  }
}

function findOSName(userAgent: string, touchPoints: number): QuiDeviceOS {
  // A Windows phone also calls itself an Android one, and KaiOS carries "ios" in its name.
  if (/windows phone/i.test(userAgent)) return 'windowsPhone';
  if (/kaios/i.test(userAgent)) return 'unknown';
  if (/android/i.test(userAgent)) return 'android';
  // A tablet by Apple introduces itself as a desktop computer, but one with a touch screen.
  if (/iphone|ipad|ipod/i.test(userAgent) || (/macintosh/i.test(userAgent) && touchPoints > 1)) return 'iOS';
  return 'unknown';
}
