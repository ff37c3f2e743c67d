import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { Account } from '#api/records/shared';
import { SessionEnd } from '../session/session-end';
import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';

import { AccountsFacade } from './accounts.facade';

const api = '/api/private/v1';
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

  const asked = (path: string): TestRequest => bank.expectOne(({ url }) => url === `${api}${path}`);
  const refuse = (request: TestRequest) => request.flush({ code: 'X' }, { status: 500, statusText: 'Broken' });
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
    accounts$.subscribe((accounts) => answers.push(accounts.length));
    expect([answers, names(), request.request.params.toString()]).toEqual([
      [2, 2],
      ['Current', 'Savings'],
      'getHidden=false',
    ]);
    bank.verify();
  });

  it('shows the answer to the newer of two questions', () => {
    facade.getAccounts();
    const older = asked('/accounts');
    facade.getAccounts();
    asked('/accounts').flush([savings]);
    older.flush([current]);
    expect(names()).toEqual(['Savings']);
  });

  it('marks accounts as outdated only when no list came', () => {
    const error = () => facade.getAccountsFound().currentError$;
    const errors: boolean[] = [];
    error().subscribe((failure) => errors.push(!!failure));
    facade.getAccounts().subscribe({ error: () => undefined });
    facade.getAccountsAll();
    asked('/accountsAll').flush([current]);
    refuse(asked('/accounts'));
    expect(errors.at(-1)).toBe(false);
    facade.getAccounts().subscribe({ error: () => undefined });
    refuse(asked('/accounts'));
    expect([errors.at(-1), names()]).toEqual([true, ['Current']]);
  });

  it('keeps an answer that comes after the logout from the next customer', () => {
    facade.reloadAccounts();
    TestBed.inject(SessionEnd).ended$.next('logout');
    asked('/accountsAll').flush([current]);
    asked('/accounts').flush([current]);
    expect([facade.accountsFound, facade.selectedAccount, facade.accountsAll.value]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  });

  it('pages transactions until there is no next page, and leaves the paging alone when nobody waits any more', () => {
    const load = () => facade.getTransactions(1, 'ALL').subscribe();
    const page = () => asked('/accounts/1/transactions/search_by_date');
    const next = { headers: { link: '</x?page=1&size=25>; rel="next"' } };
    load();
    page().flush([{ id: 1 }], next);
    expect([facade.page, facade.isLimitReached]).toEqual([1, false]);
    load().unsubscribe();
    load();
    const [dropped, last] = bank.match(({ url }) => url.includes('search_by_date'));
    expect(dropped.cancelled).toBe(true);
    last.flush([]);
    expect([last.request.params.get('page'), facade.page, facade.isLimitReached]).toEqual(['1', 2, true]);
  });

  it('gives lists for standing orders that the bank leaves out, and drops them when another list begins', () => {
    const path = '/api/private/v3/accounts/1/standingorders';
    facade.getActiveScheduledTransactions(1);
    bank.expectOne(path).flush({ tundraInactive: [{ id: 4 }] });
    expect(facade.activeScheduledTransactions.value).toEqual([]);
    expect(facade.inactiveScheduledTransactions.value).toMatchObject([{ id: 4, status: 'INACTIVE' }]);
    expect(facade.isLimitReached).toBe(true);
    facade.getActiveScheduledTransactions(1);
    const late = bank.expectOne(path);
    facade.restartPaging();
    expect([late.cancelled, facade.isLimitReached]).toEqual([true, false]);
  });
});
