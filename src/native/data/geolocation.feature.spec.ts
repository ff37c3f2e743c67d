/*
 * Checks that watches are kept apart, using a fake geolocation whose map holds a receiver for each
 * running watch.
 */
import { TestBed } from '@angular/core/testing';

import { useHost } from '../testing/use-host';
import { GeolocationFeature } from './geolocation.feature';

describe('GeolocationFeature', () => {
  it('ends the watch that was cleared or left, and no other', () => {
    let lastId = 0;
    const moved = new Map<number, (position: object) => void>();
    const geolocation = {
      // The comma expression stores the receiver under a fresh number and then returns that
      // number, so the watches get 1 and 2.
      watchPosition: (receiver: (position: object) => void) => (moved.set(++lastId, receiver), lastId),
      clearWatch: (id: number) => moved.delete(id),
    };
    useHost({}, { navigator: { geolocation } });
    const feature = TestBed.inject(GeolocationFeature);
    const ended: string[] = [];
    feature.watchPosition().subscribe({ complete: () => ended.push('first') });
    const second = feature.watchPosition().subscribe({ complete: () => ended.push('second') });

    feature.clearWatch({ watchID: 1 }).subscribe();
    expect(ended).toEqual(['first']);
    // The first watch is gone from the device too, not just from its subscriber.
    expect([...moved.keys()]).toEqual([2]);
    // Leaving must free the device's watch without any call to clearWatch.
    second.unsubscribe();
    expect(moved.size).toBe(0);
  });
});
