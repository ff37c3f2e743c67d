/*
 * Checks which purposes a charity offers and which purpose code a donation sends, for four
 * combinations of a preset purpose and a list. Each case donates twice, once without and once with
 * a schedule. TransactionalUtil is replaced by a stub, so the request bodies can be read from its
 * calls.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { DonationBeneficiary } from '#api/records/transfers/donations';
import { provideConnection } from '#core/http/provide-connection';
import { TransactionalUtil } from '#core/records/transactional-util';
import { QuiDateStruct, QuiGregorianDate } from '#kit/dates/values/date';
import { provideTestTexts } from '#kit/testing/test-texts';
import { amountOf } from '#shared/money/money';

import { TransferDraft } from '../transfer-draft';
import { CharityFacade, purposesOf } from './charity.facade';

const zakat = { code: 101, description: 'Zakat' };
const orphans = { code: 102, description: 'Sponsor an orphan' };
const day = new QuiGregorianDate(null, new QuiDateStruct(2027, 2, 5));

// Each row holds the case's wording, the charity, the expected descriptions in order, and the
// expected code. Without a preset nothing is chosen, and the body must carry null.
it.each([
  ['among the purposes', { purpose: zakat, purposes: [orphans, zakat] }, ['Sponsor an orphan', 'Zakat'], '101'],
  ['beside the purposes', { purpose: zakat, purposes: [orphans] }, ['Zakat', 'Sponsor an orphan'], '101'],
  ['without any other', { purpose: zakat }, ['Zakat'], '101'],
  ['by none of them', { purposes: [orphans] }, ['Sponsor an orphan'], null],
])('the purpose that the bank presets %s is offered, and goes out as text', (_case, charity, offered, code) => {
  // Emits one empty answer, which is enough for `donate()` to complete.
  const run = vi.fn(() => of({}));
  TestBed.configureTestingModule({
    providers: [provideConnection(), provideTestTexts(), { provide: TransactionalUtil, useValue: { run } }],
  });
  const facade = TestBed.inject(CharityFacade);
  const transfer = new TransferDraft();
  transfer.paymentAmount.set(amountOf(150));
  const beneficiary = new DonationBeneficiary(charity);
  expect(purposesOf(beneficiary).map(({ description }) => description)).toEqual(offered);

  facade.startDonation(beneficiary, transfer);
  facade.donate().subscribe();
  // With a schedule the second donation becomes a standing order, which carries the code as
  // `purposeReason` instead of `purpose`.
  facade.draft.schedule.set({ transferDate: day, lastTransferDate: day, frequency: 'M' });
  facade.donate().subscribe();
  // The stub is declared without parameters, so its calls are typed as empty; the cast makes the
  // argument readable.
  const bodies = (run.mock.calls as unknown as { body: { json(): object } }[][]).map(([call]) => call?.body.json());
  expect(bodies).toMatchObject([{ purpose: code }, { purposeReason: code }]);
});
