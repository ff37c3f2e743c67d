/*
 * Last look before the stop: shows the card, the name on it and the chosen reason, and sends the
 * stop on confirmation. Card and reason come from StopCardFacade, so the reason must have been
 * chosen on an earlier page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { nameOn } from '#shared/cards/card';
import { cardRow } from '#shared/cards/card-row';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { StopCardFacade } from '../stop-card.facade';

@Component({
  selector: 'app-stop-card-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      isBinding
      isRemoval
      heading="private.stopReissueCard.blockReviewTitle"
      lead="private.stopReissueCard.blockReviewSubtitle"
      nextText="private.stopReissueCard.confirm"
      (next)="stop.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class StopCardReviewViewComponent {
  private readonly facade = inject(StopCardFacade);

  /**
   * The reason goes in as valueKey because its text is a translation key, such as
   * 'private.stopReissueCard.reasons.LOST', and not words to show as they are.
   */
  protected readonly rows: DetailRow[] = [
    cardRow(this.facade.selectedCard),
    { label: 'private.stopReissueCard.cardName', value: nameOn(this.facade.selectedCard) },
    { label: 'private.stopReissueCard.reasonBlock', valueKey: this.facade.selectedStopReason()?.text },
  ];
  /**
   * Next is the event on which the stop flow moves to its success step.
   */
  protected readonly stop = pageAction(() => this.facade.createNewCardStop(), { next: FlowEvents.Next });
}
