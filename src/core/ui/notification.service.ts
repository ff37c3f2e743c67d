import { inject, Injectable } from '@angular/core';

import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';

/** What a notice says. */
export interface NoticeRequest {
  title?: string;
  description: string;
}

/** The notices that screens show: what went wrong, and what to keep in mind. */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  private readonly notices = inject(QuiNotificationService);

  /** Something failed; the notice stays for ten seconds. */
  danger({ title, description }: NoticeRequest): void {
    this.notices.danger({ title, description, level: QuiNotificationLevel.Long });
  }

  /** Something to know; the notice stays for four seconds. */
  warning({ title, description }: NoticeRequest): void {
    this.notices.info({ title, description, level: QuiNotificationLevel.Trivial });
  }

  hideAllNotifications(): void {
    this.notices.hideAllNotifications();
  }
}
