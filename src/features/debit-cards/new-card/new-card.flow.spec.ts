import { Account } from '#api/records/accounts/account';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { amountOf } from '#shared/money/money';

import { privateNewDebitCard } from '../debit-cards.flow-names';
import { NewCardFacade } from './new-card.facade';
import { PrivateNewDebitCardFlow } from './new-card.flow';

const account = (id: number, currency: string, more = {}) =>
  new Account({ id, balance: amountOf(500, currency), status: 'ACTIVE', ...more });
const everyday = account(0, 'SAR');
const salary = account(1, 'SAR', { primary: true });
const dollars = account(2, 'USD');
const all = [everyday, salary, dollars];

describe('the account of a new card', () => {
  it.each([
    ['is the one whose cards are open', everyday, all, 0],
    ['is one in riyals in the place of a dollar account', dollars, all, 1],
    ['is none where no account can pay the fees', dollars, [dollars], undefined],
    ['is the open one, too, while its currency is unknown', new Account({ id: 3 }), all, 3],
  ])('%s', async (_case, selected, accountsFound, id) => {
    const draft: { account?: Account } = {};
    const reset = () => undefined;
    await startTestFlow(privateNewDebitCard, PrivateNewDebitCardFlow, {
      providers: [
        { provide: AccountsFacade, useValue: { whenSelected: async () => selected, accountsFound } },
        { provide: DeliveryAddressFacade, useValue: { reset } },
        { provide: NewCardFacade, useValue: { draft, reset } },
      ],
    });
    expect(draft.account?.id).toBe(id);
  });
});
