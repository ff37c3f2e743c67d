import { Injectable } from '@angular/core';

import { NativeFeature } from '../base/native-feature';

/** Areas that the phone watches. Nothing uses it yet: it only tells whether the phone can. */
@Injectable({ providedIn: 'root' })
export class GeofencesFeature extends NativeFeature<'nativePlugins.geofences'> {
  readonly objectWindowMockPath = 'nativePlugins.geofences';
  protected readonly mock = {};
}
