/*
 * Offers the reasons for a stop and keeps the chosen one in StopCardFacade, where the review page
 * and the stop request read it later. The reasons and the card's details are loaded together
 * before the page is of use. An empty list of reasons is shown as a failure with a retry, and the
 * customer can't go on until a reason is chosen.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, map } from 'rxjs';

import { cardLoad } from '#shared/cards/card-load';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { StopCardFacade } from '../stop-card.facade';

/** Why the card is to be stopped. */
@Component({
  selector: 'app-select-reason-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardSummaryComponent, ChoicePanelComponent, MissingContentComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      heading="private.stopReissueCard.blockTitle"
      lead="private.stopReissueCard.blockSubTitle"
      nextText="private.stopReissueCard.next"
      [load]="reasons"
      [canGoOn]="!!chosen()"
      (next)="send('next')"
    >
      <app-card-summary [card]="card" />
      @if (reasons.value()?.length === 0) {
        <app-missing-content
          hasFailed
          heading="private.stopReissueCard.noReasons"
          actionText="common.retry"
          (action)="reasons.retry()"
        />
      } @else {
        <h2>{{ 'private.stopReissueCard.blockReason' | translate }}</h2>
        @for (reason of reasons.value(); track reason.key) {
          <app-choice-panel
            group="reason"
            [attr.data-test]="'reason-' + reason.key"
            [heading]="reason.text"
            [isChosen]="reason.key === chosen()?.key"
            (chosen)="chosen.set(reason)"
          />
        }
      }
    </app-page>
  `,
})
export class SelectReasonViewComponent {
  private readonly facade = inject(StopCardFacade);

  protected readonly send = eventSender();
  protected readonly card = this.facade.selectedCard;
  /**
   * This is the facade's own signal, not a copy, so chosen.set in the template changes the shared
   * state. The template compares by key, because each load builds new reason objects.
   */
  protected readonly chosen = this.facade.selectedStopReason;
  /**
   * forkJoin waits for both calls to complete and then passes on the reasons alone;
   * updateCardDetails has stored its details itself. If that call ends empty, because the bank
   * returned another card, forkJoin completes without a value, which is not the same as an empty
   * list of reasons.
   */
  protected readonly reasons = cardLoad(() =>
    forkJoin([this.facade.loadStopsReasons(), this.facade.updateCardDetails()]).pipe(map(([reasons]) => reasons)),
  );
}
