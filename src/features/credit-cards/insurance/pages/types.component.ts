/*
 * Lets the customer pick an insurance plan from those the facade loads. One load serves both parts
 * of the template: the page takes its state, the panels take its value and can ask for a retry.
 * The choice is bound both ways to the facade's draft, so it is stored outside the page as soon as
 * it is made, and the next button opens the summary step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { privateCardInsurance } from '../../credit-cards.flow-names';
import { InsurancePanelsComponent } from '../../parts/insurance-panels.component';
import { CreditCardsInsuranceFacade } from '../credit-cards-insurance.facade';

@Component({
  selector: 'app-insurance-types',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InsurancePanelsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      cancelText="common.buttons.close"
      heading="private.cardInsurance.insurance_types.title"
      lead="private.cardInsurance.insurance_types.subtitle"
      nextText="private.cardInsurance.common.next"
      [load]="types"
      [canGoOn]="!!draft.selectedInsurance()"
      (next)="send('summary')"
    >
      <app-insurance-panels
        linkText="private.cardInsurance.common.learn_more"
        [types]="types.value()"
        [(chosen)]="draft.selectedInsurance"
        (retry)="types.retry()"
      />
    </app-page>
  `,
})
export class CardInsuranceTypesComponent {
  private readonly facade = inject(CreditCardsInsuranceFacade);

  protected readonly send = eventSender(privateCardInsurance);
  /**
   * A plan already selected in the draft shows as chosen, and lets the customer go on at once.
   * With none selected, going on stays blocked.
   */
  protected readonly draft = this.facade.draft;
  protected readonly types = pageLoad(() => this.facade.getSheltraTypes());
}
