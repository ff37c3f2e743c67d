/*
 * Checks AccountsFacade against a mocked HTTP backend, with the test deciding which answer comes,
 * in what order and whether it fails. Much of it is about two lists, /accountsAll and /accounts,
 * that can overtake each other: the facade numbers requests and payments from one counter, and
 * those numbers decide what is shown, what is outdated and when an error is marked. Requests go
 * out when a facade method is called, so a test takes them with asked and answers them later.
 */
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { Account } from '#api/records/accounts/account';
import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';
import { TransactionDesk } from '#core/records/transaction-desk';

import { SessionEnd } from '../session/session-end';
import { AccountsFacade } from './accounts.facade';

const api = '/api/private/v1';
/**
 * Neither account has a number, so isSameAccount falls back to the id; 0 is a valid id here.
 */
const current = { id: 0, nickName: 'Current', primary: true };
const savings = { id: 1, nickName: 'Savings', primary: false };

describe('the accounts of a customer', () => {
  let facade: AccountsFacade;
  let bank: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    TestBed.inject(OAuthToken).parse({ access_token: 'a', refresh_token: 'r', expires_in: 300, token_type: 'Bearer' });
    facade = TestBed.inject(AccountsFacade);
    bank = TestBed.inject(HttpTestingController);
  });

  // Fails unless exactly one open request has this path, and takes it off the open ones, so a
  // second call finds the next request. The url has no query in it.
  const asked = (path: string): TestRequest => bank.expectOne(({ url }) => url === `${api}${path}`);
  const refuse = (request: TestRequest) => request.flush({ code: 'X' }, { status: 500, statusText: 'Broken' });
  const pay = () => TestBed.inject(TransactionDesk).confirmed$.next();
  // Long enough for the facade's debounceTime(0) to run out and for promises to settle.
  const moment = () => new Promise((resolve) => setTimeout(resolve, 5));
  const names = () => facade.accountsFound?.map(({ nickName }) => nickName);

  it('selects the primary account, and none when there is none', () => {
    facade.selectedAccount = new Account(savings);
    facade.getAccountsAll();
    asked('/accountsAll').flush([savings, current]);
    expect([facade.selectedAccount?.id, names()]).toEqual([0, ['Savings', 'Current']]);
    facade.getAccountsAll();
    asked('/accountsAll').flush([savings]);
    expect(facade.selectedAccount).toBeUndefined();
  });

  it('leaves the account that the customer went on with alone, but for what is new about it', () => {
    facade.getAccountsAll();
    facade.selectedAccount = new Account(savings);
    // Has to follow getAccountsAll, which resets the flag. The answer then skips selectPrimary,
    // but show still puts the new record with id 1 in place of the old.
    facade.keepSelected();
    asked('/accountsAll').flush([current, { ...savings, nickName: 'Holidays' }]);
    expect(facade.selectedAccount?.nickName).toBe('Holidays');
  });

  it('asks once for whoever waits for the accounts, subscribed or not', () => {
    const answers: unknown[] = [];
    const accounts$ = facade.getAccounts(false);
    const request = asked('/accounts');
    accounts$.subscribe((accounts) => answers.push(accounts.length));
    request.flush([current, savings]);
    // Subscribed after the answer: the ReplaySubject repeats it without another request.
    accounts$.subscribe((accounts) => answers.push(accounts.length));
    expect([answers, names(), request.request.params.toString()]).toEqual([
      [2, 2],
      ['Current', 'Savings'],
      'getHidden=false',
    ]);
    bank.verify();
  });

  it('asks for both lists only until it knows one', () => {
    facade.reloadAccounts();
    asked('/accountsAll').flush([current]);
    asked('/accounts').flush([current]);
    facade.reloadAccounts();
    asked('/accountsAll').flush([savings]);
    bank.verify();
    expect(names()).toEqual(['Savings']);
  });

  it('shows the answer to the newer of two questions', () => {
    facade.getAccounts();
    const older = asked('/accounts');
    facade.getAccounts();
    asked('/accounts').flush([savings]);
    // Carries a lower number than the list on show, so show drops it.
    older.flush([current]);
    expect(names()).toEqual(['Savings']);
  });

  const isMarked = () => {
    let failure: unknown;
    facade
      .getAccountsFound()
      .currentError$.subscribe((error) => (failure = error))
      .unsubscribe();
    return !!failure;
  };

  it.each(['/accounts', '/accountsAll'])('says nothing of old amounts when only %s fails at the login', (broken) => {
    const other = broken === '/accounts' ? '/accountsAll' : '/accounts';
    for (const isFirst of [true, false]) {
      // Without this the second round would know a list already and ask for one list instead of
      // two.
      facade.reset();
      facade.reloadAccounts();
      const [failing, coming] = [asked(broken), asked(other)];
      if (isFirst) refuse(failing);
      coming.flush([current]);
      if (!isFirst) refuse(failing);
      expect([isMarked(), names()]).toEqual([false, ['Current']]);
    }
  });

  it('lets the other list stand in for the full one, and marks the amounts only when both fail', () => {
    facade.getAccountsAll();
    asked('/accountsAll').flush([current, savings]);
    facade.reloadAccounts();
    refuse(asked('/accountsAll'));
    // This request was sent by the refusal above. With the first list as 1, the full one is 2 and
    // this one 3; askedAt stays 1, below firstAskedAt 3, so the error is set.
    refuse(asked('/accounts'));
    expect([isMarked(), names()]).toEqual([true, ['Current', 'Savings']]);
    facade.reloadAccounts();
    refuse(asked('/accountsAll'));
    asked('/accounts').flush([{ ...current, nickName: 'Salary' }]);
    expect([isMarked(), names()]).toEqual([false, ['Salary', 'Savings']]);
  });

  it.each([
    ['/accountsAll', [0, 1]],
    ['/accounts', [1, 0]],
  ])('shows every account, each with its newest name, when %s comes first', (_first, order) => {
    facade.reloadAccounts();
    const [full, short] = [asked('/accountsAll'), asked('/accounts')];
    // The full list is request 1 and the short one 2. In either order the short one is the newer,
    // so its Salary replaces Current, and Savings is kept from the full list.
    const answers = [() => full.flush([current, savings]), () => short.flush([{ ...current, nickName: 'Salary' }])];
    for (const index of order) answers[index]();
    expect(names()).toEqual(['Salary', 'Savings']);
  });

  it('counts a list as old when it was asked for before the last payment, however late it comes', () => {
    const known = () => [names(), facade.areOutdated()];
    facade.reloadAccounts();
    const slow = asked('/accountsAll');
    asked('/accounts').flush([current]);
    pay();
    expect(known()).toEqual([['Current'], true]);
    facade.getAccounts();
    asked('/accounts').flush([savings]);
    // Taking this list as moment 1, the short one is 2, the payment 3 and the new list 4. As 1 is
    // below both askedAt 4 and changedAt 3, the answer is dropped.
    slow.flush([current]);
    expect(known()).toEqual([['Savings'], false]);
  });

  it('asks once after payments in a row, and the selected account takes its new balance', async () => {
    const desk = TestBed.inject(TransactionDesk);
    facade.getAccounts();
    asked('/accounts').flush([current, savings]);
    facade.selectedAccount = new Account(savings);
    for (const _payment of ['first', 'second']) {
      const end = desk.begin();
      pay();
      await moment();
      // After the first payment the next begin follows before the debounce runs out, so the gap
      // between the two doesn't count as the end.
      end();
    }
    await moment();
    // The refresh asks without selecting the primary account, so Savings stays selected.
    asked('/accountsAll').flush([current, { ...savings, balance: { value: 5 } }]);
    expect([facade.selectedAccount?.balance?.value, facade.areOutdated()]).toEqual([5, false]);
  });

  it('leaves it to the next page to tell that the new balances failed, or to ask for them first', async () => {
    facade.getAccounts();
    asked('/accounts').flush([current]);
    pay();
    await moment();
    refuse(asked('/accountsAll'));
    await moment(); // an unhandled failure fails the run
    expect(facade.areOutdated()).toBe(true);
    pay();
    // Raises the counter past changedAt before the debounce is over, so refreshBalances sends
    // nothing of its own.
    facade.getAccountsAll();
    await moment();
    asked('/accountsAll').flush([current]);
    bank.verify();
  });

  it.each<[string, (request: TestRequest) => void, number | undefined]>([
    ['has come', (request) => request.flush([savings, current]), 0],
    ['has no primary account', (request) => request.flush([savings]), undefined],
  ])('lets a service wait until the last list %s', async (_case, respond, id) => {
    // The error callback keeps the refusal below from being thrown to the app's error handler.
    facade.getAccounts().subscribe({ error: () => undefined });
    const selected = facade.whenSelected();
    facade.getAccountsAll();
    // The other request still runs, so the loader isn't over and whenSelected keeps waiting.
    refuse(asked('/accounts'));
    await moment();
    respond(asked('/accountsAll'));
    expect((await selected)?.id).toBe(id);
  });

  it('orders nothing for the gold account that a link finds open, and leaves it open', async () => {
    const gold = { id: 2, balance: { currency: 'GGM' } };
    facade.getAccountsAll();
    asked('/accountsAll').flush([current, gold]);
    facade.selectedAccount = new Account(gold);
    expect([(await facade.whenSelected())?.id, facade.selectedAccount?.id]).toEqual([0, 2]);
  });

  it('keeps an answer that comes after the logout from the next customer', () => {
    facade.reloadAccounts();
    // The requests keep running, but ask holds on to the state it began with, so their answers
    // don't reach the new one.
    TestBed.inject(SessionEnd).ended$.next('logout');
    asked('/accountsAll').flush([current]);
    asked('/accounts').flush([current]);
    expect([facade.accountsFound, facade.selectedAccount, facade.accountsAll.value]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  });
});
