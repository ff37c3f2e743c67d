/*
 * Checks the facade against a faked HTTP backend, with the test playing the bank. A refused
 * activation is settled by what the bank's lists say, a short answer is filled up from what was
 * sent, and a fee answer either becomes the draft's fee or ends in an error. Every case sets up
 * its own TestBed and flushes its own answers.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { Account } from '#api/records/accounts/account';
import { StandingOrders } from '#api/records/transfers/standing-orders';
import { provideConnection } from '#core/http/provide-connection';
import { amountOf } from '#shared/money/money';

import { TundraStandingOrdersFacade } from './tundra-standing-orders.facade';

/**
 * It has neither a reference number nor a fromAccount, so a search can match it by amount and
 * payee alone, and looks for it on the accounts offered to the payer.
 */
const old = { id: 1, amount: amountOf(200), toAccount: new Account({ number: '77' }) };
/**
 * Same id and payee as `old`. The amount alone, 900 against 200, tells the two apart.
 */
const another = { ...old, amount: amountOf(900) };

// An old order may have no reference number.
it.each([
  [{ referenceNumber: 'SO1' }, { active: [{ referenceNumber: 'SO1' }] }, 'active'],
  [{ referenceNumber: 'SO1' }, { active: [{ referenceNumber: 'SO2' }] }, 'refused'],
  [old, { active: [{ ...old, referenceNumber: 'SO1' }] }, 'active'],
  [old, { active: [another], tundraInactive: [old] }, 'refused'],
  [old, { active: [another] }, 'unsettled'],
])('the order %j that the bank refuses while it lists %j is %s', async (order, listed, outcome) => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
  const [bank, facade] = [TestBed.inject(HttpTestingController), TestBed.inject(TundraStandingOrdersFacade)];
  facade.selectedStandingOrder = new StandingOrders(order);
  // The id 0 is a real index here and has to survive the facade's checks, which drop undefined but
  // not 0.
  facade.draft.payer.offer([new Account({ id: 0, number: '1', status: 'ACTIVE', balance: amountOf(500) })]);

  const outcomes: string[] = [];
  facade.postStandingordersSchedule().subscribe({
    next: () => outcomes.push('active'),
    // An error without a status, such as the plain Error thrown by the search, counts as
    // unsettled.
    error: ({ status }) => outcomes.push(status === 400 ? 'refused' : 'unsettled'),
  });
  await vi.waitFor(() =>
    bank.expectOne(({ method }) => method === 'POST').flush({}, { status: 400, statusText: 'No' }),
  );
  // `match` takes the requests it returns out of the queue and gives an empty list when there are
  // none, so every retry answers just the new ones.
  await vi.waitFor(() => {
    const looks = bank.match(({ method }) => method === 'GET');
    for (const look of looks) look.flush(listed);
    expect(outcomes).toEqual([outcome]);
  });
});

it('keeps what was sent where the answer to it is short', async () => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
  const [bank, facade] = [TestBed.inject(HttpTestingController), TestBed.inject(TundraStandingOrdersFacade)];
  facade.selectedStandingOrder = new StandingOrders(old);
  facade.postStandingordersSchedule().subscribe();
  const answer = { amount: amountOf(250), status: 'ACTIVE' };
  await vi.waitFor(() => bank.expectOne(({ method }) => method === 'POST').flush(answer));
  // Until the answer is stored, `activated` still shows the 200 that was sent, so the check fails
  // and is tried again.
  await vi.waitFor(() => {
    const { amount, toAccount } = facade.activated;
    expect([amount?.value, toAccount?.number]).toEqual([250, '77']);
  });
});

it.each([
  ['10 and VAT', { feeWithoutVAT: amountOf(10), vatAmount: amountOf(1.5) }, true],
  ['nothing', { feeWithoutVAT: amountOf(0), vatAmount: amountOf(0) }, true],
  ['an unknown fee', { vatAmount: amountOf(1.5) }, false],
  ['nothing, without a word of VAT', { feeWithoutVAT: amountOf(0) }, true],
])('whether an order for %s can be activated', (_fee, answer, isKnown) => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
  const [bank, facade] = [TestBed.inject(HttpTestingController), TestBed.inject(TundraStandingOrdersFacade)];
  facade.draft.payer.offer([new Account({ id: 0, number: '1', status: 'ACTIVE', balance: amountOf(500) })]);
  // Without a frequency the facade would complete without asking, and `expectOne` would find no
  // request.
  facade.draft.schedule.set({ frequency: 'M' });
  const outcomes: boolean[] = [];
  facade.loadTundraStandingOrderFee().subscribe({ next: () => outcomes.push(true), error: () => outcomes.push(false) });
  bank.expectOne(({ url }) => url.includes('/fee')).flush(answer);
  expect([outcomes, !!facade.draft.fee]).toEqual([[isKnown], isKnown]);
});
