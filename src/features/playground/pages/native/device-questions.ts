/*
 * Builds the list of device checks that the native view offers as buttons. The services are
 * injected once, when the list is made, and each entry keeps them in a closure. No device call is
 * made until an entry's `ask` is called and, where the observable is lazy, subscribed to.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { combineLatest, Observable, switchMap, take } from 'rxjs';

import { ClipboardService } from '#native/data/clipboard.service';
import { ContactsService } from '#native/data/contacts.service';
import { GeolocationFeature } from '#native/data/geolocation.feature';
import { NativeStorageService } from '#native/data/native-storage.service';
import { DeviceFeature } from '#native/device/device.feature';
import { IRootFeature } from '#native/device/iroot.feature';
import { NetworkInformationService } from '#native/device/network-information.service';
import { ShareFeature } from '#native/files/share.feature';
import { LocalNotificationService } from '#native/notifications/local-notification.service';
import { FingerprintAioFeature } from '#native/security/fingerprint-aio.feature';

/**
 * A named check whose answer can have any shape; the view prints it as JSON. The name must be
 * unique, since it is also the key under which the answer is stored.
 */
export interface DeviceQuestion {
  /** The last part of its text key. */
  name: string;
  /**
   * The view takes this function off its object before calling it, so an implementation must not
   * rely on `this`. The arrow functions below meet that rule.
   */
  ask(): Observable<unknown>;
}

/** What can be asked of the phone without doing any harm. */
export function createDeviceQuestions(): DeviceQuestion[] {
  // These inject() calls need an injection context, so the function has to run in a field
  // initializer or a constructor, not in a click handler.
  const device = inject(DeviceFeature);
  const clipboard = inject(ClipboardService);
  const contacts = inject(ContactsService);
  const translate = inject(TranslateService);
  // A function rather than a constant, so the text is looked up at the moment of asking and
  // follows the language then in use.
  const sampleText = (): string => translate.instant('playground.native.clipboard-text');
  const [root, network, position] = [
    inject(IRootFeature),
    inject(NetworkInformationService),
    inject(GeolocationFeature),
  ];
  const [biometrics, share, storage, notices] = [
    inject(FingerprintAioFeature),
    inject(ShareFeature),
    inject(NativeStorageService),
    inject(LocalNotificationService),
  ];
  // The array order is the order of the rows on screen. The network entry takes one value and
  // completes, so its answer is a snapshot and not a running feed. The clipboard entry writes the
  // sample text first and reads it back only after the copy has emitted, so the two steps cannot
  // overtake each other.
  return [
    {
      name: 'model',
      // combineLatest waits until each of the three calls has emitted, then gives one object such
      // as { model, platform, os }. If one of them fails, the whole question fails.
      ask: () => combineLatest({ model: device.getModel(), platform: device.getPlatform(), os: device.getOSVersion() }),
    },
    { name: 'network', ask: () => network.isOnlineSubject$.pipe(take(1)) },
    { name: 'rooted', ask: () => root.isRooted() },
    { name: 'position', ask: () => position.getCurrentPosition() },
    { name: 'biometrics', ask: () => biometrics.isAvailable() },
    { name: 'contacts', ask: () => contacts.available() },
    { name: 'clipboard', ask: () => clipboard.copy(sampleText()).pipe(switchMap(() => clipboard.paste())) },
    { name: 'share', ask: () => share.shareText(sampleText()) },
    { name: 'storage', ask: () => storage.keys() },
    { name: 'notifications', ask: () => notices.requestPermission() },
  ];
}
