/*
 * Shows the page for a lost connection and leaves it in one of two ways: by itself when
 * `isOffline$` first reports a connection, or on a retry if the phone is connected by then. Both
 * send `Back` to the active flow, on which `NoNetworkErrorFlow` ends. A retry that comes too early
 * only shows a notice, which is removed when the page is destroyed.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { filter, map, take } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { NotificationService } from '#core/ui/notification.service';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import picture from './no_network_found.svg' with { loader: 'dataurl' };
import { NoNetworkService } from './no-network.service';

/** Says that the phone is not connected, and goes by itself once it is again. */
@Component({
  selector: 'app-no-network-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="no_network.no_network_found"
      desc="no_network.check_connection"
      cancelText="common.retry"
      (done)="onRetry()"
    >
      <ng-template #iconTemplate>
        <img [src]="picture" [alt]="'no_network.picture' | translate" width="112" height="112" />
      </ng-template>
    </app-generic-result-page>
  `,
})
export class NoNetworkViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly network = inject(NoNetworkService);
  /**
   * Gives access to the notices on show, so that one can be found and removed;
   * `NotificationService` below is used here only to raise one.
   */
  private readonly notices = inject(QuiNotificationService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  /** It comes with the page's code: nothing can be fetched when it is needed. */
  protected readonly picture = picture;

  constructor() {
    // `take(1)` keeps a connection that comes and goes from sending `Back` a second time.
    this.network.isOffline$
      .pipe(
        filter((isOffline) => !isOffline),
        take(1),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.goBack());
    inject(DestroyRef).onDestroy(() => this.takeNoticeAway());
  }

  protected onRetry(): void {
    if (!this.network.isOffline) return this.goBack();
    this.notifications.danger({ description: this.stillOffline });
  }

  /**
   * The text is also how the notice is recognised: `takeNoticeAway` compares descriptions with it,
   * so the notice must be raised with exactly this text.
   */
  private get stillOffline(): string {
    return this.translate.instant('no_network.still_offline');
  }

  /** It is true on this page only. */
  private takeNoticeAway(): void {
    // Looks at the list once; without `take(1)` this subscription would live on after the page and
    // remove later notices too.
    this.notices.notifications$
      .pipe(
        take(1),
        map((shown) => shown.find(({ description }) => description === this.stillOffline)),
        filter((notice) => !!notice),
      )
      .subscribe((notice) => this.notices.remove(notice));
  }

  private goBack(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
