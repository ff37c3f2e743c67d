import { Injectable } from '@angular/core';
import { catchError, map, Observable, of, switchMap, tap, throwError } from 'rxjs';

import { FeatureError, FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { fromCallbacks } from '../base/plugin-call';
import type { AugmentedRealityPlugin } from '../native-host';

/** Worlds that are tied to a place on earth. */
const features = ['geo'];

const augmentedRealityMock: AugmentedRealityPlugin = {
  isDeviceSupported: (done) => done(undefined),
  loadWorld: (done) => done(undefined),
  setJsonListener: (receiver) => receiver({}),
  runScript: () => undefined,
  close: () => undefined,
  openAppSettings: () => undefined,
};

type SupportResult = Pick<FeatureResult, 'code' | 'message' | 'operation'>;
type Done = Pick<FeatureResult, 'operation'>;

const supported = (message: string): SupportResult => ({ code: '200', message, operation: 'isSupported' });

/** A world that the phone shows over the picture of its camera. */
@Injectable({ providedIn: 'root' })
export class AugmentedRealityFeature extends NativeFeature<
  'nativePlugins.augmentedReality',
  Observable<SupportResult>
> {
  readonly objectWindowMockPath = 'nativePlugins.augmentedReality';
  protected readonly mock = augmentedRealityMock;
  /** Once the phone has said yes, it is not asked again. */
  private featureSupported = false;

  isApiAvailable(): boolean {
    return this.plugin !== undefined;
  }

  /** Unlike the other features this one has to ask the phone. */
  override isSupported(): Observable<SupportResult> {
    const { plugin } = this;
    if (!plugin) return this.throwFeatureNotSupported();
    if (this.featureSupported) return of(supported('Feature is fully supported and available'));
    return fromCallbacks<unknown>((done, failed) => plugin.isDeviceSupported(done, failed, features)).pipe(
      map(() => supported('Device supports AR')),
      tap(({ message }) => {
        this.featureSupported = true;
        log(String(message));
      }),
      catchError((data: unknown) => {
        const message = 'Device does not support AR';
        return throwError((): FeatureError => ({ code: '403', operation: 'isSupported', message, data }));
      }),
    );
  }

  loadAR(url: string): Observable<FeatureResult<void>> {
    const start = { camera_position: 'back' };
    return this.perform<void>(
      'loadAR',
      (plugin, done, failed) => plugin.loadWorld(() => done(), failed, url, features, start),
      { failed: 'Error ', message: 'AR has been loaded' },
    );
  }

  /** The receiver gets what the world sends for as long as it is open. */
  setJSONObjectReceivedCallback(receiver: (json: unknown) => void): Observable<Done> {
    return this.tell('setJSONObjectReceivedCallback', (plugin) => plugin.setJsonListener(receiver));
  }

  /** Runs a script inside the world. Never build one from outside data. */
  injectJavascript(script: string): Observable<Done> {
    return this.tell('injectJavascript', (plugin) => plugin.runScript(script));
  }

  close(): Observable<Done> {
    return this.tell('close', (plugin) => plugin.close());
  }

  openAppSettings(): Observable<Done> {
    return this.tell('openAppSettings', (plugin) => plugin.openAppSettings());
  }

  private tell(operation: string, call: (plugin: AugmentedRealityPlugin) => void): Observable<Done> {
    return this.ask<void>(operation, (plugin, done) => done(call(plugin))).pipe(map(() => ({ operation })));
  }

  protected override ensureSupportSync<Answer>(
    work: (plugin: AugmentedRealityPlugin) => Observable<Answer>,
  ): Observable<Answer> {
    return this.isSupported().pipe(switchMap(() => work(this.plugin as AugmentedRealityPlugin)));
  }
}
