/*
 * Loads the customer's home loans and shows each as a card, or an offer if there are none and the
 * feature for applying is on. A card opens the home finance flow, and its requests button opens
 * the same flow at a given step. That button is left out for a fully paid loan. The offer opens an
 * information hub on the spot and starts no flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { ActiveFlow } from '#core/flows/active-flow';
import { type DetailedLoan, ResidentialFinanceFacade } from '#features/home-finance/home-finance.facade';
import { privateResidentialFinance } from '#features/home-finance/home-finance.flow-names';
import { ResidentialFinanceInfoHubComponent } from '#features/home-finance/home-finance.tab';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { RepaymentComponent } from '#shared/money/repayment.component';
import { pageLoad } from '#shared/page/page-load';
import { accountNumber } from '#shared/wording/account-number';

import { FinanceCardComponent } from './finance-card.component';
import { FinanceRegionComponent } from './finance-region.component';
import { residentialFinanceDashboardMenuOptions } from './finance-tab.options';

/** The customer's home loans, or the offer of one. */
@Component({
  selector: 'app-home-finance-region',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FinanceCardComponent,
    FinanceRegionComponent,
    QuiButtonModule,
    RepaymentComponent,
    ResidentialFinanceInfoHubComponent,
    TranslatePipe,
  ],
  template: `
    <app-finance-region
      heading="private.residentialFinance.rfDashboard.title"
      failedText="private.residentialFinance.rfDashboard.failed"
      [load]="load"
    >
      @for (entry of load.value(); track entry.loan.id) {
        <app-finance-card
          [attr.data-test]="'rf-' + entry.loan.id"
          [heading]="entry.loan.nickName || 'private.residentialFinance.rfDashboard.title'"
          [sum]="sumOf(entry)"
          [line]="lineOf(entry)"
          (opened)="open(entry)"
        >
          @if (entry.loan.balance) {
            <app-repayment
              [paid]="entry.loan.alreadyPaidAmount"
              [left]="entry.loan.balance"
              [progress]="entry.progressPercentage"
              [isFullyPaid]="entry.isFullyPaid"
            />
          }
          @if (!entry.isFullyPaid && offers(ids.Buttons.Requests)) {
            <qui-button
              action
              type="compact"
              leftIcon="file-text"
              [attr.data-test]="'rf-requests-' + entry.loan.id"
              [text]="'private.residentialFinance.rfDashboard.buttons.requests' | translate"
              (execute)="open(entry, steps.requests)"
            />
          }
        </app-finance-card>
      } @empty {
        @if (offers(ids.Others.ApplyForRF)) {
          <app-finance-card icon="house" heading="private.residentialFinance.rfDashboard.eligibleResidentialFinance">
            <qui-button
              action
              type="compact"
              data-test="rf-find-out-more"
              [text]="'private.residentialFinance.rfDashboard.buttons.findoutMore' | translate"
              (execute)="information.open()"
            />
          </app-finance-card>
          <app-residential-finance-info-hub #information />
        }
      }
    </app-finance-region>
  `,
})
export class HomeFinanceRegionComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ResidentialFinanceFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);

  /**
   * Public because the finance tab calls refresh on it; the region component around the cards gets
   * the same object for its loading and failure states.
   */
  readonly load = pageLoad(() => this.facade.loadLoanList());

  protected readonly ids = MenuOptionIds.Finance.Dashboard.ResidentialFinance;
  protected readonly steps = privateResidentialFinance.steps;

  /** Half of it is no total. */
  protected sumOf({ loan, totalAmount }: DetailedLoan): Amount | undefined {
    // The total is given only if both the paid and the remaining amount are there. If either is
    // missing, the card has no sum and falls back to its heading.
    return loan.alreadyPaidAmount && loan.balance ? totalAmount : undefined;
  }

  /** The total takes the place of the name, which then stands here. */
  protected lineOf(entry: DetailedLoan): string {
    // Can come out empty, in which case the line below leaves it out along with its direction
    // marks.
    const number = accountNumber(entry.loan.number);
    // Without a sum the card's heading already shows the nickname, so it is left out here to avoid
    // showing it twice.
    const name = this.sumOf(entry) && entry.loan.nickName;
    // The two invisible characters isolate the number and keep it left to right inside Arabic
    // text. For a loan named "Villa" whose formatted number is "1234", the line reads "Villa •
    // 1234" with a total and "1234" without one.
    return [name, number && `\u2066${number}\u2069`].filter(Boolean).join(' • ');
  }

  /**
   * Checks a single id against the home finance table; the template asks for the requests button
   * and for the offer.
   */
  protected offers(id: string): boolean {
    return this.menuOptions.getEnabledFeatures(residentialFinanceDashboardMenuOptions, id);
  }

  /**
   * The loan is selected before the event, which carries just the step and not the loan. A tap on
   * the card passes no step, so step is undefined in the data; the requests button passes
   * steps.requests.
   */
  protected open(loan: DetailedLoan, step?: string): void {
    this.facade.selectLoan(loan);
    this.activeFlow.sendEvent({ name: privateResidentialFinance.flowName, data: { step } });
  }
}
