/*
 * Gives the pages one shape, Deposit, for two kinds of product, and adds up their capital by
 * currency. Each facade asks its API for the list and copies the records into plain objects with
 * the shared fields filled in; `capitalTotals` works on either list.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import type { TimeDepositDetails } from '#api/records/deposits/time-deposits';
import { currencyTotals } from '#shared/money/currency-totals';

import { BenevaPrivateApi } from './api/beneva-private.api';
import { TimeDepositsPrivateApi } from './api/time-deposits-private.api';

/** What time deposits and Beneva accounts have in common. */
export interface Deposit extends Pick<
  TimeDepositDetails,
  'amountAtMaturity' | 'amountInterest' | 'amountPrincipal' | 'fromDate' | 'toDate'
> {
  /**
   * Optional, so a list that needs unique keys has to make its own.
   */
  readonly id?: string | number;
  readonly contract?: string;
}

/** The customer's time deposits. */
@Injectable({ providedIn: 'root' })
export class TimeDepositFacade {
  private readonly timeDepositsApi = inject(TimeDepositsPrivateApi);

  getTimeDepositAccounts(): Observable<Deposit[]> {
    // The contract number serves as both id and contract. The spread copies own fields only, so
    // methods of the record's class do not come along.
    return this.timeDepositsApi
      .getTimeDepositsPrivate()
      .pipe(map((list) => list.map((one) => ({ ...one, id: one.contractId, contract: one.contractId }))));
  }
}

/** The customer's Beneva accounts. */
@Injectable({ providedIn: 'root' })
export class BenevaAccountsFacade {
  private readonly benevaPrivateApi = inject(BenevaPrivateApi);

  getBenevaAccounts(): Observable<Deposit[]> {
    // Only `contract` is set here; an `id` comes from the record itself, if it has one.
    return this.benevaPrivateApi
      .getBenevaAccountsPrivate()
      .pipe(map((list) => list.map((one) => ({ ...one, contract: one.accountNumber }))));
  }
}

/** The capital in each currency. */
export const capitalTotals = (deposits: readonly Deposit[]): Amount[] =>
  currencyTotals(deposits.map(({ amountPrincipal }) => amountPrincipal));
