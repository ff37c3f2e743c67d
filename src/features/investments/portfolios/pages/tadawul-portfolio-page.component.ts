/*
 * Lists the customer's portfolios as cards under their summed figures, and opens the one that is
 * tapped. The list comes from the facade, which also keeps it in its state for the next page.
 * Tapping a card stores the selection there and then sends an event, on which the flow moves to
 * the trading account. With no portfolios, the sums are left out and a text says so.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { privateTadawulPortfolioPage } from '../../investments.flow-names';
import { portfolioSums } from '../portfolio-figures';
import { TadawulPortfolioFacade } from '../tadawul-portfolio.facade';

/** All portfolios, and what they are worth together. */
@Component({
  selector: 'app-tadawul-portfolio-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, FigureCardComponent, MissingContentComponent, PageComponent],
  template: `
    <app-page heading="private.tadawulPortfolioPage.common.title" [load]="portfolios">
      @if (portfolios.value()?.length) {
        <app-detail-rows [rows]="rows()" />
      }
      @for (portfolio of portfolios.value(); track portfolio.id) {
        <app-figure-card
          icon="chart-line"
          caption="private.tadawulPortfolioPage.common.invested"
          [testId]="'portfolio-' + portfolio.id"
          [heading]="portfolio.nickName || portfolio.number"
          [subheading]="portfolio.nickName && portfolio.number"
          [amounts]="[portfolio.balanceShares]"
          (open)="open(portfolio)"
        />
      } @empty {
        <app-missing-content
          icon="chart-line"
          heading="private.tadawulPortfolioPage.main.none"
          text="private.tadawulPortfolioPage.main.noneText"
        />
      }
    </app-page>
  `,
})
export class TadawulPortfolioPageComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TadawulPortfolioFacade);

  protected readonly portfolios = pageLoad(() => this.facade.getPortfolios());
  /**
   * Worked out again when the loaded list changes, so a reload updates the sums as well as the
   * cards.
   */
  protected readonly rows = computed((): DetailRow[] => {
    // The value is undefined until a list has arrived; the empty array keeps portfolioSums from
    // failing on it.
    const { cash, invested } = portfolioSums(this.portfolios.value() ?? []);
    // The total counts shares only. With 1,000 in shares and 50 in cash the rows say 1,000 and 50,
    // not 1,050 and 50, which is why the cash carries a note.
    return [
      { label: 'private.tadawulPortfolioPage.common.totalPortfolioValue', value: invested },
      {
        label: 'private.tadawulPortfolioPage.common.cashValue',
        value: cash,
        note: 'private.tadawulPortfolioPage.main.cashBeside',
      },
    ];
  });

  protected open(portfolio: Account): void {
    // Has to come before the event, because the trading account page reads the selection while it
    // is being built.
    this.facade.selectedPortfolio = portfolio;
    // The flow's mainProcess compares the event name with this same step name and goes forward on
    // a match.
    this.activeFlow.sendEvent({ name: privateTadawulPortfolioPage.steps.tradingAccount });
  }
}
