import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { cardRow, eventSender } from '#shared/cards/page-helpers';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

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
    (done)="send('done')"
  />`,
})
export class CardInsuranceSuccessComponent {
  private readonly facade = inject(CreditCardsInsuranceFacade);
  private readonly type = this.facade.draft.selectedInsurance();

  protected readonly send = eventSender();
  protected readonly outcome = outcomes[!this.type ? 'cancel' : this.facade.draft.currentType ? 'update' : 'add'];
  protected readonly rows = [cardRow(this.facade.selectedCard), ...planRows(this.type)];
}
