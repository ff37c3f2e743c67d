/*
 * Loads the settlement figures, shows them together with the paying account and leads to the
 * review once the terms are ticked. The account comes from the payer that the facade shares
 * between the settlement pages, the figures from this page's own load. The review reads its
 * figures from the facade, so the event that leads there carries no data.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { privateResidentialFinance } from '../../home-finance.flow-names';
import { SettlementTermsComponent } from '../../parts/settlement-terms.component';
import { settlementRows } from './settlement-rows';

/** What it costs to settle the loan, with the terms. */
@Component({
  selector: 'app-early-settlement-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, SettlementTermsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.residentialFinance.earlySettlement.details.title"
      lead="private.residentialFinance.earlySettlement.details.subtitle"
      failedText="private.residentialFinance.earlySettlement.failed"
      nextText="common.buttons.next"
      [load]="figures"
      [canGoOn]="!!terms.value"
      (next)="next()"
    >
      <h2>{{ 'private.residentialFinance.earlySettlement.details.paymentDetails' | translate }}</h2>
      <app-detail-rows [rows]="rows()" />
      <app-settlement-terms aboveAction [model]="terms" />
    </app-page>
  `,
})
export class EarlySettlementDetailsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ResidentialFinanceFacade);

  /**
   * The same object goes to the terms box and to the check on the next button. It belongs to this
   * page alone, so a tick on the account page doesn't count here.
   */
  protected readonly terms = new QuiCheckboxFieldModel();
  protected readonly figures = pageLoad(() => this.facade.getEarlySettlementDetails());
  /**
   * Computed, so the rows follow both the chosen account and the load. Until the figures arrive
   * settlementRows gets undefined for them, which it accepts.
   */
  protected readonly rows = computed(() => settlementRows(this.facade.payer.account(), this.figures.value()));

  protected next(): void {
    this.activeFlow.sendEvent({ name: privateResidentialFinance.steps.rfEarlySettlementReview });
  }
}
