/*
 * Wraps the callbacks of the geolocation interface in observables that touch the plugin only on
 * subscription. Each subscriber to watchPosition starts a watch of its own, kept in a map under
 * the id the plugin gave. A watch ends by unsubscribing, by an error or through clearWatch, and
 * for a known id all three lead to the same teardown.
 */
import { Injectable } from '@angular/core';
import { defer, Observable, Subscriber } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { fromCallbacks } from '../base/plugin-call';
import type { DevicePosition, GeolocationPlugin, WatchId } from '../native-host';

export interface PositionWatch {
  watchID: WatchId;
}

export interface WatchedPosition {
  coords: DevicePosition['coords'];
  watchPositionID: PositionWatch;
}

/** A position of the last three minutes is good enough. */
const options = { maximumAge: 180_000, timeout: 5_000, enableHighAccuracy: true };

/** The middle of Riyadh. */
const mockPosition: DevicePosition = {
  coords: {
    latitude: 24.7136,
    longitude: 46.6753,
    accuracy: 30,
    altitude: null,
    altitudeAccuracy: null,
    heading: null,
    speed: null,
  },
  timestamp: 1571229398,
};

const geolocationMock: GeolocationPlugin = {
  getCurrentPosition(done) {
    log('[GEOLOCATION MOCK] got current position');
    done(mockPosition);
  },
  watchPosition(moved) {
    log('[GEOLOCATION MOCK] watching position');
    // The position must come after the id has been returned: the receiver in the service reads
    // watchID, which has no value yet while watchPosition is still running, and reading it then
    // would throw.
    setTimeout(() => moved(mockPosition));
    return '1234';
  },
  clearWatch: () => log('[GEOLOCATION MOCK] position watcher cleared'),
};

/** Where the phone is. Failures are the errors of the W3C standard. */
@Injectable({ providedIn: 'root' })
export class GeolocationFeature extends NativeFeature<'navigator.geolocation'> {
  readonly objectWindowMockPath = 'navigator.geolocation';
  protected readonly mock = geolocationMock;
  /**
   * Running watches only: an entry is added once the plugin has given the id and removed by the
   * teardown.
   */
  private readonly watches = new Map<WatchId, Subscriber<WatchedPosition>>();

  getCurrentPosition(): Observable<DevicePosition> {
    // Support is looked up at each subscription, so a switch between plugin and mock made after
    // this call still counts.
    return defer(() =>
      this.ensureSupportSync((plugin) =>
        fromCallbacks<DevicePosition>((done, failed) => plugin.getCurrentPosition(done, failed, options)),
      ),
    );
  }

  /** Every new position until the subscriber leaves or the watch is cleared. */
  watchPosition(): Observable<WatchedPosition> {
    return defer(() =>
      this.ensureSupportSync(
        (plugin) =>
          new Observable<WatchedPosition>((subscriber) => {
            // Each position carries its watch's id, so a subscriber can hand watchPositionID to
            // clearWatch.
            const watchID = plugin.watchPosition(
              ({ coords }) => subscriber.next({ coords, watchPositionID: { watchID } }),
              (error) => subscriber.error(error),
              options,
            );
            this.watches.set(watchID, subscriber);
            // Runs on unsubscribe, complete and error alike, so neither the map entry nor the
            // plugin's watch outlives the stream.
            return () => {
              this.watches.delete(watchID);
              plugin.clearWatch(watchID);
            };
          }),
      ),
    );
  }

  /** Ends the stream of that watch; others go on. */
  clearWatch({ watchID }: PositionWatch): Observable<FeatureResult<void>> {
    return this.perform<void>('clearWatch', (plugin, done) => {
      const subscriber = this.watches.get(watchID);
      // Completing the subscriber is enough, because its teardown clears the plugin's watch. An id
      // that is not in the map goes straight to the plugin.
      done(subscriber ? subscriber.complete() : plugin.clearWatch(watchID));
    });
  }
}
