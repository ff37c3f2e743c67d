/*
 * Runs the real facade against a simulated HTTP backend, checking what it sends, how it reports a
 * failure and how it reads a status. Each test triggers a call, catches the one request it
 * expects, answers it by hand and then looks at the outcome. Answers are delivered synchronously,
 * so the expectations need no waiting.
 */
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';

import { MergedBankProgressFacade, TundraStepFlag } from './merged-bank-progress.facade';

describe('the progress of a customer of the merged bank', () => {
  const errors = { handleError: vi.fn() };
  let facade: MergedBankProgressFacade;
  let bank: HttpTestingController;

  beforeEach(() => {
    const providers = [provideConnection(), provideHttpClientTesting(), { provide: ErrorHandler, useValue: errors }];
    TestBed.configureTestingModule({ providers });
    // The session token is put in place before the facade makes a request. It lasts 300 seconds,
    // far longer than a test runs.
    TestBed.inject(OAuthToken).parse({ access_token: 'a', refresh_token: 'r', expires_in: 300, token_type: 'Bearer' });
    facade = TestBed.inject(MergedBankProgressFacade);
    bank = TestBed.inject(HttpTestingController);
  });

  it('marks one step of the move as done, and tells the caller and the app of a failure', () => {
    const failed = vi.fn();
    facade.postSaveTundraStep(TundraStepFlag.ACCOUNTS_DONE).subscribe({ error: failed });
    const save = bank.expectOne('/api/private/v1/online_account_opening/save_tundra_step');
    // Fields that are null are left out of the comparison, so only what was actually set remains.
    // A body with `accountsDone` true and the other stage null becomes the single pair expected
    // below.
    const sent = Object.entries(save.request.body as object).filter(([, value]) => value !== null);
    expect(sent).toEqual([['accountsDone', true]]);
    save.flush({}, { status: 500, statusText: 'Broken' });
    // The subscriber and the app's error handler must each hear of the failure exactly once.
    expect([failed.mock.calls.length, errors.handleError.mock.calls.length]).toEqual([1, 1]);
  });

  it.each<[string, (request: TestRequest) => void]>([
    ['JSON', (request) => request.flush({ text: 'PENDING' })],
    // A body that is no JSON counts as a failure of the request.
    ['plain text', (request) => request.error({ text: 'PENDING' } as never, { status: 200 })],
  ])('reads the state of the review from %s', (_case, answer) => {
    facade.getCheckPepStatus();
    answer(bank.expectOne('/api/private/v2/open_account/check_pep_status'));
    expect(facade.checkPepStatusResponse.value).toBe('PENDING');
  });
});
