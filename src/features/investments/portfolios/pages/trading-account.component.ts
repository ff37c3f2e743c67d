/*
 * Presents the selected portfolio with its sums, and the companies in it with their gains. The
 * portfolio itself is taken from the facade at construction, while its holdings are loaded
 * afterwards and feed the share list and the total gain. Picking a share sets one signal, from
 * which the rows about that share follow. Names and counts are worded in the current language.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { NewPortfolioDetailRest } from '#api/records/investments/funds';
import { accountName } from '#shared/accounts/account-row';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { AmountComponent } from '#shared/money/amount.component';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { quantityText } from '../../quantity';
import { gainOf, portfolioSums, totalGainOf } from '../portfolio-figures';
import { TadawulPortfolioFacade } from '../tadawul-portfolio.facade';
import { GainComponent } from './gain.component';

/** One portfolio: its companies, with what each has gained or lost. */
@Component({
  selector: 'app-tadawul-trading-account-default',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    DetailRowsComponent,
    FigureCardComponent,
    GainComponent,
    GenericHubContainerComponent,
    MissingContentComponent,
    PageComponent,
    TranslatePipe,
  ],
  templateUrl: './trading-account.component.html',
})
export class TadawulTradingAccountDefaultComponent {
  private readonly facade = inject(TadawulPortfolioFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  /**
   * Undefined when nothing selected is found in the last list, so the fields below allow for that.
   */
  protected readonly portfolio = this.facade.selectedPortfolio;
  /**
   * Wraps the one portfolio in a list to reuse the sums of the overview page; without a portfolio
   * the list is empty.
   */
  protected readonly sums = portfolioSums(this.portfolio ? [this.portfolio] : []);
  protected readonly rows: DetailRow[] = [
    { label: 'private.tadawulPortfolioPage.tradingAccount.number', value: this.portfolio?.number },
    { id: 'invested', label: 'private.tadawulPortfolioPage.common.invested', value: this.sums.invested },
    { label: 'private.tadawulPortfolioPage.common.cashValue', value: this.sums.cash },
  ];

  protected readonly holdings = pageLoad(() => this.facade.getPortfoliosDetails());
  /**
   * Empty until the holdings have arrived, and also when the answer has no details.
   */
  protected readonly shares = computed(() => this.holdings.value()?.details ?? []);
  /**
   * Undefined as soon as one share lacks its unrealized profit, as a partial sum would mislead.
   */
  protected readonly totalGain = computed(() => totalGainOf(this.shares()));
  /**
   * Held as a field because an Angular template can only reach members of its class, not imports.
   */
  protected readonly gainOf = gainOf;
  protected readonly accountName = accountName;

  /**
   * Undefined means no share has been chosen; the rows below then have labels but no figures from
   * a share.
   */
  protected readonly chosen = signal<NewPortfolioDetailRest | undefined>(undefined);
  protected readonly shareRows = computed((): DetailRow[] => [
    {
      id: 'quantity',
      label: 'private.tadawulPortfolioPage.tradingAccount.shares',
      value: quantityText(this.chosen()?.quantity),
    },
    { label: 'private.tadawulPortfolioPage.tradingAccount.cost', value: this.chosen()?.costValue },
    { label: 'private.tadawulPortfolioPage.tradingAccount.lastPrice', value: this.chosen()?.lastTradePrice },
    { label: 'private.tadawulPortfolioPage.tradingAccount.marketValue', value: this.chosen()?.value, isTotal: true },
  ]);

  /**
   * Accepts undefined, so it can be called with chosen() before a choice is made; the result is
   * then an empty string.
   */
  protected nameOf(share: NewPortfolioDetailRest | undefined): string {
    const { arabic, english, shareCode = '' } = share ?? {};
    // Uses || rather than ?? so that an empty name also falls through. In Arabic, a share with
    // arabic '' and english 'Acme' is called 'Acme'; with neither name, its code is shown.
    return (this.translate.getCurrentLang() === 'ar' ? arabic || english : english || arabic) || shareCode;
  }

  protected codeAndCount({ quantity, shareCode }: NewPortfolioDetailRest): string {
    const count = this.wording.counted('private.tadawulPortfolioPage.tradingAccount.shareCount', quantity);
    // Dropping empty parts first keeps the bullet from standing alone: a code 'X1' without a count
    // gives 'X1', not 'X1 • '.
    return [shareCode, count].filter(Boolean).join(' • ');
  }
}
