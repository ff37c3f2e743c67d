/*
 * Checks which cause RefusalCauses finds for a refused transfer, if any. Each row sets an amount
 * and may replace what the bank accepts or what is left of the limit. The real draft is used, with
 * stubs for the three facades, so no request is made.
 */
import { TestBed } from '@angular/core/testing';
import { type Observable, of, throwError } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { amountOf } from '#shared/money/money';

import { BeneficiariesFacade } from '../beneficiaries/beneficiaries.facade';
import { TransferDraft } from '../transfer-draft';
import { TransferQuotesFacade } from '../transfer-quotes.facade';
import { TransfersFacade } from '../transfers.facade';
import { RefusalCauses } from './refusal-cause';

const silence$ = throwError(() => new Error());

/** What a bank that takes instant payments says of each amount. */
const upToTwentyThousand = ({ currency, value = 0 }: Amount) => of(currency === 'SAR' && value <= 20_000);

// In the row of 15,000 only the limit can be to blame: the sum is below both the 20,000 that go at
// once and the balance of 50,000, but above the 10,000 that are left.
it.each<[string, Amount, { takes?: (sum: Amount) => Observable<boolean>; left?: Observable<object> }, string?]>([
  ['more than goes at once', amountOf(25_000), {}, 'amount'],
  ['another currency', amountOf(100, 'USD'), { takes: () => of(false) }, 'currency'],
  ['more than is left for today', amountOf(15_000), { left: of({ availableLimit: amountOf(10_000) }) }, 'amount'],
  ['more than the account has', amountOf(100_000), {}, 'amount'],
  ['a large sum that is allowed', amountOf(9_000), {}],
  ['a large sum to a bank that takes no instant payments', amountOf(5_000), { takes: () => of(false) }],
  ['a small sum, whatever the bank takes at once', amountOf(50), { takes: () => of(false) }],
  ['a sum about which the bank is silent', amountOf(9_000), { takes: () => silence$, left: silence$ }],
])('blames a refusal of %s on the right thing, or on nothing', (_case, amount, found, cause) => {
  const { takes = upToTwentyThousand, left = of({}) } = found;
  const draft = new TransferDraft();
  draft.paymentAmount.set(amount);
  draft.payer.offer([new Account({ id: 1, number: '1', balance: amountOf(50_000) })]);
  // Asked with the draft alone, the stub answers for the amount of the row; asked with another
  // sum, it answers for that one.
  const checkIpsAvailability = (_draft: TransferDraft, sum = amount) => takes(sum);
  TestBed.configureTestingModule({
    providers: [
      { provide: TransfersFacade, useValue: { draft, fees: () => undefined } },
      { provide: BeneficiariesFacade, useValue: { loadLimit: () => left } },
      { provide: TransferQuotesFacade, useValue: { checkIpsAvailability } },
    ],
  });
  const causes = vi.fn();
  TestBed.inject(RefusalCauses).find().subscribe(causes);
  // Demands exactly one emission, also where no cause is found: [[undefined]] is not the same as
  // no call. PayWithIpsComponent builds its message from that value and would show none if find()
  // stayed silent.
  expect(causes.mock.calls).toEqual([[cause]]);
});
