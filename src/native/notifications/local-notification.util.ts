import { DestroyRef, ErrorHandler, inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';

import type { FlowData } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';

import { logError } from '../base/log';
import { SystemBrowserService } from '../browsers/system-browser.service';
import type { LocalNotification } from '../native-host';
import { LocalNotificationService } from './local-notification.service';
import { MAY_START_FLOW, SAVE_INBOX_COPY } from './notification-slots';

/** What a tap on a notice does: it opens a web page or else a flow. */
export interface NoticePayload {
  linkUrl?: string;
  /** The name of a flow; without one the dashboard opens. */
  appLink?: string;
  data?: FlowData;
}

/** Schedules notices and acts when the customer taps one. */
@Injectable({ providedIn: 'root' })
export class LocalNotificationUtil {
  private readonly notifications = inject(LocalNotificationService);
  private readonly browser = inject(SystemBrowserService);
  private readonly flowManager = inject(FlowManager);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly saveInboxCopy = inject(SAVE_INBOX_COPY);
  private readonly mayStartFlow = inject(MAY_START_FLOW);
  private readonly destroyRef = inject(DestroyRef);

  schedule(notification: LocalNotification, data: NoticePayload = {}, saveToInbox = false): void {
    notification.data = data;
    this.notifications
      .schedule(notification)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({
        next: (result) => {
          if (saveToInbox && result.data) this.copyToInbox(notification);
        },
        error: (error: unknown) => logError(['[LOCAL NOTIFICATION] Error scheduling: ', error]),
      });
  }

  /** Starts the handling of taps. Called once, when the bridge is ready. */
  on(): void {
    this.notifications.on('click').subscribe({
      next: ({ data }) => {
        const payload = data.notification?.data as NoticePayload | null | undefined;
        if (payload) this.handleNotificationPayload(payload);
      },
      error: (error: unknown) => logError(['[LOCAL NOTIFICATION] Error adding ON listener: ', error]),
    });
  }

  handleNotificationPayload({ linkUrl, appLink, data }: NoticePayload): void {
    if (linkUrl) {
      this.browser.open(linkUrl).subscribe({
        error: (error: unknown) => logError(['[LOCAL NOTIFICATION] linkUrl error => ', error]),
      });
      return;
    }
    const flow = { appLink: appLink || 'dashboard', appLinkData: data ?? {} };
    if (this.mayStartFlow(flow)) void this.startFlow(flow.appLink, data);
  }

  /** A refused start must not end the handling of later taps. */
  private async startFlow(name: string, data?: FlowData): Promise<void> {
    try {
      await this.flowManager.startFlow(name, data);
    } catch (error) {
      this.errorHandler.handleError(error);
    }
  }

  private copyToInbox({ id, title, text }: LocalNotification): void {
    const messageId = crypto.randomUUID();
    this.saveInboxCopy({
      id,
      messageId,
      title,
      subject: title,
      content: text,
      channel: 'PSH',
      status: 'SNT',
    }).subscribe({
      error: () => undefined, // the notice itself was shown
    });
  }
}
