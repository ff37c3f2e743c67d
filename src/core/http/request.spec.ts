/*
 * Checks the rules that a request keeps while it is filled, copied and hashed: values are encoded
 * into the address, setters filter or refuse what they get, and changes to a copy stay out of the
 * original. The header templates are static, so they are set anew before each test; a
 * `headersType` that they lack is refused.
 */
import { Request, type RequestMethod } from './request';
import { hashOf } from './request-values';

describe('a request', () => {
  beforeEach(() => (Request.headersTemplates = { default: { Accept: 'all' }, identification: {} }));

  // `encodeURIComponent` leaves dots alone, so a plain `..` would shorten `/a/../pdf` to `/pdf`.
  // Braces in a value are encoded before the next name is filled, so a `{{no}}` that came with
  // `id` is not replaced by 1.
  it.each([
    ['every occurrence', '/a/{{id}}/b/{{id}}', { id: 7 }, '/a/7/b/7'],
    ['nothing without a value', '/a/{{id}}', {}, '/a/{{id}}'],
    ['a path as one segment', '/a/{{id}}/pdf', { id: '../x?y#z' }, '/a/..%2Fx%3Fy%23z/pdf'],
    ['a step through the path as a name', '/a/{{id}}/pdf', { id: '..' }, '/a/%252E%252E/pdf'],
    ['no placeholder that came with a value', '/a/{{id}}/{{no}}', { id: '{{no}}', no: 1 }, '/a/%7B%7Bno%7D%7D/1'],
  ])('fills %s', (_case, url, params, filled) => {
    const request = new Request();
    request.url = url;
    request.params = params;
    // What the browser makes of it still has the same number of segments.
    expect(new URL(request.url, 'https://bank.example').pathname.split('/').length).toBe(url.split('/').length);
    expect(request.url).toBe(filled);
  });

  it('drops what cannot be sent and keeps what only looks empty', () => {
    const request = new Request();
    request.headersExtra = { ok: 1, map: {}, none: null } as never;
    request.query = { page: 0, flag: false, text: '', list: [], lists: [[1]], none: null } as never;
    request.body = { none: null, absent: undefined, list: [{}], call: () => 1, map: {} };
    expect(request.headersExtra).toEqual({ ok: 1 });
    expect(request.query).toEqual({ page: 0, flag: false, text: '', list: [] });
    // `toEqual` takes an undefined member for a missing one; only the names prove that `absent` is
    // gone.
    expect(Object.keys(request.body)).toEqual(['none', 'list', 'map']);
  });

  it.each([
    ['method', 'get', 'get is not a valid method for Request'],
    ['headersType', 'other', 'Request headers for type other are not defined'],
    ['params', undefined, 'Request wildcard must be an Object'],
    ['query', [], 'Request params must be an Object'],
    ['body', 'text', 'Request body must be an Object'],
  ])('refuses a wrong %s and keeps the old one', (name, value, message) => {
    const request = new Request();
    const before = Reflect.get(request, name);
    expect(() => Reflect.set(request, name, value)).toThrow(message);
    expect(Reflect.get(request, name)).toBe(before);
  });

  it('gives a copy that changes nothing in the original', () => {
    const request = new Request({ headersType: 'default', method: 'POST' as RequestMethod, url: '/{{id}}' });
    request.params = { id: 1 };
    request.body = { pin: '1' };
    const copy = request.clone();
    // This writes past the setter, so the null stays in the copy until the next `clone` filters it
    // out.
    Object.assign(copy.headersExtra as object, { 'If-None-Match': null, own: 'x' });
    (copy.body as Record<string, unknown>)['pin'] = '2';
    copy.params = { id: 2 };

    expect([request.url, request.body, request.headers]).toEqual(['/1', { pin: '1' }, { Accept: 'all' }]);
    // `clone` takes over the unfilled address; a filled `/1` would leave the new id nothing to
    // replace.
    expect([copy.url, copy.method]).toEqual(['/2', 'POST']);
    expect(copy.clone().headers).toEqual({ Accept: 'all', own: 'x' });
  });

  it('has a hash that follows its address, headers, values and body, but not its query', () => {
    // Worked from the last letter: 5381 * 33 ^ 99 = 177606, then * 33 ^ 98 = 5861092, then * 33 ^
    // 97 = 193415941.
    expect(hashOf('abc')).toBe('193415941');
    const build = (changes: object) => new Request({ headersType: 'default', url: '/a', ...changes }).hash;
    expect(build({ query: { page: 1 } })).toBe(build({}));
    expect(build({ body: { b: 1, a: 2 } })).toBe(build({ body: { a: 2, b: 1 } }));
    expect(new Set([{}, { url: '/b' }, { body: { a: 1 } }, { headersExtra: { b: 1 } }].map(build)).size).toBe(4);
  });
});
