/*
 * Turns five kinds of wealth product into sections, each with a load that answers one card or
 * nothing. A load asks a feature's facade, reduces the answer to totals, a count or a single IPO,
 * and puts the way onward into the card's open. Where a single portfolio or IPO is opened, it is
 * first handed to its facade and only then is the event answered, because the event carries a name
 * and not the item.
 */
import { inject } from '@angular/core';
import { forkJoin, map, type Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import type { IpoCompanyInfoResponse, IpoCompanyRecordResponse } from '#api/records/investments/ipos';
import type { FlowEvent } from '#core/flows/flow-events';
import type { FlowNames } from '#core/flows/journey';
import { BenevaAccountsFacade, capitalTotals, TimeDepositFacade } from '#features/deposits/deposits.facade';
import { beneva, timeDeposit } from '#features/deposits/deposits.flow-names';
import { OrlacInvestmentFacade } from '#features/investments/funds/orlac-investment.facade';
import { privateOrlacInvestment, privateTadawulPortfolioPage } from '#features/investments/investments.flow-names';
import { privateIpos, privateIpoSell, privateIpoSubscribe } from '#features/investments/ipos.flow-names';
import { IpoSellFacade } from '#features/investments/ipos/ipo-sell.facade';
import { IpoSubscribeFacade } from '#features/investments/ipos/ipo-subscribe.facade';
import { TadawulPortfolioFacade } from '#features/investments/portfolios/tadawul-portfolio.facade';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { currencyTotals } from '#shared/money/currency-totals';
import { amountOf, RIYAL, sumOf } from '#shared/money/money';

const { Others } = MenuOptionIds.Wealth.Dashboard;

/** What the tab says about one kind of product. */
export interface WealthCard {
  /**
   * An empty list is not the same as an absent card: the customer has portfolios, but their total
   * is unknown.
   */
  readonly amounts?: readonly Pick<Amount, 'display' | 'currency'>[];
  /**
   * Set only for two or more offerings and holdings together; a single one goes into ipo instead.
   */
  readonly count?: number;
  /** The only offering or holding, which has a card of its own kind. */
  readonly ipo?: IpoCompanyInfoResponse | IpoCompanyRecordResponse;
  /** Hands a choice to its feature, if there is one, and answers the event that opens the feature. */
  open(): FlowEvent;
}

export interface WealthSection {
  /**
   * A menu option id, by which the panel decides whether to show the section.
   */
  readonly id: string;
  readonly icon: string;
  readonly heading: string;
  readonly caption: string;
  /** Answers nothing for a customer without such a product. */
  readonly load: () => Observable<WealthCard | undefined>;
}

/**
 * Expects amounts that are already totalled, and takes an empty list to mean that the customer has
 * no such product.
 */
const totalsCard = ({ flowName }: FlowNames, amounts: Amount[]): WealthCard | undefined =>
  amounts.length > 0 ? { amounts, open: () => ({ name: flowName }) } : undefined;

/**
 * Several portfolios lead to the flow's start, a single one straight to its trading account step.
 */
function portfoliosCard(portfolios: Account[], facade: TadawulPortfolioFacade): WealthCard | undefined {
  if (portfolios.length === 0) return undefined;
  // One missing value makes the whole total unknown: 100 and undefined give no amount, since a
  // total of 100 would leave a portfolio out. A value of 0 counts as known.
  const isKnown = portfolios.every(({ balanceShares }) => balanceShares?.value !== undefined);
  return {
    amounts: isKnown ? [amountOf(sumOf(portfolios.map(({ balanceShares }) => balanceShares?.value)), RIYAL)] : [],
    open() {
      if (portfolios.length > 1) return { name: privateTadawulPortfolioPage.flowName };
      // Must happen before the event is answered, as the event says nothing about which portfolio
      // was chosen.
      facade.selectedPortfolio = portfolios[0];
      return { name: privateTadawulPortfolioPage.steps.tradingAccount };
    },
  };
}

/** An offering without a price cannot be subscribed to yet, so it does not count. */
function iposCard(subscribing: IpoSubscribeFacade, selling: IpoSellFacade): Observable<WealthCard | undefined> {
  // Waits for both loads to complete and fails if either one fails, so a count never covers just
  // one side.
  return forkJoin([subscribing.loadData(), selling.loadData()]).pipe(
    map(([announced, holdings]) => {
      const offerings = announced.filter(({ amountShare }) => amountShare);
      const count = offerings.length + holdings.length;
      // With nothing to subscribe to, the event asks for the selling landing: 0 offerings and 3
      // holdings give a count of 3 with that step, while 2 offerings and 1 holding give 3 with
      // empty data.
      const data = offerings.length > 0 ? {} : { step: privateIpos.landings.sellIpoDashboard };
      if (count === 0) return undefined;
      if (count > 1) return { count, open: () => ({ name: privateIpos.flowName, data }) };
      // The count is exactly 1 here, so one of these two is undefined and the other is the item
      // for the card.
      const [offering, holding] = [offerings.at(0), holdings[0]];
      return {
        ipo: offering ?? holding,
        open() {
          if (offering) subscribing.choose(offering);
          else selling.choose(holding);
          return { name: (offering ? privateIpoSubscribe : privateIpoSell).flowName };
        },
      };
    }),
  );
}

/** The kinds of products, in the order of the tab. Call it in a field of a screen. */
export function wealthSections(): WealthSection[] {
  // Injected up front because inject needs an injection context, which is gone by the time a load
  // is called.
  const benevaFacade = inject(BenevaAccountsFacade);
  const timeDepositFacade = inject(TimeDepositFacade);
  const funds = inject(OrlacInvestmentFacade);
  const portfolios = inject(TadawulPortfolioFacade);
  const selling = inject(IpoSellFacade);
  const subscribing = inject(IpoSubscribeFacade);
  return [
    {
      id: Others.GoToFunds,
      icon: 'chart-pie',
      heading: 'private.dashboard.wealthAccounts.orlacFunds',
      caption: 'private.dashboard.wealthAccounts.totalValuesOfOrlacAccounts',
      load: () =>
        funds
          .loadInvestmentAccountsList()
          .pipe(map((list) => totalsCard(privateOrlacInvestment, currencyTotals(list.map(({ balance }) => balance))))),
    },
    {
      id: Others.GoToTadawul,
      icon: 'chart-line',
      heading: 'private.dashboard.wealthAccounts.tadawulPortfolio',
      caption: 'private.dashboard.wealthAccounts.totalValueOfTadawulPortfolio',
      // The facade goes along with its own list, because opening a single portfolio stores it
      // there.
      load: () => portfolios.getPortfolios().pipe(map((list) => portfoliosCard(list, portfolios))),
    },
    {
      id: Others.GoToIpos,
      icon: 'rocket',
      heading: 'private.dashboard.wealthAccounts.ipos',
      caption: 'private.dashboard.wealthAccounts.iposAvailableToAction',
      load: () => iposCard(subscribing, selling),
    },
    {
      id: Others.GoToBeneva,
      icon: 'charity',
      heading: 'private.dashboard.wealthAccounts.beneva',
      caption: 'private.dashboard.wealthAccounts.totalCapitalValueOfActiveTransactions',
      load: () => benevaFacade.getBenevaAccounts().pipe(map((list) => totalsCard(beneva, capitalTotals(list)))),
    },
    {
      id: Others.GoToTimeDeposit,
      icon: 'vault',
      heading: 'private.dashboard.wealthAccounts.timeDeposit',
      caption: 'private.dashboard.wealthAccounts.totalCapitalValueOfActiveTransactions',
      load: () =>
        timeDepositFacade.getTimeDepositAccounts().pipe(map((list) => totalsCard(timeDeposit, capitalTotals(list)))),
    },
  ];
}
