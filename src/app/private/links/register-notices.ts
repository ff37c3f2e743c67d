import type { Injector } from '@angular/core';

import { PushNotificationUtil } from '#features/settings/push/push-notification.facade';
import { LocalNotificationUtil } from '#native/notifications/local-notification.util';

/** Lets the phone show notices of the bank and of the app, and act when the customer taps one. */
export function registerNotices(injector: Injector, platform: string): void {
  injector.get(PushNotificationUtil).pushNotificationsFeatureRegister(platform);
  injector.get(LocalNotificationUtil).on();
}
