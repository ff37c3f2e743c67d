/*
 * Tells whether a customer is subscribed to P2P transfers, and subscribes or unsubscribes them.
 * The subscription is one remembered object per customer, and it is active exactly when it holds
 * an account. Both check and commit ask accountAfter what the request would lead to.
 */
import { Router } from 'express';

import { accountJson, ibanOf } from '#stand-in/areas/accounts/accounts';
import { refuse } from '#stand-in/bank/errors';
import { activeAccount } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { accountsOf, type BankAccount } from '#stand-in/data/accounts';
import { nameOf, type Person } from '#stand-in/data/people';

/**
 * The account sits inside an object so that commit can replace it while the remembered object
 * stays the same.
 */
const subscriptionOf = rememberedFor((owner: Person): { account?: BankAccount } => ({
  account: owner.sample === 'amal_01' ? accountsOf(owner)[0] : undefined,
}));

/**
 * Any operation other than SUBSCRIBE gives undefined, which means unsubscribed.
 */
const accountAfter = (owner: Person, { details, operation }: Record<string, unknown>) =>
  operation === 'SUBSCRIBE' ? activeAccount(owner, Object(details).accountIndex) : undefined;

export const p2pRoutes = Router().get('/private/v1/transfers/p2p/checkP2PStatus', (request, response) => {
  const owner = customer(request);
  const { account } = subscriptionOf(owner);
  response.json({
    active: !!account,
    account: account && accountJson(request, account),
    accountIndex: account?.id,
    iban: account && ibanOf(account.number),
    fullname: nameOf(owner),
    phone: owner.mobile,
  });
});

twoPhase(p2pRoutes, '/private/v1/transfers/p2p', {
  check(owner, record) {
    // Compares only whether there is an account before and after. A subscribed customer who asks
    // for a different account is therefore refused and has to unsubscribe first.
    if (!!accountAfter(owner, record) === !!subscriptionOf(owner).account) {
      refuse('UNCHANGED', ['This has already been done.', 'تم تنفيذ هذا الطلب من قبل.']);
    }
  },
  ready: (owner) => owner.skipMfa,
  commit: (owner, record) => void (subscriptionOf(owner).account = accountAfter(owner, record)),
});
