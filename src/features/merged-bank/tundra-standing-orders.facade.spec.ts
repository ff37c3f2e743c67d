import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { Account } from '#api/records/accounts/account';
import { StandingOrders } from '#api/records/transfers/standing-orders';
import { provideConnection } from '#core/http/provide-connection';
import { amountOf } from '#shared/money/money';

import { TundraStandingOrdersFacade } from './tundra-standing-orders.facade';

it.each([
  ['SO1', 'SO1', 'active'],
  ['SO1', 'SO2', 'refused'],
  [undefined, undefined, 'refused'],
])('an order %s that the bank refuses while %s runs is %s', async (referenceNumber, running, outcome) => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
  const [bank, facade] = [TestBed.inject(HttpTestingController), TestBed.inject(TundraStandingOrdersFacade)];
  facade.selectedStandingOrder = new StandingOrders({ referenceNumber });
  facade.draft.payer.offer([new Account({ id: 0, number: '1', status: 'ACTIVE', balance: amountOf(500) })]);

  const outcomes: string[] = [];
  facade.postStandingordersSchedule().subscribe({
    next: () => outcomes.push('active'),
    error: ({ status }) => outcomes.push(status === 400 ? 'refused' : 'unsettled'),
  });
  await vi.waitFor(() =>
    bank.expectOne(({ method }) => method === 'POST').flush({}, { status: 400, statusText: 'No' }),
  );
  await vi.waitFor(() => {
    const looks = bank.match(({ method }) => method === 'GET');
    for (const look of looks) look.flush({ active: [{ referenceNumber: running }] });
    expect(outcomes).toEqual([outcome]);
  });
});
