/*
 * Puts the present and the new limit side by side before a higher limit is requested. The new
 * amount was stored in the facade during the shared lending steps, and confirming sends what is
 * stored there. All values are read once, since nothing on this page can alter them.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { cardRow } from '#shared/cards/card-row';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { privateCreditCardLimit } from '../../credit-cards.flow-names';
import { CreditCardLimitFacade } from '../credit-card-limit.facade';

@Component({
  selector: 'app-credit-card-limit-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      isBinding
      [cancelEvent]="() => send('close')"
      heading="private.creditCardLimit.summary.title"
      nextText="private.sccCardLimitChange.change_limit_button"
      [lead]="isChanged ? undefined : 'private.creditCardLimit.summary.unchanged'"
      [canGoOn]="isChanged"
      (next)="change.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class CreditCardLimitSummaryViewComponent {
  protected readonly send = eventSender(privateCreditCardLimit);
  private readonly facade = inject(CreditCardLimitFacade);
  private readonly card = this.facade.selectedCard;

  /**
   * A card at 20,000 with 20,000 chosen gives false: the lead then says that nothing changes, and
   * the button stays blocked.
   */
  protected readonly isChanged = this.facade.newLimitAmount?.value !== this.card.cardLimit?.value;
  protected readonly rows: DetailRow[] = [
    cardRow(this.card),
    { label: 'private.creditCardLimit.currentLimit', value: this.card.cardLimit },
    { id: 'limit', label: 'private.creditCardLimit.newLimit', value: this.facade.newLimitAmount, isTotal: true },
  ];
  /**
   * The request goes out when the button runs this action, not when the page opens. Success is
   * then sent on to the flow.
   */
  protected readonly change = pageAction(() => this.facade.createChangeLimit(), { next: FlowEvents.Success });
}
