import type { Injector } from '@angular/core';

import { PushNotificationUtil } from '#features/settings/push/push-notification.facade';

/** From now on the phone gets the bank's notices. Loads apart from the start of the app. */
export const registerPush = (injector: Injector, platform: string): void =>
  injector.get(PushNotificationUtil).pushNotificationsFeatureRegister(platform);
