/*
 * Holds the two pages that confirm a change of insurance: one for taking a new type, one for
 * cancelling. Both run the same facade call, and what it does depends on the draft: a selected
 * insurance is requested by its key, and an empty selection cancels the present one. The selection
 * therefore has to be settled before either page opens.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { cardRow } from '#shared/cards/card-row';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CreditCardsInsuranceFacade } from '../credit-cards-insurance.facade';
import { planRows } from '../plan-rows';

@Component({
  selector: 'app-insurance-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.cardInsurance.summary.title"
      nextText="private.cardInsurance.common.confirm"
      [lead]="type?.details"
      (next)="change.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class CardInsuranceSummaryComponent {
  private readonly facade = inject(CreditCardsInsuranceFacade);

  /**
   * Read once when the page is built, so the rows show the type as it was selected on arrival.
   */
  protected readonly type = this.facade.draft.selectedInsurance();
  /**
   * The card comes first, followed by the rows of the selected type. Field order matters, as this
   * line uses type.
   */
  protected readonly rows = [cardRow(this.facade.selectedCard), ...planRows(this.type)];
  protected readonly change = pageAction(() => this.facade.postChangeSheltra(), { next: FlowEvents.Success });
}

@Component({
  selector: 'app-insurance-cancel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, PageComponent],
  template: `
    <app-page
      canCancel
      isBinding
      canGoBack="false"
      isRemoval
      cancelText="common.buttons.close"
      heading="private.cardInsurance.cancelInsurance.title"
      lead="private.cardInsurance.cancelInsurance.subtitle"
      nextText="private.cardInsurance.plan.cancel"
      (next)="change.run()"
    >
      <app-credit-card-summary [card]="card" />
    </app-page>
  `,
})
export class CardInsuranceCancelComponent {
  private readonly facade = inject(CreditCardsInsuranceFacade);

  protected readonly card = this.facade.selectedCard;
  /**
   * Cancels because the flow empties selectedInsurance before it opens this step; the facade then
   * sends NO_INSURANCE as the type.
   */
  protected readonly change = pageAction(() => this.facade.postChangeSheltra(), { next: FlowEvents.Success });
}
