/*
 * Sends events to the two opening flows and checks the page and the stack of flows that result.
 * The facades are replaced, so no account is opened and only the way through the steps is tested.
 */
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { LoginFacade } from '#shared/session/login.facade';

import { NewAccountFacade } from './new-account.facade';
import { PrivateNewAccountFlow, PrivateNewGoldAccountFlow } from './new-account.flow';
import { privateNewAccount, privateNewGoldAccount } from './new-account.flow-names';
import { NewGoldAccountFacade } from './new-gold-account.facade';

/**
 * Reset is all that the opening flows call on their facade, so a stub with that one method is
 * enough.
 */
const providers = [LoginFacade, NewAccountFacade, NewGoldAccountFacade].map((provide) => ({
  provide,
  useValue: { reset: () => undefined },
}));

describe('opening an account', () => {
  // Each row gives the events in order and the page they end on. After purpose, success and back,
  // for example, the page is the summary, since Back leads forward once the account is open.
  it.each([
    ['leaves at the choice', ['back'], 'main/first'],
    ['gives way to the gold account', ['newGoldAccount'], 'newGoldAccount/first'],
    ['comes back to the choice', ['purpose', 'back'], 'newAccount/select'],
    ['never goes back behind an open account', ['purpose', 'success', 'back'], 'newAccount/summary'],
    ['ends at the dashboard', ['purpose', 'success', 'next', 'confirm'], 'main/first'],
  ])('%s', async (_case, events, page) => {
    const options = { neighbours: ['newGoldAccount'], providers };
    const flow = await startTestFlow(privateNewAccount, PrivateNewAccountFlow, options);
    // Waits for each event, because the next one is meant for the page that this one leads to.
    for (const name of events) await flow.send({ name });
    expect(flow.page).toBe(page);
    // Leaves out the first entry of the stack. For newGoldAccount/first the rest must be
    // newGoldAccount alone, which proves that it replaced newAccount and does not lie on top of
    // it.
    expect(flow.stack.slice(1)).toEqual(page === 'main/first' ? [] : [page.split('/')[0]]);
  });

  it.each([
    ['newAccount', ['main', 'newAccount']],
    ['back', ['main']],
  ])('a gold account gives way at "%s"', async (name, stack) => {
    const options = { neighbours: ['newAccount'], providers };
    const flow = await startTestFlow(privateNewGoldAccount, PrivateNewGoldAccountFlow, options);
    await flow.send({ name });
    expect(flow.stack).toEqual(stack);
  });
});
