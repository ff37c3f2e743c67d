import { Injectable, Type, inject } from '@angular/core';
import { NEVER, Observable, concat, of } from 'rxjs';

import { DeviceFeature } from '../device/device.feature';
import { SplashScreenFeature } from '../device/splash-screen.feature';

/** What the switchboard needs of a device feature. */
interface MockableFeature {
  backupPristineFeature(): void;
  activateMock(): void;
  deactivateMock(): void;
}

/** Every device feature, in the order in which the mocks are switched. */
const featureTypes: Type<MockableFeature>[] = [SplashScreenFeature, DeviceFeature];

export interface MocksAnswer {
  operation: 'activateMocks' | 'deactivateMocks';
  code: '200';
  message: string;
}

/** Switches the mocks of all device features together, at the call. */
@Injectable({ providedIn: 'root' })
export class MockFeaturesService {
  readonly features = featureTypes.map((feature) => inject(feature));

  /** The answer stays open: act on its first value. */
  activateMocks(): Observable<MocksAnswer> {
    // All plugins are remembered first, so that no mock is ever taken for one.
    this.features.forEach((feature) => feature.backupPristineFeature());
    this.features.forEach((feature) => feature.activateMock());
    return answer('activateMocks', 'Mocks for all features have been activated');
  }

  /** The answer stays open: act on its first value. */
  deactivateMocks(): Observable<MocksAnswer> {
    this.features.forEach((feature) => feature.deactivateMock());
    return answer('deactivateMocks', 'Mocks for all features have been deactivated');
  }
}

const answer = (operation: MocksAnswer['operation'], message: string): Observable<MocksAnswer> =>
  concat(of<MocksAnswer>({ operation, code: '200', message }), NEVER);
