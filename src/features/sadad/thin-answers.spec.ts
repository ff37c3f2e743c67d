/*
 * Tests how the payment facades deal with answers that hold less than the app needs. `answerWith`
 * replaces the APIs and the transaction service with fakes and returns the array in which sent
 * bodies gather; it must run before the first `TestBed.inject`, as the module can't be configured
 * afterwards. The cases check that entered data survives, that a missing price or amount is an
 * error, and that an invoice is due in full until a part is chosen.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, type Observable, of } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { SadadEsalInvoiceDetail, SadadEsalInvoicesSearchRequest } from '#api/records/esal/invoices';
import { BillerBasic } from '#api/records/sadad/billers';
import { BillDetail, MultiBillPayment } from '#api/records/sadad/bills';
import type { Creation } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { EsalFacade } from '#features/esal/esal.facade';
import { provideTestTexts } from '#kit/testing/test-texts';
import { amountOf } from '#shared/money/money';
import { PaymentMethods } from '#shared/payments/payment-methods';

import { BillsPrivateApi } from './api/bills-private.api';
import { SadadPrivateApi } from './api/sadad-private.api';
import { BillPaymentFacade } from './bills/bill-payment.facade';
import { SadadOneTimePaymentFacade } from './one-time/one-time.facade';
import { SadadRechargeFacade } from './recharge/recharge.facade';

/** The bank's answers, each with no more than this, and the bodies that the app has sent. */
function answerWith({ api = {}, created }: { api?: object; created?: MultiBillPayment }) {
  const sent: Record<string, unknown>[] = [];
  // Stands for both `create` and `run`, so the bodies of both land in `sent` in the order of the
  // calls.
  const take = ({ body, store }: Creation<MultiBillPayment>) => {
    sent.push(body.json());
    // Fills the caller's store before the answer is emitted, so a subscriber already finds the new
    // record there.
    if (created) store?.set(created);
    return of(created);
  };
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(),
      { provide: BillsPrivateApi, useValue: api },
      { provide: SadadPrivateApi, useValue: api },
      { provide: PaymentMethods, useValue: { methodIfEnough: () => of({}) } },
      { provide: TransactionalUtil, useValue: { create: take, run: take } },
    ],
  });
  return sent;
}

describe('what the customer has entered or chosen stays, though the answer lacks it:', () => {
  it('the biller and the subscriber of a bill', () => {
    const sent = answerWith({
      api: { getPaymentsInquiryBill: () => of(new BillDetail({ amountBill: amountOf(340) })) },
    });
    const facade = TestBed.inject(SadadOneTimePaymentFacade);
    Object.assign(facade.draft, {
      biller: new BillerBasic({ id: '010', description: '010: North Power' }),
      subscriberNo: '42',
    });
    // `of` answers synchronously, so the bill is in place before the next line confirms it,
    // without any waiting.
    facade.getBillDetails().subscribe();
    facade.confirmOneTimePayment().subscribe();
    // `toMatchObject` also compares the length of arrays, so this proves that exactly one body was
    // sent.
    expect(sent).toMatchObject([{ bill: { biller: '010', subscription: '42' }, amount: { value: 340 } }]);
  });

  // The answers lack, in turn, the whole list, the amounts, and the biller with its subscription.
  // The second row has no `id` and the third has no `biller`, so the facade must be able to match
  // a returned bill to the chosen one by either.
  it.each([
    ['all', undefined],
    ['the amounts', [new BillDetail({ biller: '010', subscription: '42', billRefInfo: 'new' })]],
    ['the biller', [new BillDetail({ id: 1, billRefInfo: 'new' })]],
  ])('%s of several bills', (_what, bills) => {
    const sent = answerWith({ created: new MultiBillPayment({ id: '7', bills }) });
    const facade = TestBed.inject(BillPaymentFacade);
    const bill = new BillDetail({ id: 1, biller: '010', subscription: '42', amountBill: amountOf(100) });
    // The bill is for 100 but the customer pays 40. The two amounts differ so that the test
    // notices if the full amount slips into the confirmation.
    facade.selectBills([new BillDetail({ ...bill, amount: amountOf(40) })]);
    facade.initiateMultiPayment().subscribe();
    facade.confirmMultiPayment().subscribe();
    // `billRefInfo` checks the other direction: what the answer does contain must be taken over,
    // and without any bills in the answer it stays null.
    const line = { biller: '010', subscription: '42', amount: { value: 40 }, billRefInfo: bills ? 'new' : null };
    // `sent[0]` is the creation and `sent[1]` the confirmation, which carries the id `7` from the
    // answer.
    expect(sent[1]).toMatchObject({ id: '7', amount: { value: 40 }, bills: [line] });
  });
});

// The calls are wrapped in functions because this table is built before any test runs, when
// `answerWith` has not yet set up the module.
it.each<[string, () => Observable<unknown>]>([
  ['a bill without its amount', () => TestBed.inject(SadadOneTimePaymentFacade).getBillDetails()],
  ['a top-up without its total', () => TestBed.inject(SadadRechargeFacade).postSadadRecharge([new BillDetail()])],
  [
    'an operator without amounts',
    () => {
      const facade = TestBed.inject(SadadRechargeFacade);
      // `getFixedAmounts` takes no arguments, so the operator has to be set here first.
      facade.startRecharge('SAWA', [new BillDetail()]);
      return facade.getFixedAmounts();
    },
  ],
])('%s counts as a failure', async (_what, ask) => {
  const api = { getPaymentsInquiryBill: () => of(new BillDetail()), getMobilityAmounts: () => of([new Amount()]) };
  answerWith({ api, created: new MultiBillPayment({ id: '7' }) });
  // `firstValueFrom` turns an error of the stream into a rejection. The pattern lists three
  // alternatives because one assertion serves all the rows.
  await expect(firstValueFrom(ask())).rejects.toThrow(/named no price|nothing to choose|noAmount/);
});

it('all of an invoice is due until the customer chooses a part, whatever the list names', () => {
  // The amount to pay is 0 beside a due amount of 250, so a total of 250 shows that the due amount
  // was used.
  const getEsalInvoice = () =>
    of(new SadadEsalInvoiceDetail({ partialPayment: true, dueAmount: amountOf(250), paymentAmount: amountOf(0) }));
  answerWith({ api: { getEsalInvoice } });
  const facade = TestBed.inject(EsalFacade);
  const search = new SadadEsalInvoicesSearchRequest({ invoiceNumber: '1' });
  facade.searchInvoices(search).subscribe((invoices) => facade.selectInvoices(invoices, search));
  expect(facade.totalInvoiceAmount().value).toBe(250);
  facade.setAmount(facade.selectedEsalInvoices()[0], amountOf(80));
  expect(facade.totalInvoiceAmount().value).toBe(80);
});
