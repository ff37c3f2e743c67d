/*
 * Checks that starting the order flow puts the selected account into the draft, even when its
 * currency isn't the usual one. The facades are replaced by small objects that offer just what the
 * start touches.
 */
import { Account } from '#api/records/accounts/account';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { amountOf } from '#shared/money/money';

import { privateNewDebitCard } from '../debit-cards.flow-names';
import { NewCardFacade } from './new-card.facade';
import { PrivateNewDebitCardFlow } from './new-card.flow';

it('orders a card for the account whose cards are open, also for one in dollars', async () => {
  const dollars = new Account({ id: 2, balance: amountOf(500, 'USD'), status: 'ACTIVE' });
  // Left without an account on purpose: the flow asks for the selected one only when the draft has
  // none.
  const draft: { account?: Account } = {};
  const reset = () => undefined;
  await startTestFlow(privateNewDebitCard, PrivateNewDebitCardFlow, {
    providers: [
      { provide: AccountsFacade, useValue: { whenSelected: async () => dollars } },
      { provide: DeliveryAddressFacade, useValue: { reset } },
      { provide: NewCardFacade, useValue: { draft, reset } },
    ],
  });
  // Compares by identity, so the draft must hold the very account that was selected, not a copy or
  // another one.
  expect(draft.account).toBe(dollars);
});
