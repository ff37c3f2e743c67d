/*
 * Drives PrivateAccountsFlow through the flow harness by sending events and then comparing the
 * stack of open flows or the current page. 'main' is the flow beneath, which remains when the
 * account's flow ends.
 */
import { provideTranslateService } from '@ngx-translate/core';

import { startTestFlow } from '#core/flows/testing/flow-harness';
import { provideConnection } from '#core/http/provide-connection';
import { privateTundraActivateBeneficiaries } from '#features/merged-bank/merged-bank.flow-names';

import { PrivateAccountsFlow } from './accounts.flow';
import { privateAccounts } from './accounts.flow-names';
import { privateChequeBook } from './cheque-book/cheque-book.flow-names';

const { flowName } = privateAccounts;

describe('the flow of an account', () => {
  // The neighbours are the names of other flows that a case expects to open.
  const start = (neighbours: string[] = [], data = {}) =>
    startTestFlow(privateAccounts, PrivateAccountsFlow, {
      data,
      neighbours,
      providers: [provideConnection(), provideTranslateService()],
    });

  // A service is stacked on the account, so going back leads there. Beneficiaries open with
  // finish: true, so 'accounts' is gone from the stack.
  it.each([
    ['a service lies above the account', privateChequeBook.flowName, ['main', flowName, privateChequeBook.flowName]],
    [
      'beneficiaries are brought over in its place',
      privateTundraActivateBeneficiaries.flowName,
      ['main', privateTundraActivateBeneficiaries.flowName],
    ],
  ])('%s', async (_case, name, stack) => {
    const flow = await start([name]);
    await flow.send({ name });
    expect(flow.stack).toEqual(stack);
  });

  // start() awaits nothing, so the details page is there at once in both cases.
  it.each([
    ['a link', {}],
    ['a notice', { accountId: '7', transactionId: 30 }],
  ])('opens its page for %s before the bank has answered', async (_case, data) => {
    const flow = await start([], data);
    expect(flow.page).toBe('accounts/details');
    expect(flow.data).toMatchObject(data);
  });

  it('ends on back', async () => {
    const flow = await start();
    await flow.send({ name: 'back' });
    expect(flow.stack).toEqual(['main']);
  });
});
