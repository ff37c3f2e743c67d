/*
 * Loads the manager and the coming calls, turns them into rows for display, and steers the two
 * feedback sheets. Both loads come from the facade, and the computed values follow them, giving
 * empty or undefined content until an answer is there. The tapped call is kept as an id and looked
 * up in the loaded list. Feedback runs from giveFeedback through the rating sheet to submitRating,
 * which may open the text sheet. Moving on is left to the active flow, which gets an event.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { timer } from 'rxjs';

import type { ContactMeVideoAction } from '#api/records/relationship-manager/video-calls';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { RelationshipManagerFacade } from '../../relationship-manager.facade';
import { callTime } from './call-time';
import { FeedbackFormHubComponent, RatingHubComponent } from './feedback-hubs';
import { VideoCallHubComponent } from './video-call-hub.component';

/**
 * In milliseconds. The spec for this page advances its fake clock by the same 2000, so the two
 * have to change together.
 */
const FEEDBACK_DELAY_MS = 2000;
const BEST_RATE = 5;

/** Of calls without an id, the date tells which one was tapped. */
const idOf = ({ activityId, dueDate = '' }: ContactMeVideoAction) => activityId || dueDate;

/** The manager, their branch and the calls that lie ahead. */
@Component({
  selector: 'app-relationship-manager-landing',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    FeedbackFormHubComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    MenuListComponent,
    PageComponent,
    QuiButtonModule,
    RatingHubComponent,
    TranslatePipe,
    VideoCallHubComponent,
  ],
  templateUrl: './landing.component.html',
  styleUrl: './landing.component.scss',
})
export class RelationshipManagerLandingComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly browser = inject(SystemBrowserService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(RelationshipManagerFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  private readonly ratingHub = viewChild.required(RatingHubComponent);
  private readonly feedbackFormHub = viewChild.required(FeedbackFormHubComponent);

  protected readonly calls = pageLoad(() => this.facade.loadVideoCallDetails());
  protected readonly manager = pageLoad(() => this.facade.getUsersRmDetail());

  /**
   * Rebuilt whenever the calls change. The id must come from idOf, as call compares against the
   * same function to find the tapped entry again.
   */
  protected readonly upcomingCalls = computed(() =>
    (this.calls.value() ?? []).map((call) => ({
      id: idOf(call),
      icon: 'video',
      text: this.moment(call.dueDate),
      description: call.platform,
    })),
  );
  protected readonly branchRows = computed((): DetailRow[] => [
    { label: 'private.relationshipManager.landing.branchName', value: this.manager.value()?.rmBranchName },
    { label: 'private.relationshipManager.landing.branchAddress', value: this.manager.value()?.rmBranchCity },
  ]);

  protected readonly shownId = signal('');
  /**
   * Derived from the id rather than stored, so it shows the record from the latest load and
   * becomes undefined if that call is no longer in the list. If two calls share an id, the first
   * one wins.
   */
  protected readonly call = computed(() => this.calls.value()?.find((call) => idOf(call) === this.shownId()));

  protected readonly rate = signal(0);
  protected readonly feedbackText = signal('');

  /** Asks how a call was, a moment after its end. */
  giveFeedback(): void {
    // The page may be left during the delay. Ending the timer with the component keeps it from
    // opening a sheet in a destroyed view. The DestroyRef is passed in because this method runs
    // outside an injection context.
    timer(FEEDBACK_DELAY_MS)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => this.ratingHub().open());
  }

  /**
   * Closes the first sheet before the second one opens. A rate of 4 leads to the question what
   * could be better, a rate of 5 ends here.
   */
  protected submitRating(): void {
    this.ratingHub().close();
    if (this.rate() < BEST_RATE) this.feedbackFormHub().open();
  }

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  protected getDirections(city: string): void {
    const map: string = this.translate.instant('private.relationshipManager.landing.locationLink');
    // The city goes into a web address, so spaces and other special characters have to be encoded:
    // "New York" becomes "New%20York".
    this.browser.open(map + encodeURIComponent(city)).subscribe();
  }

  /**
   * Words the date of a call, with its time if it has one. For "2099-11-09T14:30:00" the time is
   * "14:30" and both go into the translated text. For "09/11/2099" callTime gives undefined and
   * the date stands alone.
   */
  private moment(dueDate: string | undefined): string {
    const [time, date] = [callTime(dueDate), this.wording.date(dueDate)];
    return time ? this.translate.instant('private.relationshipManager.landing.moment', { time, date }) : date;
  }
}
