/*
 * Checks how a page of a list becomes records, totals and functions for its neighbours. A small
 * service sends its search over a fake connection that notes each request in `sent` and answers
 * with the current `headers`. Following a link calls that search again, so `sent` shows what the
 * link asks for. The last test calls `getPagination` directly for the arrangements other than
 * `array`.
 */
import { firstValueFrom, map, type Observable, of } from 'rxjs';

import { record } from '../records/record';
import type { Connection } from './connection';
import { type ApiCallOptions, jsonRequest, type PageCall } from './json-request';
import { type PagedResult, PaginationUtil } from './pagination-util';
import { Request } from './request';
import { Response } from './response';

class Notice extends record({ id: 'number' }) {}

/**
 * The first address holds a comma and names `size` twice: the comma must not split the header, and
 * the first value, 2, holds.
 */
const link = [
  '</api/notices?page=1&size=2&sort=date,desc&text=a%20b&size=9>; rel="next"',
  '</api/notices?page=4&size=2>; rel="last"',
].join(', ');

describe('pages of a list', () => {
  const sent: Request[] = [];
  let headers: Response['headers'];

  beforeEach(() => {
    Request.headersTemplates = { default: {} };
    sent.length = 0;
    headers = { link, 'x-total-count': '9' };
  });

  /** A service with a search that is sent as POST. */
  class NoticesApi {
    private readonly pagination = new PaginationUtil();
    private readonly connection = {
      request: (request: Request) => {
        sent.push(request);
        // The id is the number of requests so far, so an item tells which of them it answers.
        return of(Object.assign(new Response(request), { json: [{ id: sent.length }], headers }));
      },
    } as Pick<Connection, 'request'>;

    search(options: ApiCallOptions, { pagination = false }: PageCall = {}): Observable<PagedResult<Notice[]>> {
      const request = jsonRequest('POST', '/api/notices/{{box}}', options, { search: true, pagination });
      // The params go along so that a followed link can fill `{{box}}` again; only the query is
      // taken from the link's address.
      return this.connection
        .request(request)
        .pipe(map((answer) => this.pagination.getPagination('array', answer, 'search', Notice, options.params, this)));
    }
  }
  const search = (query = {}) =>
    firstValueFrom(new NoticesApi().search({ query, params: { box: 'in' }, body: new Notice({ id: 1 }) }));

  it('follows a link with its decoded query, as GET without a body', async () => {
    const first = await search();
    const next = await firstValueFrom(first.pagination.next!());
    expect(next.items).toEqual([new Notice({ id: 2 })]);
    expect(sent.map(({ method, url, query, body }) => ({ method, url, query, hasBody: !!body }))).toEqual([
      { method: 'POST', url: '/api/notices/in', query: {}, hasBody: true },
      {
        method: 'GET',
        url: '/api/notices/in',
        query: { page: '1', size: '2', sort: 'date,desc', text: 'a b' },
        hasBody: false,
      },
    ]);
    expect(sent.map(({ headers }) => headers['X-HTTP-Method-Override'])).toEqual(['GET', undefined]);
    // Without a `first` link the query comes from `next`, its page replaced; the one of `last` has
    // no `sort` and `text`.
    await firstValueFrom(first.pagination.goToPage!(4));
    expect(sent[2].query).toEqual({ page: '4', size: '2', sort: 'date,desc', text: 'a b' });
  });

  // The text '0' is truthy, so an empty list still gets a total and a page; as a number it is 0,
  // which leaves `size` out.
  it.each([
    ['as asked for', { page: 3, size: 5 }, { link, 'x-total-count': '9' }, { total: 9, page: 3, size: 5 }],
    ['as in the links', {}, { link, 'x-total-count': '9' }, { total: 9, page: 0, size: 2 }],
    ['everything', {}, { 'x-total-count': '9' }, { total: 9, page: 0, size: 9 }],
    ['none for an empty list', {}, { 'x-total-count': '0' }, { total: 0, page: 0 }],
    ['unknown without a count', { page: 3 }, { link }, {}],
  ])('knows the size of a page: %s', async (_case, query, answerHeaders, totals) => {
    headers = answerHeaders as Response['headers'];
    const { items, pagination, ...rest } = await search(query);
    expect(items).toHaveLength(1);
    expect(rest).toEqual(totals);
    expect('goToPage' in pagination).toBe('link' in answerHeaders && 'x-total-count' in answerHeaders);
  });

  it.each([
    ['single', { id: 1 }, new Notice({ id: 1 })],
    ['map', { a: { id: 1 } }, { a: new Notice({ id: 1 }) }],
    ['arraymap', [{ a: { id: 1 } }], [{ a: new Notice({ id: 1 }) }]],
    ['maparray', { a: [{ id: 1 }] }, { a: [new Notice({ id: 1 })] }],
  ] as const)('reads the arrangement "%s"', (mode, json, items) => {
    const read = (body: unknown): unknown => {
      const answer = Object.assign(new Response(new Request()), { json: body });
      return new PaginationUtil().getPagination(mode, answer, 'list', Notice, {}, { list: read }).items;
    };
    expect(read(json)).toEqual(items);
    // A list in place of a map fails the `isMap` check, and `{}` in place of a list has no `map`
    // method; both end in a TypeError.
    if (mode !== 'single') expect(() => read(Array.isArray(json) ? {} : [])).toThrow(TypeError);
  });
});
