import { inject, Injectable, type OnDestroy } from '@angular/core';
import {
  concatMap,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  forkJoin,
  map,
  type Observable,
  Subject,
  takeUntil,
} from 'rxjs';

import { AttributionRegistration } from '#api/records/common/attribution';
import type { Response } from '#core/http/response';
import { AdjustService } from '#native/attribution/adjust.service';
import { AttributionEnvironment } from '#native/attribution/attribution-config';
import { log, logError } from '#native/base/log';
import { NativePlatform, NativeUtils } from '#native/base/native-utils';
import { AppDeviceService } from '#native/device/app-device.service';
import { DeviceFeature } from '#native/device/device.feature';
import { AdjustFacade, type AttributionRequest } from '#shared/attribution/adjust.facade';
import { environment } from '#shared/environment/environment';
import { settings } from '#shared/settings';

const { EnvironmentProduction, EnvironmentSandbox } = AttributionEnvironment;

/** Tells where the app was installed from, once the customer allows that. Before, nothing starts and nothing is sent. */
@Injectable({ providedIn: 'root' })
export class AttributionService implements OnDestroy {
  private readonly adjust = inject(AdjustService);
  private readonly adjustFacade = inject(AdjustFacade);
  private readonly appDevice = inject(AppDeviceService);
  private readonly device = inject(DeviceFeature);
  private readonly nativeUtils = inject(NativeUtils);
  private readonly stop$ = new Subject<void>();
  private hasSession = false;

  /** Follows the customer's answer, now and whenever it changes. */
  followConsent(): void {
    // A failure concerns the bank, not the customer.
    const register = () => this.requestTrackingAuthorization().subscribe({ error: () => undefined });
    if (this.appDevice.isIOS()) {
      // There the phone itself asks.
      if (this.appDevice.isNative) register();
      return;
    }
    const answer$ = this.adjustFacade.customerConsentResponse$.pipe(distinctUntilChanged(), takeUntil(this.stop$));
    answer$.subscribe((isAllowed) => {
      if (isAllowed) register();
      else if (this.hasSession) this.enable(false);
    });
    this.adjustFacade.getCustomerConsentResponse().subscribe();
  }

  /** Starts the session of the SDK; every environment but "prod" is a trial. */
  create(environmentName: string, token = settings.attributionToken): void {
    this.hasSession = true;
    const sdkEnvironment = environmentName === 'prod' ? EnvironmentProduction : EnvironmentSandbox;
    this.adjust
      .create({ token, environment: sdkEnvironment })
      .pipe(takeUntil(this.stop$))
      .subscribe({
        next: () => log('Create correct'),
        error: (error) => {
          logError('Create fails');
          throw error;
        },
      });
  }

  enable(isOn: boolean): void {
    this.adjust
      .setEnabled(isOn)
      .pipe(takeUntil(this.stop$))
      .subscribe(() => this.isEnabled());
  }
  /** Writes the state of the SDK to the console. */
  isEnabled(): void {
    this.adjust
      .isEnabled()
      .pipe(takeUntil(this.stop$))
      .subscribe((isOn) => log(`Attribution is ${isOn ? 'on' : 'off'}`));
  }

  /** On iOS the phone asks the customer first; without a yes nothing is sent. */
  requestTrackingAuthorization(): Observable<Response> {
    switch (this.nativeUtils.getPlatformId()) {
      case NativePlatform.IOS:
        return this.adjust.requestTrackingAuthorizationWithCompletionHandler().pipe(
          filter((status) => status === 'ATTrackingManagerAuthorizationStatusAuthorized'),
          concatMap(() => this.getInfoAndRegister()),
        );
      case NativePlatform.ANDROID:
        return this.getInfoAndRegister();
      default:
        return EMPTY;
    }
  }

  getInfoAndRegister(): Observable<Response> {
    return defer(() => {
      if (this.hasSession) this.enable(true);
      else this.create(environment.name);
      return this.getIdfaAdidOSVersion();
    }).pipe(concatMap(() => this.adjustFacade.registerAdjust()));
  }

  /** What the bank is told about this phone. */
  getIdfaAdidOSVersion(): Observable<AttributionRequest> {
    const marketId$ = this.adjust.getMarketId();
    return forkJoin({ marketId: marketId$, adid: this.adjust.getAdid(), os: this.device.getOSVersion() }).pipe(
      concatMap((phone) => {
        log(['Attribution', phone]);
        const request = { body: new AttributionRegistration({ ...phone, pushId: '' }) };
        return this.adjustFacade.saveRequest(request).pipe(map(() => request));
      }),
    );
  }

  ngOnDestroy(): void {
    this.stop$.next();
  }
}
