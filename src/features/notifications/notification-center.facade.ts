/*
 * Narrows the notification API to what the app needs for the inbox: search, delete, mark as read
 * and save. It keeps no state, so the caller holds the type, period and page.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { CustomerNotificationHistory, NotificationsReadRequest } from '#api/records/notifications/alerts';
import type { InboxCopy } from '#native/notifications/notification-slots';

import { NotificationCenterPrivateApi } from './api/notification-center-private.api';

/**
 * Also used by the list to work out at which page to go on after deletions, so both have to use
 * this one number.
 */
export const NOTICES_PER_PAGE = 25;

export type NotificationType = 'ALL' | 'GENERAL' | 'TRANSACTION';

/** Both days as 2026-03-05. */
export interface NoticePeriod {
  readonly dateFrom: string;
  readonly dateTo: string;
}

/** The customer's notices. They are those of the inbox, because only these can be marked as read. */
@Injectable({ providedIn: 'root' })
export class NotificationCenterFacade {
  private readonly api = inject(NotificationCenterPrivateApi);

  getNotifications(type: NotificationType, period: NoticePeriod | undefined, page: number) {
    // Spreading false or undefined adds nothing. GENERAL on page 2 without a period gives page 2,
    // size 25 and the category GENERAL, with no dates.
    const query = { page, size: NOTICES_PER_PAGE, ...(type !== 'ALL' && { category: type }), ...period };
    return this.api.getNotificationsInAppSearchByDate({ query });
  }

  deleteNotificationByMessageId(messageId: string): Observable<unknown> {
    return this.api.deleteNotificationsInAppByMessageId({ params: { messageId } });
  }

  markAsReadInApp(messageIds: string[]): Observable<unknown> {
    return this.api.postNotificationsInAppMarkAsRead({ body: new NotificationsReadRequest({ messageIds }) });
  }

  saveNotificationInApp(copy: InboxCopy): Observable<unknown> {
    return this.api.putNotificationsInApp({ body: new CustomerNotificationHistory(copy) });
  }
}
