import { Injectable } from '@angular/core';

import { NativeFeature } from '../base/native-feature';

/** A database on the phone. Nothing uses it yet: it only tells whether the phone has one. */
@Injectable({ providedIn: 'root' })
export class SqliteDatabaseFeature extends NativeFeature<'nativePlugins.database'> {
  readonly objectWindowMockPath = 'nativePlugins.database';
  protected readonly mock = {};
}
