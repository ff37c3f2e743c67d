/*
 * Puts the mocks of all listed device features in place with one call and takes them away with
 * another. The list of classes is turned into instances by the injector once, when the service is
 * created, and both methods walk through those same instances. Activation makes two rounds, first
 * the backups and then the mocks, while deactivation makes one. The work is done synchronously
 * before the method returns, so subscribing to the answer is optional and subscribing again does
 * not switch anything a second time.
 */
import { inject, Injectable, Type } from '@angular/core';
import { concat, NEVER, Observable, of } from 'rxjs';

import { AppLinksService } from '../apps/app-links.service';
import { AppRedirectFeature } from '../apps/app-redirect.feature';
import { InterAppCommunicationService } from '../apps/inter-app-communication.service';
import { AdjustService } from '../attribution/adjust.service';
import { AugmentedRealityFeature } from '../augmented-reality/augmented-reality.feature';
import { InAppBrowserService } from '../browsers/in-app-browser.service';
import { SystemBrowserService } from '../browsers/system-browser.service';
import { CameraService } from '../camera/camera.service';
import { QrScannerService } from '../camera/qr-scanner.service';
import { ClipboardService } from '../data/clipboard.service';
import { ContactsService } from '../data/contacts.service';
import { CookiesService } from '../data/cookies.service';
import { GeofencesFeature } from '../data/geofences.feature';
import { GeolocationFeature } from '../data/geolocation.feature';
import { NativeStorageService } from '../data/native-storage.service';
import { PermissionsService } from '../data/permissions.service';
import { SqliteDatabaseFeature } from '../data/sqlite-database.feature';
import { DeviceFeature } from '../device/device.feature';
import { IRootFeature } from '../device/iroot.feature';
import { NetworkInformationService } from '../device/network-information.service';
import { ScreenOrientationFeature } from '../device/screen-orientation.feature';
import { SiriShortcutsService } from '../device/siri-shortcuts.service';
import { SplashScreenFeature } from '../device/splash-screen.feature';
import { StatusBarFeature } from '../device/status-bar.feature';
import { ThreeDeeTouchService } from '../device/three-dee-touch.service';
import { FileManagerFeature } from '../files/file-manager.feature';
import { FileOpenerFeature } from '../files/file-opener.feature';
import { ScreenshotFeature } from '../files/screenshot.feature';
import { ShareFeature } from '../files/share.feature';
import { CountryNotificationsService } from '../notifications/country-notifications.service';
import { LocalNotificationService } from '../notifications/local-notification.service';
import { PushNotificationsFeature } from '../notifications/push-notifications.feature';
import { RichPushNotificationsOrlaService } from '../notifications/rich-push-notifications-orla.service';
import { FingerprintAioFeature } from '../security/fingerprint-aio.feature';
import { SecureStorageFeature } from '../security/secure-storage.feature';
import { SmsReadFeature } from '../security/sms-read.feature';
import { SoftTokenFeature } from '../security/soft-token.feature';
import { SoftTokenWidgetFeature } from '../security/soft-token-widget.feature';
import { AppleWalletFeature } from '../wallet/apple-wallet.feature';
import { PassesService } from '../wallet/passes.service';
import { WatchConnectivityFeature } from '../wallet/watch-connectivity.feature';

/** What the switchboard needs of a device feature. */
interface MockableFeature {
  /**
   * Called at each activation, also when the mocks are already in place. An implementation
   * therefore has to keep what it remembered the first time, or deactivation would put a mock
   * back.
   */
  backupPristineFeature(): void;
  activateMock(): void;
  deactivateMock(): void;
}

/** Every device feature, in the order in which the mocks are switched. */
const featureTypes: Type<MockableFeature>[] = [
  SplashScreenFeature,
  PushNotificationsFeature,
  ShareFeature,
  SmsReadFeature,
  FingerprintAioFeature,
  SecureStorageFeature,
  FileManagerFeature,
  FileOpenerFeature,
  StatusBarFeature,
  AppleWalletFeature,
  InAppBrowserService,
  GeolocationFeature,
  ScreenshotFeature,
  ScreenOrientationFeature,
  IRootFeature,
  WatchConnectivityFeature,
  AugmentedRealityFeature,
  SoftTokenFeature,
  DeviceFeature,
  GeofencesFeature,
  SqliteDatabaseFeature,
  AppRedirectFeature,
  SoftTokenWidgetFeature,
  CountryNotificationsService,
  CameraService,
  QrScannerService,
  ThreeDeeTouchService,
  SystemBrowserService,
  ContactsService,
  NetworkInformationService,
  SiriShortcutsService,
  AdjustService,
  ClipboardService,
  RichPushNotificationsOrlaService,
  LocalNotificationService,
  InterAppCommunicationService,
  PassesService,
  AppLinksService,
  CookiesService,
  NativeStorageService,
  PermissionsService,
];

export interface MocksAnswer {
  operation: 'activateMocks' | 'deactivateMocks';
  /**
   * There is no form for failure: an error thrown by a feature leaves the method at once, no
   * answer is returned, and the features after it in the list stay unswitched.
   */
  code: '200';
  message: string;
}

/** Switches the mocks of all device features together, at the call. */
@Injectable({ providedIn: 'root' })
export class MockFeaturesService {
  /**
   * Calling inject here works because field initialisers run while the injector builds the
   * service; creating the class with a bare "new" outside an injection context would throw. It
   * also means that asking for this service creates every feature in the list that does not exist
   * yet.
   */
  readonly features = featureTypes.map((feature) => inject(feature));

  /** The answer stays open: act on its first value. */
  activateMocks(): Observable<MocksAnswer> {
    // All plugins are remembered first, so that no mock is ever taken for one.
    this.features.forEach((feature) => feature.backupPristineFeature());
    // Has to stay a separate loop. If two features used the same object and one loop did both
    // steps, the second would back up the mock just placed by the first, and deactivation could
    // leave that mock behind.
    this.features.forEach((feature) => feature.activateMock());
    return answer('activateMocks', 'Mocks for all features have been activated');
  }

  /** The answer stays open: act on its first value. */
  deactivateMocks(): Observable<MocksAnswer> {
    // Runs front to back like the activation, not in reverse. That order is fine as long as no
    // backup contains the mock of an earlier feature, which the two rounds of the activation
    // ensure.
    this.features.forEach((feature) => feature.deactivateMock());
    return answer('deactivateMocks', 'Mocks for all features have been deactivated');
  }
}

/**
 * Emits one value and then neither completes nor fails, because NEVER follows it. firstValueFrom
 * resolves at once, whereas lastValueFrom or a completion handler would wait forever. Being a
 * constant below the class is no problem, since it is read only when a method runs, after the
 * module has loaded.
 */
const answer = (operation: MocksAnswer['operation'], message: string): Observable<MocksAnswer> =>
  concat(of<MocksAnswer>({ operation, code: '200', message }), NEVER);
