/*
 * Checks which account number a submitted settlement carries: the one from the bank's figures if
 * there is one, otherwise that of the lease. The transaction call is replaced by a spy, so the
 * test looks at the body it receives.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { LeaseEarlySettlement } from '#api/records/leases/settlement';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { EarlySettlementPrivateApi } from '../api/early-settlement-private.api';
import { AutoLeaseFacade } from '../leases.facade';
import { EarlySettlementFacade } from './early-settlement.facade';

it.each([
  [{ accountNumber: '7700' }, '7700'],
  [{}, '7701'],
])('a settlement with the figures %j names the lease %s', (figures, number) => {
  // An empty object rather than nothing, since the facade destructures the result.
  const run = vi.fn(() => of({}));
  const noRequests = [AccountsFacade, AutoLeaseFacade, EarlySettlementPrivateApi];
  TestBed.configureTestingModule({
    providers: [
      noRequests.map((provide) => ({ provide, useValue: {} })),
      { provide: TransactionalUtil, useValue: { run } },
    ],
  });
  const facade = TestBed.inject(EarlySettlementFacade);
  // Has to come before the figures are set, because starting a settlement resets the draft.
  facade.startSettlement(new Account({ id: 1, number: '7701' }));
  facade.draft.preLoadResponse = new LeaseEarlySettlement(figures);
  facade.doEarlySettlementSubmit().subscribe();
  expect(run).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ body: expect.objectContaining({ accountNumber: number }) }),
  );
});
