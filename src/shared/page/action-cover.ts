import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import type { Subscription } from 'rxjs';

import { FlowManager } from '#core/flows/flow-manager';
import { NotificationService } from '#core/ui/notification.service';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';

import { LinkPause } from '../links/link-pause';
import { gotNoResponse } from './failures';

/** What lies above a page while one of its actions runs. */
@Injectable({ providedIn: 'root' })
export class ActionCover {
  private readonly flowManager = inject(FlowManager, { optional: true });
  private readonly linkPause = inject(LinkPause);
  private readonly loader = inject(QuiLoaderService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  hideNotices(): void {
    this.notifications.hideAllNotifications();
  }

  /**
   * The error handler says nothing about a request without a response while the phone is online, so the button would
   * seem dead. The pages before the login say it themselves.
   */
  reportSilence(failure: unknown): void {
    const isPrivate = this.flowManager?.getCurrentFlow()?.module.startsWith('private');
    if (!gotNoResponse(failure) || !isPrivate || !navigator.onLine) return;
    this.notifications.danger({ description: this.translate.instant('common.page.no_response') as string });
  }

  /** Nothing can be tapped, and no link opens. */
  waitFor(work: Subscription): void {
    this.linkPause.waitFor(work);
    this.loader.waitFor(work);
  }
}
