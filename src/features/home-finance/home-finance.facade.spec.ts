/*
 * Checks which settlement figures the facade accepts as a quote that can be paid. Each row
 * overrides part of a complete set of figures, a stubbed API returns the outcome, and the row's
 * flag says whether the quote should come through.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';

import { AfterSalesDetails } from '#api/records/personal-finance/early-settlement';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { amountOf } from '#shared/money/money';

import { AftersalesPrivateApi } from './api/aftersales-private.api';
import { DownloadContractListPrivateApi } from './api/download-contract-list-private.api';
import { LoanPrivateApi } from './api/loan-private.api';
import { ResidentialFinanceFacade } from './home-finance.facade';

it.each([
  [{}, true],
  [{ markupAmount: null }, true],
  [{ earlySettlementAmount: null }, false],
  [{ totalAmount: null }, false],
  [{ totalAmount: { value: 900 } }, false],
  [{ totalAmount: { display: '900.00' } }, true],
])('a quote for an early settlement with %j can be paid: %s', async (changes, isQuote) => {
  const figures = { earlySettlementAmount: amountOf(900), markupAmount: amountOf(0), totalAmount: amountOf(900) };
  // The row's changes are spread last, so a null replaces the default amount instead of being
  // filled by it.
  const getApplyEarlySettlementDetailsRfAccountByRfAccountIndex = () =>
    of(new AfterSalesDetails({ ...figures, ...changes }));
  // Empty objects are enough for the last three, since getEarlySettlementDetails calls nothing on
  // them.
  const providers = [
    { provide: AccountsFacade, useValue: { getAccounts: () => of([]) } },
    { provide: AftersalesPrivateApi, useValue: { getApplyEarlySettlementDetailsRfAccountByRfAccountIndex } },
    [DownloadContractListPrivateApi, LoanPrivateApi, TransactionalUtil].map((provide) => ({ provide, useValue: {} })),
  ];
  const facade = TestBed.configureTestingModule({ providers }).inject(ResidentialFinanceFacade);
  // A refused quote is an error of the observable; the catch makes it undefined, so one flag can
  // be compared with both the emitted and the stored quote.
  const quote = await firstValueFrom(facade.getEarlySettlementDetails()).catch(() => undefined);
  expect([!!quote, !!facade.earlySettlementDetails]).toEqual([isQuote, isQuote]);
});
