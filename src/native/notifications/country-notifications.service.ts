/*
 * Passes two requests about country-dependent notices to the native plugin and reports each as a
 * result without content. Both public methods go through one private helper, which logs the start
 * and hands the plugin call and the two log texts to the inherited perform. The mock has the same
 * shape as the plugin.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { CountryNotificationsPlugin } from '../native-host';

const tag = '[COUNTRY NOTIFICATIONS FEATURE]';
const mockTag = '[COUNTRY NOTIFICATIONS MOCK]';

export interface CountryNotificationsConfiguration {
  homeCountryCode: string;
  language: string;
  androidNotificationColor: string;
}

const countryNotificationsMock: CountryNotificationsPlugin = {
  // Calls done before it returns and leaves out the failure callback, so this mock cannot show how
  // the app handles an error.
  configure(_country, _language, _color, done) {
    log(`${mockTag}[CONFIGURE]`);
    done(undefined);
  },
  saveLocations(_locations, done) {
    log(`${mockTag}[SAVE LOCATIONS NOTIFICATION]"`);
    done(undefined);
  },
};

/** Notices that depend on the country where the phone is. */
@Injectable({ providedIn: 'root' })
export class CountryNotificationsService extends NativeFeature<'nativePlugins.countryNotifications'> {
  readonly objectWindowMockPath = 'nativePlugins.countryNotifications';
  protected readonly mock = countryNotificationsMock;

  configure(config: CountryNotificationsConfiguration): Observable<FeatureResult<void>> {
    const { homeCountryCode, language, androidNotificationColor } = config;
    // The plugin takes these by position and all three are strings, so the compiler would not
    // notice a swap.
    return this.run('configure', (plugin, done, failed) =>
      plugin.configure(homeCountryCode, language, androidNotificationColor, done, failed),
    );
  }

  saveLocationsNotifications(locations: readonly unknown[]): Observable<FeatureResult<void>> {
    return this.run('saveLocationsNotifications', (plugin, done, failed) =>
      plugin.saveLocations(locations, done, failed),
    );
  }

  private run(
    operation: string,
    call: (plugin: CountryNotificationsPlugin, done: () => void, failed: (error: unknown) => void) => void,
  ): Observable<FeatureResult<void>> {
    // Logged at the call, whether or not the result is ever subscribed to.
    log(`${tag} starting ${operation}..`);
    // The wrapper around done drops whatever the plugin answers, which keeps the result void.
    return this.perform<void>(operation, (plugin, done, failed) => call(plugin, () => done(), failed), {
      succeeded: `${tag} Success operation: ${operation}`,
      failed: `${tag} Error in operation: ${operation}}: `,
    });
  }
}
