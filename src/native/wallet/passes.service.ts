import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { NativeFeature } from '../base/native-feature';
import type { PassesPlugin } from '../native-host';

const passesMock: PassesPlugin = {
  isAvailable: (done) => done(true),
  addPass: (_pass, done) => done(undefined),
};

/** Passes of other kinds than payment cards. */
@Injectable({ providedIn: 'root' })
export class PassesService extends NativeFeature<'nativePlugins.passes'> {
  readonly objectWindowMockPath = 'nativePlugins.passes';
  protected readonly mock = passesMock;

  isAvailable(): Observable<boolean> {
    return this.ask<boolean>('isAvailable', (plugin, done, failed) => plugin.isAvailable(done, failed), {
      succeeded: (available) => `isAvailable PASSES FEATURE_LOG: ${available}`,
    });
  }

  addPassToWallet(pass: unknown): Observable<unknown> {
    return this.ask<unknown>('addPassToWallet', (plugin, done, failed) => plugin.addPass(pass, done, failed), {
      succeeded: (answer) => ['addPassToWallet PASSES FEATURE_LOG added the card in wallet', answer],
    });
  }
}
