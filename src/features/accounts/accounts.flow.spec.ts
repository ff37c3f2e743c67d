import { startTestFlow } from '#core/flows/testing/flow-harness';
import { provideConnection } from '#core/http/provide-connection';
import {
  privateTundraActivateBeneficiaries,
  privateTundraActivateStandingOrders,
} from '#features/merged-bank/merged-bank.flow-names';

import { PrivateAccountsFlow } from './accounts.flow';
import { privateAccounts } from './accounts.flow-names';
import { privateChequeBook } from './cheque-book/cheque-book.flow-names';

const { flowName, steps } = privateAccounts;

describe('the flow of an account', () => {
  const start = (neighbours: string[] = []) =>
    startTestFlow(privateAccounts, PrivateAccountsFlow, { neighbours, providers: [provideConnection()] });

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

  it('tells that a service is not there yet, and comes back to the account', async () => {
    const flow = await start();
    for (const name of [privateTundraActivateStandingOrders.flowName, privateTundraActivateBeneficiaries.flowName]) {
      await flow.send({ name });
      expect(flow.page).toBe(`${flowName}/${steps.comingSoon}`);
      await flow.send({ name: 'back' });
      expect(flow.page).toBe(`${flowName}/${steps.details}`);
    }
    await flow.send({ name: 'back' });
    expect(flow.stack).toEqual(['main']);
  });
});
