/*
 * Reads and writes the channels on which marketing is allowed. Loading stores the bank's answer in
 * the state, marketingNotifications derives channel names from it, and an update builds a new body
 * from it before handing that to TransactionalUtil. Both directions use the first product and its
 * first preference that has channels, so what is read is also what gets replaced.
 */
import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import {
  CommunicationProductChannelPreference,
  CommunicationProductPreference,
} from '#api/records/notifications/preferences';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { NotificationCenterPrivateApi } from './api/notification-center-private.api';

const marketingChannels = ['email', 'sms', 'push'] as const;
export type MarketingChannel = (typeof marketingChannels)[number];

/** The bank answers with codes, and takes the names. */
const codes: Record<MarketingChannel, string> = { email: 'EML', sms: 'SMS', push: 'PSH' };

class SettingsNotificationsState {
  preferences?: CommunicationProductPreference;
  readonly update = new FacadeStore<CommunicationProductPreference>();
}

/** On which channels the bank may send offers and news. */
@Injectable({ providedIn: 'root' })
export class SettingsNotificationsFacade extends CustomerFacade<SettingsNotificationsState> {
  private readonly api = inject(NotificationCenterPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new SettingsNotificationsState());
  }

  get preferences(): CommunicationProductPreference | undefined {
    return this.state.preferences;
  }

  get marketingNotifications(): MarketingChannel[] {
    const stored =
      this.preferences?.products?.[0]?.productChannelPreferences?.find(({ channels }) => channels)?.channels ?? [];
    // Accepts names and codes side by side: ['PSH', 'email'] gives ['email', 'push']. The order
    // comes from marketingChannels, duplicates collapse, and unknown entries are dropped.
    return marketingChannels.filter((channel) => stored.includes(channel) || stored.includes(codes[channel]));
  }

  loadCommunicationProductPreference(): Observable<CommunicationProductPreference> {
    // The state is taken when the method is called, so a late answer lands in that object even if
    // this.state returns another by then.
    const { state } = this;
    return this.api.getNotificationsInquireProductPreferences().pipe(tap((loaded) => (state.preferences = loaded)));
  }

  /** Sends a copy: what was loaded stays as the bank has it, whatever becomes of the request. */
  updateNotificationsPreferences(choices: Record<MarketingChannel, boolean>): Observable<MfaCheckResult> {
    const channels = marketingChannels.filter((channel) => choices[channel]);
    const body = new CommunicationProductPreference(this.preferences?.json());
    // Relies on a loaded product; the settings menu offers marketing only when there is at least
    // one.
    const [product] = body.products ?? [];
    const held = product.productChannelPreferences ?? [];
    // An empty channels array still matches, so a customer who had switched everything off gets
    // that entry updated and no second one added.
    const marketing = held.find((preference) => preference.channels);
    if (marketing) marketing.channels = channels;
    else product.productChannelPreferences = [...held, new CommunicationProductChannelPreference({ channels })];
    return this.transactions.run({ ...this.api.productPreferences, body, store: this.state.update });
  }
}
