/*
 * Shows the result that ends an insurance flow, in one of three wordings. The plan selected in the
 * facade's draft, set against the card's current one, decides between added, changed and
 * cancelled, and the same plan fills the rows below the card. Wording and rows are worked out
 * once, while the component is created, so the draft must still hold the finished choice at that
 * moment. Sharing gets its PDF through the facade, and the page's done event goes to the insurance
 * flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { cardRow } from '#shared/cards/card-row';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateCardInsurance } from '../../credit-cards.flow-names';
import { CreditCardsInsuranceFacade } from '../credit-cards-insurance.facade';
import { planRows } from '../plan-rows';

const outcomes = {
  add: { title: 'private.cardInsurance.success.title', text: 'private.cardInsurance.success.subtitle' },
  update: { title: 'private.cardInsurance.updateSuccess.title', text: 'private.cardInsurance.updateSuccess.subtitle' },
  cancel: {
    title: 'private.cardInsurance.insuranceCancelled.title',
    text: 'private.cardInsurance.insuranceCancelled.subtitle',
  },
};

@Component({
  selector: 'app-insurance-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    cancelText="private.cardInsurance.common.done"
    [title]="outcome.title"
    [desc]="outcome.text"
    [rows]="rows"
    actionText="components.receipt.share"
    [isActionBusy]="pdf.isSharing()"
    (action)="pdf.share()"
    (done)="send('done')"
  />`,
})
export class CardInsuranceSuccessComponent {
  private readonly facade = inject(CreditCardsInsuranceFacade);
  /**
   * Undefined when no plan is selected, which this page takes as a cancellation.
   */
  private readonly type = this.facade.draft.selectedInsurance();

  protected readonly send = eventSender(privateCardInsurance);
  /**
   * The missing selection is tested first, so it means cancel whatever the current type is. A
   * selected plan gives update if the card had a type already, and add if it had none.
   */
  protected readonly outcome = outcomes[!this.type ? 'cancel' : this.facade.draft.currentType ? 'update' : 'add'];
  protected readonly pdf = sharedFile(() => this.facade.getTransactionPDF(), 'card-insurance.pdf');
  /**
   * After a cancellation the plan rows are still there, but without a description or a percentage.
   */
  protected readonly rows = [cardRow(this.facade.selectedCard), ...planRows(this.type)];
}
