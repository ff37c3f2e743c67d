import type { Provider } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NEVER, of } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { PurposesResponse } from '#api/records/transfers/purposes';
import { Transfer } from '#api/records/transfers/transfer';
import { provideConnection } from '#core/http/provide-connection';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { QuiDateStruct, QuiGregorianDate } from '#kit/dates/values/date';
import { provideTestTexts } from '#kit/testing/test-texts';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { amountOf } from '#shared/money/money';
import { Wording } from '#shared/wording/wording';

import { getScheduleTransferBody, getTransferBody, standingOrderFamily } from './transfer-bodies';
import { TransferDraft } from './transfer-draft';
import { feesOf, isDayEnded, totalOf } from './transfer-fees';
import { TransferQuotesFacade } from './transfer-quotes.facade';
import { confirmationRows, receiptRows } from './transfer-rows';
import { TransfersFacade } from './transfers.facade';

/**
 * Months count from zero: day(2, 5) goes out as 2025-3-5.
 */
const day = (month: number, date: number) => new QuiGregorianDate(null, new QuiDateStruct(2025, month, date));
const schedule = { transferDate: day(2, 5), lastTransferDate: day(11, 15), frequency: 'M' };

/**
 * The id is 21 for every type, so that a test can choose another beneficiary with the same id.
 */
function draftTo(type: string, value = 100, currency = 'SAR'): TransferDraft {
  const draft = new TransferDraft();
  draft.paymentAmount.set(amountOf(value, currency));
  draft.choose(new Beneficiary({ id: 21, type }));
  return draft;
}

describe('a transfer', () => {
  // The limit includes 50,000 itself. The row in yen, worth far less in riyals, shows that the
  // number is compared without conversion.
  it.each([
    [49_999.99, 'SAR', undefined],
    [50_000, 'SAR', 'MFA'],
    [50_000, 'JPY', 'MFA'],
  ])('of %d %s asks for the state %s', (value, currency, state) => {
    expect(getTransferBody(draftTo('BANK', value, currency), {}).state).toBe(state);
  });

  // The type may change in the body only. Were the draft's own beneficiary turned into IPS, the
  // next loadTransferFees would skip the availability check.
  it('that is instant leaves the chosen beneficiary a local one', () => {
    const draft = draftTo('LOCAL');
    expect(getTransferBody(draft, { isInstant: true })).toMatchObject({
      type: 'MT_IPS',
      beneficiary: { id: 21, type: 'IPS' },
    });
    expect(draft.selectedBeneficiary()?.type).toBe('LOCAL');
  });

  // Seconds don't count: 15:29:59 is minute 929 of the day, one short of the 930 at which the day
  // ends. Times without a zone are read as local ones, as getHours does.
  it.each([
    ['15:29:59', false],
    ['15:30:00', true],
    ['16:00:00', true],
  ])('at %s is past the cut-off: %s', (time, isEnded) => {
    expect(isDayEnded(new Date(`2025-03-05T${time}`))).toBe(isEnded);
  });
});

describe('a review that is left', () => {
  it('waits for the withdrawal, but not for a line that is dead', () => {
    // The clock must be replaced before cancelTransfer is subscribed to, since its timeout starts
    // then.
    vi.useFakeTimers();
    const record = new Transfer({ id: '7', state: 'MFA' });
    const transactions = {
      // Without the record in the store, cancelTransfer would find nothing to withdraw and call
      // goBack at once.
      create: ({ store }: { store: FacadeStore<Transfer> }) => (store.set(record), of(record)),
      withdraw: () => NEVER,
    };
    TestBed.configureTestingModule({
      providers: [provideConnection(), provideTestTexts(), { provide: TransactionalUtil, useValue: transactions }],
    });
    const facade = TestBed.inject(TransfersFacade);
    facade.draft.choose(new Beneficiary({ type: 'BANK' }));
    facade.initTransfer().subscribe();
    const goBack = vi.fn();
    facade.cancelTransfer().subscribe(goBack);
    expect(goBack).not.toHaveBeenCalled();
    // The withdrawal never answers, so only the timeout of 3000 ms can end the wait; it emits
    // false, and goBack runs once.
    vi.advanceTimersByTime(5000);
    expect(goBack).toHaveBeenCalledOnce();
    vi.useRealTimers();
  });
});

describe('an answer that leaves something out', () => {
  // The given providers come last, so that they win for a token that is provided twice. Call this
  // once in a test, as the module can't be configured again after the inject.
  const provide = (...more: Provider[]) => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideTestTexts(), ...more] });
    return TestBed.inject(TransfersFacade);
  };

  it('takes no fee and no total from the receipt', () => {
    const created = new Transfer({ id: '7', state: 'READY', feeAmount: amountOf(5.75), totalAmount: amountOf(55.75) });
    // This answer replaces the created record in the store. As isSuccessMfa is true, the facade
    // then lays its fields over the created ones: the state becomes SUCCESS, while 5.75 and 55.75
    // remain.
    const answer = new Transfer({ id: '7', state: 'SUCCESS' });
    const transactions = {
      create: ({ store }: { store: FacadeStore<Transfer> }) => (store.set(created), of(created)),
      confirm: ({ store }: { store: FacadeStore<Transfer> }) => (
        store.set(answer),
        of({ isSuccessMfa: true, record: answer })
      ),
    };
    const facade = provide({ provide: TransactionalUtil, useValue: transactions });
    facade.draft.choose(new Beneficiary({ type: 'BANK' }));
    facade.initTransfer().subscribe();
    facade.confirmTransfer().subscribe();
    expect(facade.record).toMatchObject({
      state: 'SUCCESS',
      feeAmount: { value: 5.75 },
      totalAmount: { value: 55.75 },
    });
  });

  it('gives an account the currency of its balance', () => {
    // The account has a balance in USD but no currency of its own, so withCurrency has to fill it
    // in. Nobody chooses an account here; the payer is expected to take the one that was loaded.
    const accounts = [new Account({ id: 3, number: '3', balance: amountOf(100, 'USD') })];
    const getAccounts = () => of(accounts);
    const facade = provide({ provide: AccountsFacade, useValue: { getAccounts } });
    facade.loadAccounts().subscribe();
    expect(facade.draft.payer.account()?.currency?.currency).toBe('USD');
  });

  it('is asked for again where it holds no purposes', () => {
    // Each request takes one answer away. The empty list isn't kept, so the second call asks
    // again; the third has no answer left to take, and its 1 can only come from the kept list.
    const answers = [[], [new PurposesResponse()]];
    const facade = provide({ provide: TransferQuotesFacade, useValue: { loadPurposes: () => of(answers.shift()) } });
    const found: number[] = [];
    for (let time = 0; time < 3; time++) facade.loadPurposes().subscribe(({ length }) => found.push(length));
    expect(found).toEqual([0, 1, 1]);
  });
});

it('keeps what was entered for a beneficiary, and gives none of it to another', () => {
  const draft = draftTo('LOCAL');
  const beneficiary = new Beneficiary({ id: 21, type: 'LOCAL', iban: 'SA03 1' });
  draft.choose(beneficiary);
  // Read anew each time, because choosing somebody changes what the draft gives for both.
  const entered = () => [draft.choices.additionalNotes, draft.schedule()];
  draft.choices.additionalNotes = 'Rent';
  draft.schedule.set(schedule);
  // Choosing nobody hides the entries without losing them: the same beneficiary brings them back
  // below.
  draft.choose(undefined);
  expect(entered()).toEqual([undefined, undefined]);
  draft.choose(beneficiary);
  expect(entered()).toEqual(['Rent', schedule]);
  draft.chooseOwnAccount(new Account({ id: 1, number: '1' }));
  expect(entered()).toEqual([undefined, undefined]);
  // Both share the id 21 with the first beneficiary. One differs in its type and the other in the
  // end of its IBAN, so the id alone can't decide whose entries they are.
  for (const other of [
    { id: 21, type: 'BANK' },
    { id: 21, type: 'LOCAL', iban: 'SA03 2' },
  ]) {
    draft.choose(beneficiary);
    draft.choices.additionalNotes = 'Rent';
    draft.choose(new Beneficiary(other));
    expect(entered()).toEqual([undefined, undefined]);
  }
});

it('names an own account without a nickname by its number', () => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideTestTexts()] });
  const facade = TestBed.inject(TransfersFacade);
  facade.draft.chooseOwnAccount(new Account({ id: 1, number: '1234' }));
  // Handed over explicitly, because the default of receiptRows calls inject, which fails outside
  // an injection context.
  const wording = TestBed.inject(Wording);
  // The two lists have different ids for this row. A row that is missing fails the test too, as
  // find then gives undefined.
  for (const [rows, id] of [
    [confirmationRows(facade, wording), 'toBeneficiaryName'],
    [receiptRows(facade, wording), 'to'],
  ] as const)
    expect(rows.find((row) => row.id === id)).toMatchObject({ value: '1234' });
});

describe('a standing order', () => {
  // The third column serves twice: as the expected narration, trimmed of its blanks, and, by being
  // there or not, as the expected takesNotes.
  it.each([
    ['BANK', 'bank', undefined],
    ['FLEET', 'bank', undefined],
    ['LOCAL', 'local', 'Rent'],
    ['INTERNATIONAL', 'intl', 'Rent'],
  ])('to %s goes to the family %s, with the notes only where it can carry them', (type, family, narration) => {
    const draft = draftTo(type);
    draft.choices.additionalNotes = ' Rent ';
    draft.schedule.set(schedule);
    // Taken as JSON to see the dates as they are sent. A narration of null counts as left out.
    const body = getScheduleTransferBody(draft, schedule, {}).json();
    expect([standingOrderFamily(draft), body['narration'] ?? undefined, draft.takesNotes]).toEqual([
      family,
      narration,
      !!narration,
    ]);
    expect(body).toMatchObject({ startDate: '2025-3-5', endDate: '2025-12-15', beneficiary: { id: 21 } });
  });

  // The own account is chosen after the beneficiary and has to take its place as the target.
  it('between own accounts names the target account', () => {
    const draft = draftTo('BANK');
    draft.chooseOwnAccount(new Account({ id: 1 }));
    expect(getScheduleTransferBody(draft, schedule, {})).toMatchObject({
      accountTo: { id: 1 },
      type: 'STANDING_CREATE_BETWEEN',
    });
  });

  it('costs an exact sum, and nothing for a platinum customer', () => {
    // Plain floating-point addition of 1.1 and 2.2 gives 3.3000000000000004, which toBe would
    // refuse. With no feeAmount, feesOf has to add the two itself; for platinum the same sum comes
    // back as a discount of -3.3.
    const quote = { standingOrder: { feeWithoutVAT: amountOf(1.1), vatAmount: amountOf(2.2) } };
    expect(feesOf(quote, false)?.fee?.value).toBe(3.3);
    expect(feesOf(quote, true)).toMatchObject({ fee: { value: 0 }, platinumDiscount: { value: -3.3 } });
  });

  it('has no total over two currencies', () => {
    // Without a currency both amounts get the same one, so 10 and 1.5 add up to 11.50; dollars
    // against that default give undefined.
    expect([totalOf(amountOf(10), amountOf(1.5))?.display, totalOf(amountOf(10, 'USD'), amountOf(1.5))]).toEqual([
      '11.50',
      undefined,
    ]);
  });
});
