/*
 * Runs the terms facade and the reference lists against a mocked HTTP backend, so that the tests
 * decide when and how the bank answers. A new injector is set up before each test, and its
 * controller is kept in `bank`; the facades come from that same injector. A request can only be
 * found once it has been sent, so a test calls the facade first, then answers, then looks at the
 * outcome.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, forkJoin, of } from 'rxjs';

import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { SessionEnd } from '../session/session-end';
import { CommonFacade } from './common.facade';
import { TermsFacade } from './terms.facade';
import { TermsPurpose } from './terms-purpose';

let bank: HttpTestingController;
beforeEach(() => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting(), provideTestTexts()] });
  bank = TestBed.inject(HttpTestingController);
});

describe('terms and conditions', () => {
  // `expectOne` throws unless exactly one unanswered request matches, so both helpers also prove
  // that `loadTerms` sent one.
  const refuse = () => bank.expectOne('/api/public/v1/terms').flush({}, { status: 500, statusText: 'Broken' });
  const answer = (termsAndConditionsUrl: string) =>
    bank.expectOne('/api/public/v1/terms').flush({ termsAndConditionsUrl });

  // Both rows load the GENERIC terms, then let a second request fail. CREDIT_CARDS is another
  // purpose, so the store is cleared before that request and nothing is offered; GENERIC again
  // clears only the error, and the first address stays.
  it.each([
    ['are not offered for another purpose', TermsPurpose.CREDIT_CARDS, undefined],
    ['stay for the same purpose', TermsPurpose.GENERIC, 'https://orla.example/generic'],
  ])('%s when newer ones do not come', async (_case, purpose, offered) => {
    // RxJS rethrows what an error callback throws from a timer. Fake timers hold it back until
    // `runAllTimers`, where the test can catch it.
    vi.useFakeTimers();
    const facade = TestBed.inject(TermsFacade);
    facade.loadTerms(TermsPurpose.GENERIC);
    answer('https://orla.example/generic');
    facade.loadTerms(purpose);
    refuse();
    expect(facade.termsResponse.value?.termsAndConditionsUrl).toBe(offered);
    // The failure goes on to the app's error handler.
    expect(() => vi.runAllTimers()).toThrow();
    vi.useRealTimers();
  });

  it('are those that were asked for last, whatever answer is the slowest', () => {
    const facade = TestBed.inject(TermsFacade);
    facade.loadTerms(TermsPurpose.GENERIC);
    facade.loadTerms(TermsPurpose.FATCA);
    // `match` takes both requests, as a cancelled one still counts here and `expectOne` would
    // throw at two. The first is cancelled because `loadTerms` unsubscribes from the earlier
    // question.
    const [slow, last] = bank.match('/api/public/v1/terms');
    expect(slow.cancelled).toBe(true);
    last.flush({ termsAndConditionsUrl: 'https://orla.example/fatca' });
    expect(facade.termsResponse.value?.termsAndConditionsUrl).toBe('https://orla.example/fatca');
  });
});

it('opens the terms that were tapped too early, and requests them again after a failure', () => {
  const open = vi.spyOn(TestBed.inject(SystemBrowserService), 'open').mockReturnValue(of());
  vi.useFakeTimers();
  const facade = TestBed.inject(TermsFacade);
  const ask = () => bank.expectOne('/api/public/v1/terms');
  facade.loadTerms(TermsPurpose.GENERIC);
  // The first request is still open, so this call sends no other and only waits for its value or
  // its error.
  facade.openTerms();
  ask().flush({}, { status: 500, statusText: 'Broken' });
  expect(() => vi.runAllTimers()).toThrow();
  vi.useRealTimers();
  expect(open).not.toHaveBeenCalled();

  // No value is stored and the question is closed, so this loads GENERIC again. The earlier wait
  // ended with the failure, which is why the browser opens once and not twice.
  facade.openTerms();
  ask().flush({ termsAndConditionsUrl: 'https://orla.example/generic' });
  expect(open.mock.calls).toEqual([['https://orla.example/generic']]);
});

describe('reference lists', () => {
  // Joined into one string, the keys are compared in their order too.
  const keys = (list: { key?: string }[]) => list.map(({ key }) => key).join(' ');

  it.each([
    ['01', '01 02 03 04 05 06 07 08 09 10'],
    ['02', '11 12 13 14'],
    ['', '11 12 13 14'],
    [undefined, '11 12 13 14'],
  ])('relationships of the type %s', async (type, expected) => {
    expect(keys(await firstValueFrom(TestBed.inject(CommonFacade).getRelationShip(type)))).toBe(expected);
  });

  it('come together for a form, and the facade is busy until the last one', async () => {
    const facade = TestBed.inject(CommonFacade);
    // `firstValueFrom` subscribes at once, so the requests are out before they are answered below.
    const form = firstValueFrom(
      forkJoin([facade.getOccupations('2'), facade.getPrimaryIncomeAmount(), facade.getSourceOfWealth()]),
    );
    bank.expectOne('/api/private/v1/occupations/2').flush([{ key: '64', description: 'No occupation' }]);
    expect(facade.loader$.value).toBe(true);
    bank.expectOne('/api/private/v1/monthly_incomes_information').flush([]);
    const [occupations, , wealth] = await form;
    expect(keys(occupations)).toBe('64');
    expect(keys(wealth)).toContain('0003 004 0005');
    expect(facade.loader$.value).toBe(false);
  });

  it('forgets whose id was checked when the customer leaves', () => {
    const facade = TestBed.inject(CommonFacade);
    facade.nationalID = '1000000016';
    // The facade has to exist before the event, and the check follows without waiting, so the
    // reset must be synchronous.
    TestBed.inject(SessionEnd).ended$.next('logout');
    expect(facade.nationalID).toBe('');
  });
});
