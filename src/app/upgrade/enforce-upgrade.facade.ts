/*
 * Reads a version from the app's configuration file and compares it with the minimum that the
 * application info names for this platform. `getMarketVersion` fills the store,
 * `needUpgradeApplication` compares and remembers the matching entry, and the title and
 * description come from that entry. Called out of this order, the check has no version and the
 * texts are undefined.
 */
import { inject, Injectable } from '@angular/core';

import type { EnforceUpgradeInfo } from '#api/records/common/application-info';
import { FacadeStore } from '#core/records/response-store';
import { AppConfigFileService } from '#shared/application/app-config-file';
import { ApplicationFacade } from '#shared/application/application.facade';
import { DeviceInfoFacade } from '#shared/application/device-info.facade';

import { isNewer, versionOf } from './version';

/** Knows whether the bank still serves this version of the app. */
@Injectable({ providedIn: 'root' })
export class EnforceUpgradeFacade {
  private readonly application = inject(ApplicationFacade);
  private readonly configFile = inject(AppConfigFileService);
  private readonly deviceInfo = inject(DeviceInfoFacade);
  private readonly version = new FacadeStore<string | undefined>();
  /**
   * Set by `needUpgradeApplication` on its way to an answer; the getters below depend on it.
   */
  private entry?: EnforceUpgradeInfo;

  get marketVersion() {
    return this.version.toSecureResponse();
  }

  /** Without the file there is no version to compare, and nobody is stopped. */
  getMarketVersion(): void {
    this.configFile.read().subscribe({
      next: ({ marketVersion }) => {
        console.log(`MarketVersion: ${marketVersion}`);
        this.version.set(marketVersion);
      },
      error: () => undefined,
    });
  }

  needUpgradeApplication(): boolean {
    const platform = this.deviceInfo.device?.deviceOS?.toLowerCase();
    if (platform !== 'android' && platform !== 'ios') return false;
    const entries = this.application.appLoginParams.value?.enforceUpgrade ?? [];
    // Both sides are lowercased: a device reporting "iOS" becomes "ios" and matches a `platformId`
    // of "IOS". The first match wins.
    this.entry = entries.find(({ platformId }) => platformId?.toLowerCase() === platform);
    if (!this.entry) return false;
    const [minimum, installed] = [this.entry.minimunVersionLM, this.version.value].map(readVersion);
    // A version that cannot be read on either side gives false, so bad data stops nobody.
    return !!minimum && !!installed && isNewer(minimum, installed);
  }

  getTitle(language: string): string | undefined {
    // Any language code other than "en" gets the Arabic text.
    return language === 'en' ? this.entry?.titleEn : this.entry?.titleAr;
  }
  getDescription(language: string): string | undefined {
    return language === 'en' ? this.entry?.messageEn : this.entry?.messageAr;
  }

  /**
   * Clears both together, so no text of an earlier entry outlives its version.
   */
  reset(): void {
    this.version.clear();
    this.entry = undefined;
  }
}

function readVersion(text: unknown): readonly number[] | undefined {
  const version = versionOf(text);
  if (!version) console.log('Wrong version number:', text, typeof text, 'Test result: false');
  return version;
}
