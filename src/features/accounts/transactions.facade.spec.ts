/*
 * Checks one page of transactions against Angular's testing backend: which request goes out, and
 * how the headers of the answer decide whether more rows follow.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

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

  // The `next` link in the header decides, not the number of rows: both cases get a single row,
  // far fewer than a full page.
  it.each([
    [{ link: '</x?page=2&size=25>; rel="next"' }, true],
    [undefined, false],
  ])('tells from the links %o whether there is another page', async (headers, hasMore) => {
    const page = firstValueFrom(facade.getTransactions(1, 'ALL', {}, 1));
    // `url` leaves out the query, which is why the page number is checked on `params` below.
    const request = bank.expectOne(({ url }) => url === '/api/private/v1/accounts/1/transactions/search_by_date');
    request.flush([{ id: 1 }], { headers });
    expect(request.request.params.get('page')).toBe('1');
    expect(await page).toMatchObject({ rows: [{ id: 1 }], hasMore });
  });
});
