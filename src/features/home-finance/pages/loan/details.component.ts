/*
 * Prepares the loan's main page: its name, its current figures, its account details and the
 * options of its menu. The figures come from getCurrentLoan, which asks the bank only after a
 * payment was sent. The menu is computed from those figures, so it changes as soon as they arrive,
 * and what the customer opens goes to the flow as an event.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { FinanceTotalComponent } from '#shared/money/finance-total.component';
import { RepaymentComponent } from '#shared/money/repayment.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { privateResidentialFinance } from '../../home-finance.flow-names';
import { residentialFinanceDetailsMenuOptions } from '../../home-finance.options';

/** How much of the home is paid, and all that can be done with the loan. */
@Component({
  selector: 'app-residential-finance-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    FinanceTotalComponent,
    OptionsSheetComponent,
    PageComponent,
    QuiButtonModule,
    RepaymentComponent,
    TranslatePipe,
  ],
  templateUrl: './details.component.html',
  styles: '.buttons { display: flex; flex-wrap: wrap; gap: var(--space-2); }',
})
export class ResidentialFinanceDetailsComponent {
  private readonly facade = inject(ResidentialFinanceFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  /**
   * Sends an event to this flow; the names are handled in detailsProcess, where back ends the
   * flow.
   */
  protected readonly open = eventSender(privateResidentialFinance);

  protected readonly steps = privateResidentialFinance.steps;
  /**
   * An empty nickname falls back to the text key too, which ?? would not do.
   */
  protected readonly name =
    this.facade.selectedLoanDetails?.loan.nickName || 'private.residentialFinance.earlySettlement.account.rf_name';
  /** When the bank no longer lists it, the flow ends. */
  protected readonly current = pageLoad(() =>
    this.facade.getCurrentLoan().pipe(tap((entry) => entry ?? this.open('back'))),
  );
  /**
   * Reads by the id of the selected loan, which the flow makes sure of when it starts.
   */
  protected readonly details = pageLoad(() => this.facade.getLoanAccountDetails());
  /**
   * Settling early is offered only for a loan known to be unpaid. The comparison with false also
   * holds the option back while the figures load and when the bank no longer lists the loan, as
   * the value is undefined then. The other options pass through untouched.
   */
  protected readonly detailsHubEnabledOptions = computed(() =>
    this.menuOptions
      .getAvailableFeatures(residentialFinanceDetailsMenuOptions)
      .filter(
        ({ id }) => id !== this.steps.rfEarlySettlementSelectAccount || this.current.value()?.isFullyPaid === false,
      ),
  );
}
