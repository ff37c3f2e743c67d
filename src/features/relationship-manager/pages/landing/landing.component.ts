import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { readDate, writeDate } from '#core/ui/date-text';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { ClipboardService } from '#native/data/clipboard.service';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { RelationshipManagerFacade } from '../../relationship-manager.facade';
import { CallFeedbackComponent } from './call-feedback.component';

const timeOf = (moment = '') => (/\d\d:\d\d/.test(moment) ? writeDate(readDate(moment), 'HH:mm') : undefined);

/** The manager, their branch and the calls that lie ahead. */
@Component({
  selector: 'app-relationship-manager-landing',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CallFeedbackComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    MenuListComponent,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './landing.component.html',
  styleUrl: './landing.component.scss',
})
export class RelationshipManagerLandingComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly browser = inject(SystemBrowserService);
  private readonly clipboard = inject(ClipboardService);
  private readonly facade = inject(RelationshipManagerFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  protected readonly calls = pageLoad(() => this.facade.getUpcomingCalls());
  protected readonly manager = pageLoad(() => this.facade.getUsersRmDetail());

  protected readonly upcomingCalls = computed(() =>
    (this.calls.value() ?? []).map(({ activityId = '', dueDate, platform }) => ({
      id: activityId,
      icon: 'video',
      text: this.wording.dateTime(dueDate),
      description: platform,
    })),
  );
  protected readonly branchRows = computed((): DetailRow[] => [
    { label: 'private.relationshipManager.landing.branchName', value: this.manager.value()?.rmBranchName },
    { label: 'private.relationshipManager.landing.branchAddress', value: this.manager.value()?.rmBranchCity },
  ]);

  protected readonly shownId = signal('');
  protected readonly call = computed(() => this.calls.value()?.find(({ activityId }) => activityId === this.shownId()));
  protected readonly callRows = computed((): DetailRow[] => [
    { label: 'private.relationshipManager.videoCallHub.callWith', value: this.manager.value()?.rmName },
    { label: 'private.relationshipManager.videoCallHub.platform', value: this.call()?.platform },
    { label: 'private.relationshipManager.videoCallHub.date', value: this.wording.date(this.call()?.dueDate) },
    { label: 'private.relationshipManager.videoCallHub.time', value: timeOf(this.call()?.dueDate) },
  ]);

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  protected getDirections(city: string): void {
    this.open(this.translate.instant('private.relationshipManager.landing.locationLink') + encodeURIComponent(city));
  }

  protected open(address: string): void {
    this.browser.open(address).subscribe();
  }

  protected copyLink(address: string): void {
    this.clipboard
      .copy(address)
      .subscribe(() =>
        this.notices.info({ title: this.translate.instant('private.relationshipManager.videoCallHub.linkCopied') }),
      );
  }
}
