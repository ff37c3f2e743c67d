import { inject, Injectable } from '@angular/core';
import type { Subscription } from 'rxjs';

import { NotificationService } from '#core/ui/notification.service';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';

/** What lies above a page while one of its actions runs. */
@Injectable({ providedIn: 'root' })
export class ActionCover {
  private readonly loader = inject(QuiLoaderService);
  private readonly notifications = inject(NotificationService);

  hideNotices(): void {
    this.notifications.hideAllNotifications();
  }

  waitFor(work: Subscription): void {
    this.loader.waitFor(work);
  }
}
