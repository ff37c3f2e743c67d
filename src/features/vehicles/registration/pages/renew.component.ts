/*
 * Shows the renewal's fees and lets the customer choose the account that pays them. The account
 * stays in the draft, where the review page finds it again. Going on needs an account, and marks
 * the draft as a renewal before the flow moves to the way of delivery.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { payerLoad } from '../../parts/payer-load';
import { privateCarRegistration } from '../../vehicles.flow-names';
import { CarRegistrationFacade } from '../car-registration.facade';
import { CarRegistrationType } from '../registration-draft';
import { FeePanelComponent } from './fee-panel.component';

/** The start of a renewal. */
@Component({
  selector: 'app-car-registration-main-renew-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FeePanelComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.carRegistration.renew.title"
      lead="private.carRegistration.renew.subtitle"
      nextText="common.buttons.next"
      [failedText]="fees.failed() ? 'private.vehicles.feeFailed' : undefined"
      [load]="[fees, accounts]"
      [canGoOn]="!!draft.payer.account()"
      (next)="goOn()"
    >
      <app-registration-fee-panel [fees]="fees.value()" [payer]="draft.payer" />
    </app-page>
  `,
})
export class CarRegistrationMainRenewViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(CarRegistrationFacade);

  protected readonly draft = this.facade.draft;
  /**
   * Asked for without isOrder, unlike in the checkout, as nothing is ordered on this page yet.
   */
  protected readonly fees = pageLoad(() => this.facade.getFees());
  protected readonly accounts = payerLoad(this.draft.payer);

  protected goOn(): void {
    // Customers also arrive from the expiration page, where they had chosen a lost card. The type
    // has to change before the event is sent, because the next page reads isRenewal to choose
    // between review and the steps for a loss.
    this.draft.chooseType(CarRegistrationType.RENEW);
    this.activeFlow.sendEvent({ name: privateCarRegistration.steps.selectIssue });
  }
}
