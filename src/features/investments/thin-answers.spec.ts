/*
 * Renders three listing pages with answers that lack some fields and compares the text of their
 * figure cards with what should remain. Each case replaces the page's facade with a plain object
 * whose loading methods answer at once, so the data comes from the constants below. One test body
 * serves the three cases.
 */
import { type Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { NewPortfolioRest } from '#api/records/investments/funds';
import { IpoCompanyRecordResponse } from '#api/records/investments/ipos';
import { ActiveFlow } from '#core/flows/active-flow';
import { provideTestTexts } from '#kit/testing/test-texts';
import { amountOf } from '#shared/money/money';

import { OrlacInvestmentFacade } from './funds/orlac-investment.facade';
import { InvestmentFundAccountsListingComponent } from './funds/pages/fund-accounts-listing.component';
import fundTexts from './funds/texts/en';
import { IpoSellFacade } from './ipos/ipo-sell.facade';
import { IpoSellTabContentComponent } from './ipos/pages/dashboard/sell-tab.component';
import ipoTexts from './ipos/texts/en';
import { TadawulTradingAccountDefaultComponent } from './portfolios/pages/trading-account.component';
import { TadawulPortfolioFacade } from './portfolios/tadawul-portfolio.facade';
import portfolioTexts from './portfolios/texts/en';

/**
 * Merged because one test body serves pages from three areas. On equal keys the later spread wins.
 */
const texts = { ...fundTexts, ...ipoTexts, ...portfolioTexts };
const thinFund = new Account({ number: '77001', balance: amountOf(5, 'USD') });
/**
 * The first entry has a quantity but no code, the second a code but no quantity, so one answer
 * covers two kinds of gap.
 */
const thinShares = new NewPortfolioRest({ details: [{ quantity: 300 }, { shareCode: '4001' }] });
const thinHoldings = [new IpoCompanyRecordResponse({ symbolDescription: 'Nakheel', quantity: 3 })];

// The expected strings run together because `textContent` puts nothing between neighbouring
// elements. `7700 15.00 USDTotal value` is the number 77001 in groups of four, `7700 1`, followed
// by `5.00 USD` and the label.
it.each<[string, Type<unknown>, Type<unknown>, object, string[]]>([
  [
    'a fund account without a name and its value in dollars',
    InvestmentFundAccountsListingComponent,
    OrlacInvestmentFacade,
    { loadInvestmentAccountsList: () => of([thinFund]) },
    ['7700 15.00 USDTotal value'],
  ],
  [
    'shares without a code, a number or a price',
    TadawulTradingAccountDefaultComponent,
    TadawulPortfolioFacade,
    { getPortfoliosDetails: () => of(thinShares) },
    ['300 sharesMarket value', '40014001Market value'],
  ],
  [
    'shares to sell without a price',
    IpoSellTabContentComponent,
    IpoSellFacade,
    { loadData: () => of(thinHoldings), loadOpenMarket: () => of({ marketOpen: true }) },
    ['NakheelNot available nowMarket value'],
  ],
])('%s show no gap', async (_case, page, facade, answers, cards) => {
  TestBed.configureTestingModule({
    providers: [provideTestTexts(texts), { provide: ActiveFlow, useValue: {} }, { provide: facade, useValue: answers }],
  });
  const fixture = TestBed.createComponent(page);
  await fixture.whenStable();
  const shown = (fixture.nativeElement as HTMLElement).querySelectorAll('app-figure-card .open');
  // Runs of whitespace shrink to one space, so the template's line breaks don't count. Comparing
  // the whole array also catches a missing or an extra card.
  expect([...shown].map(({ textContent }) => textContent?.replaceAll(/\s+/g, ' ').trim())).toEqual(cards);
});
