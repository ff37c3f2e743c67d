/*
 * Holds the switches of the marketing page: a master, three channels and tracking. The constructor
 * turns the stored channel list into switch positions, and choices turns the positions back into
 * one flag per channel. Tracking stays outside both the master switch and choices.
 */
import { CommunicationProductPreference } from '#api/records/notifications/preferences';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { translated } from '#kit/forms/models/translated';

import type { MarketingChannel } from '../../settings-notifications.facade';

export class NotificationsSettingsMarketingForm extends QuiFormModel {
  readonly marketingNotifications = new QuiCheckboxFieldModel({
    id: 'marketing',
    label: translated('private.notifications_settings.marketing.allow_notifications'),
  });
  readonly sms = new QuiCheckboxFieldModel({
    id: 'sms',
    label: translated('private.notifications_settings.marketing.sms'),
  });
  readonly pushNotifications = new QuiCheckboxFieldModel({
    id: 'push',
    label: translated('private.notifications_settings.marketing.push_notifications'),
  });
  readonly email = new QuiCheckboxFieldModel({
    id: 'email',
    label: translated('private.notifications_settings.marketing.email'),
  });
  readonly tracking = new QuiCheckboxFieldModel({
    id: 'tracking',
    label: translated('private.notifications_settings.marketing.tracking'),
  });

  constructor(
    channels: readonly MarketingChannel[],
    { emailVerified, pushEnabled }: Partial<CommunicationProductPreference> = {},
  ) {
    super();
    // Subclass fields exist only after super() has returned, so a call from the base constructor
    // would come before there were any fields.
    this.init();
    // One stored channel is enough: ['sms'] turns on the master and sms, and leaves push and email
    // off.
    this.marketingNotifications.value = channels.length > 0;
    this.sms.value = channels.includes('sms');
    this.pushNotifications.value = channels.includes('push');
    this.email.value = channels.includes('email');
    // A missing flag locks too, so without preferences both push and email are locked.
    this.pushNotifications.disabled = !pushEnabled;
    this.email.disabled = !emailVerified;
    this.marketingNotifications.valueChange$.subscribe((isOn) => {
      // Locked fields keep their value. With push locked and on, switching the master off leaves
      // push showing on, while choices reports it as false.
      for (const field of [this.sms, this.pushNotifications, this.email]) if (!field.disabled) field.value = isOn;
    });
  }

  /** With the master switch off nothing is allowed, whatever a locked switch still shows. */
  get choices(): Record<MarketingChannel, boolean> {
    const isOn = this.marketingNotifications.value;
    return { email: isOn && this.email.value, sms: isOn && this.sms.value, push: isOn && this.pushNotifications.value };
  }
}
