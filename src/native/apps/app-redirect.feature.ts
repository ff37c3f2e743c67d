/*
 * Asks the phone's redirect plugin to open a target and puts its own message on a failure of that
 * call. The mock reports success without opening anything.
 */
import { Injectable } from '@angular/core';
import { catchError, Observable, throwError } from 'rxjs';

import { FeatureError, FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { AppRedirectPlugin } from '../native-host';

const tag = '[APP REDIRECT FEATURE]';
/**
 * Names the call and is compared with the error afterwards, so both places must use this constant.
 */
const operation = 'openAppOrOpenMarket';

const appRedirectMock: AppRedirectPlugin = {
  openAppOrMarket(_target, done) {
    log('[APP REDIRECT MOCK] Success opening app or going to market');
    done(undefined);
  },
};

/** Opens another app, or its page in the app store when it is not installed. */
@Injectable({ providedIn: 'root' })
export class AppRedirectFeature extends NativeFeature<'nativePlugins.appRedirect'> {
  readonly objectWindowMockPath = 'nativePlugins.appRedirect';
  protected readonly mock = appRedirectMock;

  /**
   * The target goes to the plugin as it is. Only an error that carries this operation gets the new
   * message, on a copy that keeps its other fields; any other error passes unchanged.
   */
  redirectApp(target: unknown): Observable<FeatureResult<void>> {
    log(`${tag}[ADD]`);
    return this.perform<void>(
      operation,
      (plugin, done, failed) => plugin.openAppOrMarket(target, () => done(), failed),
      { message: `${tag} Success opening app or going to market` },
    ).pipe(
      catchError((error: FeatureError) =>
        throwError(() =>
          error.operation === operation ? { ...error, message: `${tag} Error opening app or going to market` } : error,
        ),
      ),
    );
  }
}
