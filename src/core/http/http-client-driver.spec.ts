/*
 * Runs the driver against Angular's testing backend and checks what goes out, such as the query
 * and a form body, and what comes back as a `Response`. `send` makes the call, hands the pending
 * request to the test's callback to inspect and answer, and resolves to whatever comes of it. A
 * failure is returned as a value and not thrown, so a test tells the two apart by `isError`.
 */
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { lastValueFrom } from 'rxjs';

import { Driver } from './driver';
import { provideConnection } from './provide-connection';
import { Request, type RequestOptions } from './request';
import type { Response } from './response';

describe('the driver', () => {
  let bank: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    bank = TestBed.inject(HttpTestingController);
  });

  function send(options: Partial<RequestOptions>, answer: (sent: TestRequest) => void): Promise<Response> {
    const request = new Request({ headersType: 'default', url: '/a', ...options });
    // `lastValueFrom` subscribes at once, so the request is already pending when `expectOne` looks
    // for it on the next line. Awaiting the outcome here would hang, because nobody has answered
    // yet.
    const outcome = lastValueFrom(TestBed.inject(Driver).request(request)).catch((failure) => failure);
    answer(bank.expectOne(({ url }) => url === '/a'));
    return outcome;
  }

  it('sends false, 0 and each element of a list, and leaves empty texts out', async () => {
    const query = { page: 0, flag: false, none: '', name: 'a&b=ü', list: ['x', 'y'] };
    await send({ query }, (sent) => {
      // `none` is missing, while 0 and false stay. Inside a value `&` becomes %26, otherwise `b`
      // would start a parameter of its own.
      expect(sent.request.urlWithParams).toBe('/a?page=0&flag=false&name=a%26b=%C3%BC&list=x&list=y');
      sent.flush({});
    });
  });

  it('writes a form as a form', async () => {
    const headersExtra = { 'Content-Type': 'application/x-www-form-urlencoded' };
    await send({ method: 'POST', headersExtra, body: { token: 'a+b/c=', more: 'x y' } }, (sent) => {
      expect(sent.request.body).toBe('token=a%2Bb%2Fc%3D&more=x+y');
      sent.flush({});
    });
  });

  it('tells a cut connection by a mark that survives a copy and takes a new value', async () => {
    const failure = await send({}, (sent) => sent.error(new ProgressEvent('error')));
    expect(failure).toMatchObject({ isError: true, status: 0, json: { defaultPrevented: false } });
    const { json } = failure.clone();
    // `defaultPrevented` of a real event has no setter, so this assignment works only if the mark
    // is a plain property of the copy.
    json.defaultPrevented = true;
    expect(json).toEqual({ defaultPrevented: true });
  });

  const refusal = { status: 502, statusText: 'Bad Gateway' };
  const page = '<html>Bad gateway</html>';
  // Each row names only the fields it cares about; `toMatchObject` ignores the others.
  it.each<[string, Partial<RequestOptions>, (sent: TestRequest) => void, Partial<Response>]>([
    [
      'a refused download',
      { responseType: 'blob' },
      (sent) => sent.flush(new Blob(['{"code":"x"}']), refusal),
      { json: { code: 'x' } },
    ],
    [
      'a refused download without JSON',
      { responseType: 'blob' },
      (sent) => sent.flush(new Blob([page]), refusal),
      { json: {}, text: page },
    ],
    [
      'an unchanged download',
      { responseType: 'blob' },
      (sent) => sent.flush(null, { status: 304, statusText: '' }),
      { json: undefined },
    ],
    ["a proxy's page", {}, (sent) => sent.flush(page, refusal), { json: {}, text: page }],
    ['a refusal without a body', {}, (sent) => sent.flush(null, refusal), { json: undefined }],
    ['a refused text', { responseType: 'text' }, (sent) => sent.flush('no', refusal), { text: 'no', json: undefined }],
  ])('reads %s', async (_case, options, answer, expected) => {
    const failure = await send(options, answer);
    expect(failure.isError).toBe(true);
    expect(failure).toMatchObject(expected);
  });

  it('gives a file and the headers in lower case', async () => {
    const answer = await send({ responseType: 'blob' }, (sent) => {
      sent.flush(new Blob(['PDF']), { headers: { ETag: 'a', 'X-Total-Count': '3' } });
    });
    // The three letters of "PDF" are three bytes.
    expect(answer.bytes?.size).toBe(3);
    expect(answer.headers).toEqual({ etag: 'a', 'x-total-count': '3' });
  });
});
