/*
 * Shows the inbox page by page and lets the customer narrow it, select notices, mark them as read
 * or delete them. A change of tab or period restarts the list. Selected and unfolded notices are
 * kept as ids, apart from the rows. After the bank has confirmed a change, the loaded rows are
 * adjusted in place instead of being fetched again.
 */
import { ChangeDetectionStrategy, Component, effect, inject, signal, untracked } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, concatMap, forkJoin, map, type Observable, of, tap, throwError } from 'rxjs';

import { CustomerNotificationHistory } from '#api/records/notifications/alerts';
import { ActiveFlow } from '#core/flows/active-flow';
import { footerEnabledFeatures } from '#features/settings/settings.options';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListModule } from '#kit/display/list/list.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { type Chip, ChipsComponent } from '#shared/pickers/chips.component';
import { FooterDashboardComponent } from '#shared/results/footer-dashboard.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { Logout } from '#shared/session/logout';
import { LongList, pagedRows } from '#shared/transactions/long-list';
import { RowsSkeletonComponent } from '#shared/transactions/rows-skeleton.component';
import { CountedPipe } from '#shared/wording/wording.pipes';

import {
  type NoticePeriod,
  NOTICES_PER_PAGE,
  NotificationCenterFacade,
  type NotificationType,
} from '../../notification-center.facade';
import { privateNotifications } from '../../notifications.flow-names';
import { NotificationFilterHubComponent } from './notification-filter-hub.component';
import { NotificationItemComponent } from './notification-item.component';

/**
 * Returns a new array, which a signal needs in order to notice the change: a and b without a gives
 * b, while adding c gives a, b, c.
 */
const toggled = (ids: readonly string[], id: string) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** The customer's notices: to read, to narrow down, to delete. */
@Component({
  selector: 'app-notifications-list-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChipsComponent,
    CountedPipe,
    FooterDashboardComponent,
    MissingContentComponent,
    NotificationFilterHubComponent,
    NotificationItemComponent,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiListModule,
    QuestionComponent,
    QuiTextModule,
    RowsSkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './notifications-list-view.component.html',
  styleUrl: './notifications-list-view.component.scss',
})
export class NotificationsListViewComponent {
  private readonly facade = inject(NotificationCenterFacade);
  /**
   * Shows messages on the screen. The customer's notices are in `notificationList`.
   */
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly activeFlow = inject(ActiveFlow);
  protected readonly logout = inject(Logout);

  protected readonly flowName = privateNotifications.flowName;
  protected readonly footerEnabledFeatures = footerEnabledFeatures;
  protected readonly tabs: Chip<NotificationType>[] = [
    { id: 'ALL', text: 'private.notifications.tabs.all' },
    { id: 'GENERAL', text: 'private.notifications.tabs.general' },
    { id: 'TRANSACTION', text: 'private.notifications.tabs.transactions' },
  ];
  protected readonly currentTab = signal<NotificationType>('ALL');
  protected readonly period = signal<NoticePeriod | undefined>(undefined);

  protected readonly selectItemEnabled = signal(false);
  protected readonly selected = signal<readonly string[]>([]);
  protected readonly unfolded = signal<readonly string[]>([]);

  protected readonly notificationList = new LongList<CustomerNotificationHistory>({
    // Reads the tab and period for each page when it is loaded, so a restart picks up the current
    // ones.
    load: (page) => this.facade.getNotifications(this.currentTab(), this.period(), page).pipe(map(pagedRows)),
    keyOf: ({ messageId }) => messageId,
  });

  protected readonly markAsReadOnSelectedNotifications = pageAction(
    () => this.facade.markAsReadInApp([...this.selected()]),
    {
      next: () => {
        // Has to run before the selection is cancelled, which empties the ids used here.
        this.showAsRead(this.selected());
        this.cancelSelection();
      },
    },
  );
  /**
   * The selection ends on success alone. After a failure the mode stays on, with the remaining
   * notices selected for another try.
   */
  protected readonly deleteSelectedNotifications = pageAction(() => this.deleteSelected(), {
    next: () => this.cancelSelection(),
  });

  constructor() {
    effect(() => {
      // This read and the next make the effect depend on both signals. Their values are used
      // later, by `load`. The effect's first run also starts the first load.
      this.currentTab();
      this.period();
      // Keeps signals that are read during the restart from becoming triggers of this effect.
      untracked(() => {
        // Drops ids chosen under the old tab or period, so that a later delete can't reach notices
        // no longer listed.
        this.cancelSelection();
        this.notificationList.restart();
      });
    });
  }

  /** Whoever unfolds a notice has read it. If the bank can't be told, it stays unread. */
  protected toggle({ messageId = '', read }: CustomerNotificationHistory): void {
    // One tap handler serves both modes: it changes the selection while selecting and the unfolded
    // notices otherwise.
    (this.selectItemEnabled() ? this.selected : this.unfolded).update((ids) => toggled(ids, messageId));
    if (this.selectItemEnabled() || read) return;
    // The notice unfolds without waiting for this. The empty error handler keeps RxJS from
    // reporting the failure as unhandled, and as the notice remains unread, the next tap on it
    // tries again.
    this.facade
      .markAsReadInApp([messageId])
      .subscribe({ next: () => this.showAsRead([messageId]), error: () => undefined });
  }

  /**
   * Covers the rows loaded so far, not those on pages still to come.
   */
  protected selectAll(): void {
    this.selected.set(this.notificationList.rows().map(({ messageId = '' }) => messageId));
  }

  protected cancelSelection(): void {
    this.selectItemEnabled.set(false);
    this.selected.set([]);
  }

  private showAsRead(ids: readonly string[]): void {
    // Changed rows become new records, so that the OnPush row components see a new input.
    // Untouched rows keep their identity.
    this.notificationList.update((rows) =>
      rows.map((row) =>
        ids.includes(row.messageId ?? '') ? new CustomerNotificationHistory({ ...row.json(), read: true }) : row,
      ),
    );
  }

  /** One failure stops none of the others. What couldn't be deleted stays selected. */
  private deleteSelected(): Observable<unknown> {
    const failures: unknown[] = [];
    // A caught failure is turned into a value, because `forkJoin` would emit nothing if one of its
    // sources completed without any.
    const deletions = this.selected().map((id) =>
      this.facade.deleteNotificationByMessageId(id).pipe(
        tap(() => this.drop(id)),
        catchError((failure: unknown) => of(failures.push(failure))),
      ),
    );
    // Later notices move up when earlier ones go. With 50 rows loaded and 3 deleted, 47 remain and
    // 47 / 25 rounds down to 1, so the list goes on at page 1 instead of skipping three. This
    // happens before the first failure is passed on, so partial deletions count too. With nothing
    // selected, `forkJoin` just completes and neither step runs.
    return forkJoin(deletions).pipe(
      tap(() => this.notificationList.continueAt(Math.floor(this.notificationList.rows().length / NOTICES_PER_PAGE))),
      concatMap(() => (failures.length ? throwError(() => failures[0]) : of(true))),
    );
  }

  /**
   * Runs once per confirmed deletion, so three deleted notices bring three messages.
   */
  private drop(id: string): void {
    this.notificationList.update((rows) => rows.filter(({ messageId }) => messageId !== id));
    this.selected.update((ids) => toggled(ids, id));
    this.notices.info({ title: this.translate.instant('private.notifications.notification_removed') });
  }
}
