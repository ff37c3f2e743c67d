import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';

import { TransactionsFacade } from './transactions.facade';

describe('the transactions of an account', () => {
  let facade: TransactionsFacade;
  let bank: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    TestBed.inject(OAuthToken).parse({ access_token: 'a', refresh_token: 'r', expires_in: 300, token_type: 'Bearer' });
    facade = TestBed.inject(TransactionsFacade);
    bank = TestBed.inject(HttpTestingController);
  });

  it('pages transactions until there is no next page, and leaves the paging alone when nobody waits any more', () => {
    const load = () => facade.getTransactions(1, 'ALL').subscribe();
    const page = () => bank.expectOne(({ url }) => url === '/api/private/v1/accounts/1/transactions/search_by_date');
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
});
