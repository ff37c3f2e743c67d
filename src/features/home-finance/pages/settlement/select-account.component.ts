/*
 * Prepares the choice of the paying account while the settlement figures load. The loan's row is
 * fixed at creation, whereas the principal follows the load. The payer is the facade's own object,
 * so an account chosen on it is the one that the figures and review pages read. From here the flow
 * goes to the same review step as from the figures page.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { NoFundsComponent } from '#shared/accounts/no-funds.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { privateResidentialFinance } from '../../home-finance.flow-names';
import { SettlementTermsComponent } from '../../parts/settlement-terms.component';
import { loanRow } from './settlement-rows';

/** The loan to settle and the account that pays. It must cover the principal; the bank checks the rest. */
@Component({
  selector: 'app-early-settlement-select-account',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    NoFundsComponent,
    PageComponent,
    PayingAccountComponent,
    SettlementTermsComponent,
    TranslatePipe,
  ],
  templateUrl: './select-account.component.html',
})
export class EarlySettlementSelectAccountComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ResidentialFinanceFacade);

  protected readonly loan = loanRow(this.facade.selectedLoanDetails?.loan);
  /**
   * Must stay the shared object: with one of its own, the review would find no account and send
   * the flow back.
   */
  protected readonly payer = this.facade.payer;
  protected readonly terms = new QuiCheckboxFieldModel();
  protected readonly figures = pageLoad(() => this.facade.getEarlySettlementDetails());
  /**
   * Undefined until the figures are there, not 0, so an unknown principal can't be taken for one
   * that any balance covers.
   */
  protected readonly principal = computed(() => this.figures.value()?.earlySettlementAmount);

  protected next(): void {
    // The event names only the step. The review finds the account and the figures through the
    // facade.
    this.activeFlow.sendEvent({ name: privateResidentialFinance.steps.rfEarlySettlementReview });
  }
}
