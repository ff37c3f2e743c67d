/*
 * Keeps the last list of portfolios and the selection, and fetches the holdings of the selected
 * one. The list must be loaded first, since both the selection and the holdings request are
 * resolved against it.
 */
import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { NewPortfolioRest } from '#api/records/investments/funds';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { CustomerFacade } from '#shared/session/customer-facade';

import { PortifoliosPrivateApi, PortifoliosV2PrivateApi } from './api/portifolios-private.api';

class TadawulPortfolioState {
  portfolios: Account[] = [];
  selected?: Account;
}

/** The customer's portfolios at the Tadawul exchange. */
@Injectable({ providedIn: 'root' })
export class TadawulPortfolioFacade extends CustomerFacade<TadawulPortfolioState> {
  private readonly holdingsApi = inject(PortifoliosV2PrivateApi);
  private readonly portfoliosApi = inject(PortifoliosPrivateApi);

  constructor() {
    super(() => new TadawulPortfolioState());
  }

  /** As the last list has it. */
  get selectedPortfolio(): Account | undefined {
    // Matches by account rather than by object, so the selection survives a reload and yields the
    // newer record.
    return this.state.portfolios.find((portfolio) => isSameAccount(portfolio, this.state.selected));
  }
  set selectedPortfolio(portfolio: Account) {
    this.state.selected = portfolio;
  }

  getPortfolios(): Observable<Account[]> {
    // Captured before the request, so the answer goes to the state it was asked for, even if
    // this.state is another object by then.
    const { state } = this;
    return this.portfoliosApi.getPortifoliosPrivate().pipe(tap((portfolios) => (state.portfolios = portfolios)));
  }

  /** The bank knows the selected portfolio by its place in the list, not by its id. */
  getPortfoliosDetails(): Observable<NewPortfolioRest> {
    // Works by identity, because the getter returns an element of this same array. The count
    // starts at 0: the third portfolio is asked for as 2.
    const id = this.state.portfolios.indexOf(this.selectedPortfolio as Account);
    return this.holdingsApi.getPortifoliosV2PrivateById({ params: { id } });
  }
}
