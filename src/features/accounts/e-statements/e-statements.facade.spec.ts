/*
 * Tests the statements facade against a simulated bank, and the choice of the statements to show
 * on plain lists. The helpers load the first page of an account, take the one open request for an
 * address and read the months in the store. The facade cases cover paging, dates and a change of
 * account; the others cover repeated periods and the limit of six.
 */
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';

import { EStatementsFacade } from './e-statements.facade';
import { statementsToShow } from './statements-to-show';

const list = '/api/private/v1/accounts/1/estatements';
/**
 * A link header with rel next tells the list that page 1 follows page 0.
 */
const next = { headers: { link: `<${list}?page=1&size=12>; rel="next"` } };

describe('the statements of an account', () => {
  let facade: EStatementsFacade;
  let bank: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    TestBed.inject(OAuthToken).parse({ access_token: 'a', refresh_token: 'r', expires_in: 300, token_type: 'Bearer' });
    facade = TestBed.inject(EStatementsFacade);
    bank = TestBed.inject(HttpTestingController);
  });

  const load = (id: number) => facade.loadEStatements({ params: { id }, query: { page: 0, size: 12 } }).subscribe();
  // expectOne fails on no match and on two alike, so each use also checks that nothing was asked
  // twice. The url leaves out the query, which is in params.
  const asked = (url = list): TestRequest => bank.expectOne((request) => request.url === url);
  const months = () => facade.eStatementsResponse.value?.map(({ monthDesc }) => monthDesc);

  it('come page by page, one at a time', () => {
    load(1);
    asked().flush([{ monthDesc: 'May', statementDate: '2026-06-02T00:00:00', fromDate: '' }], next);
    expect(facade.eStatementsResponse.value).toMatchObject([{ statementDate: '2026-06-02', fromDate: '' }]);

    facade.loadNextEstatements();
    // The first call is still on its way, so this one must not ask again.
    facade.loadNextEstatements();
    const second = asked();
    expect(second.request.params.get('page')).toBe('1');
    second.flush([{ monthDesc: 'April' }]);
    expect(months()).toEqual(['May', 'April']);
    // The second page came without a link header, so nothing more is asked and verify finds no
    // open request.
    facade.loadNextEstatements();
    bank.verify();
  });

  it('have their dates in any form of the bank', () => {
    load(1);
    // The day comes first: 01/11/2026 is the first of November. The word November is no date and
    // stays as it came.
    asked().flush([{ fromDate: '01/11/2026', statementDate: '09/11/2026', toDate: 'November' }]);
    expect(facade.eStatementsResponse.value).toMatchObject([
      { fromDate: '2026-11-01', statementDate: '2026-11-09', toDate: 'November' },
    ]);
  });

  it('never mix with those of the account before', () => {
    load(1);
    asked().flush([{ monthDesc: 'May' }], next);
    facade.loadNextEstatements();
    const late = asked();
    // The next page of account 1 is still open here. A new list must cancel it and empty the
    // store, or May would appear under account 2.
    load(2);
    expect([late.cancelled, months()]).toEqual([true, undefined]);
  });

  it.each([
    ['a corrected month once', ['1', '2', '2', '4', '5', '6', '7', '8'], ['1', '2', '4', '5', '6', '7']],
    ['the same period twice when another one stands between', ['1', '2', '1'], ['1', '2', '1']],
    ['nothing of nothing', undefined, []],
  ])('show %s', (_case, periods, shown) => {
    // In the first case the second 2 falls away, and of the seven left the limit cuts off 8.
    // Undefined periods leave the list itself undefined.
    const statements = periods?.map((fromDate) => ({ fromDate }));
    expect(statementsToShow(statements as never).map(({ fromDate }) => fromDate)).toEqual(shown);
  });

  it('are told apart by their own date, if need be', () => {
    const statements = ['2026-11-09', '2026-10-09', '2026-10-09', undefined, undefined].map((statementDate, index) => ({
      statementDate,
      monthDesc: `${index}`,
    }));
    // Number 2 has the same date as number 1 and falls away. Numbers 3 and 4 have no date, so
    // their months tell them apart.
    expect(statementsToShow(statements as never).map(({ monthDesc }) => monthDesc)).toEqual(['0', '1', '3', '4']);
  });
});
