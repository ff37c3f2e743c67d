import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { provideConnection } from '#core/http/provide-connection';
import { FacadeStore } from '#core/records/response-store';
import { privateTundraActivateBeneficiaries } from '#features/merged-bank/merged-bank.flow-names';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { PrivateAccountsFlow } from './accounts.flow';
import { privateAccounts } from './accounts.flow-names';
import { privateChequeBook } from './cheque-book/cheque-book.flow-names';
import { TransactionsFacade } from './transactions.facade';

const { flowName } = privateAccounts;

describe('the flow of an account', () => {
  const start = (neighbours: string[] = [], found: Account[] = [new Account({ id: 0 })], data = {}) => {
    const accountsFacade = {
      accountsFound: found,
      selectedAccount: undefined as Account | undefined,
      whenSelected: async () => found.find(({ primary }) => primary),
      selectById: (id: number) => of((accountsFacade.selectedAccount = new Account({ id }))),
    };
    const transactionsFacade = {
      getTransactionsByIdAndRecordId: (id: number, recordId: number) =>
        transactionsFacade.transactionsDetailsResponse.set(`${id}/${recordId}`),
      transactionsDetailsResponse: new FacadeStore<string>(),
    };
    return startTestFlow(privateAccounts, PrivateAccountsFlow, {
      data,
      neighbours,
      providers: [
        provideConnection(),
        provideTranslateService(),
        { provide: AccountsFacade, useValue: accountsFacade },
        { provide: TransactionsFacade, useValue: transactionsFacade },
      ],
    });
  };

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

  it.each([
    ['none, so no page opens', [], {}, undefined, undefined],
    ['the first, without a primary one', [{ id: 4 }, { id: 5 }], {}, 4, undefined],
    ['the primary one', [{ id: 4 }, { id: 5, primary: true }], {}, 5, undefined],
    ['the one of a notice, with its transaction', [{ id: 4 }], { accountId: '7', transactionId: 30 }, 7, '7/30'],
  ])('after a link shows %s', async (_case, found, data, id, notified) => {
    const flow = await start(
      [],
      found.map((account) => new Account(account)),
      data,
    );
    expect(flow.page).toBe(id === undefined ? 'main/first' : 'accounts/details');
    expect([TestBed.inject(AccountsFacade).selectedAccount?.id, flow.data['notified']]).toEqual([id, notified]);
  });

  it('ends on back', async () => {
    const flow = await start();
    await flow.send({ name: 'back' });
    expect(flow.stack).toEqual(['main']);
  });
});
