/*
 * Runs AttributionService against a fake phone and a fake bank, and counts SDK starts and requests
 * to show that both wait for consent. On iOS the consent is a status from the phone, on Android
 * the answer stored through AdjustFacade.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { provideConnection } from '#core/http/provide-connection';
import { attributionMock } from '#native/attribution/adjust.mock';
import { useHost } from '#native/testing/use-host';
import { AdjustFacade } from '#shared/attribution/adjust.facade';

import { AttributionService } from './attribution.service';

const resource = '/api/public/v1/commons/attribution';

/** A phone with the SDK; `status` is the customer's answer to the question of iOS. */
function usePhone(platformId: string, status = 0) {
  const [started, switched] = [vi.fn(), vi.fn()];
  const sdk = {
    ...attributionMock.sdk,
    create: started,
    setEnabled: switched,
    // Answers at once, within the call, so a test can check the result right after subscribing.
    requestTrackingAuthorization: (done: (answer: number) => void) => done(status),
  };
  const device = { version: '17.1' };
  // The host has to be in place before the service is injected, because its dependencies may read
  // the platform when they are created.
  useHost({ attribution: { ...attributionMock, sdk }, device } as never, { nativeBridge: { platformId } });
  // The testing backend comes after the real connection, since the later provider wins; the other
  // way round, requests could go out for real.
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
  return {
    bank: TestBed.inject(HttpTestingController),
    service: TestBed.inject(AttributionService),
    started,
    switched,
  };
}

// The last number in a row is the expected count for both requests and SDK starts: status 3 passes
// the filter and gives 1 and 1, while 2 and 1 stop there and give 0 and 0.
it.each([
  ['allowed', 3, 1],
  ['denied', 2, 0],
  ['restricted', 1, 0],
])('on iOS, tracking that is %s', (_case, status, requests) => {
  const { bank, service, started } = usePhone('ios', status);
  service.requestTrackingAuthorization().subscribe();
  // match() returns an empty list when nothing was sent, so one line can check for 0 as well as 1;
  // expectOne would fail on 0.
  expect([bank.match(resource).length, started.mock.calls.length]).toEqual([requests, requests]);
});

it('on Android nothing starts before the customer agrees, and it stops when they change their mind', () => {
  const { bank, service, started, switched } = usePhone('android');
  service.followConsent();
  expect([bank.match(resource).length, started.mock.calls.length]).toEqual([0, 0]);
  const facade = TestBed.inject(AdjustFacade);
  facade.setCustomerConsentResponse(true);
  // expectOne also takes the request off the open list, so expectNone at the end sees only what
  // the change of mind might have sent.
  expect(bank.expectOne(resource).request.body).toMatchObject({ os: '17.1', pushId: '', deviceStore: null });
  // A session exists by now, so the no switches the SDK off; without a session it would be
  // ignored.
  facade.setCustomerConsentResponse(false);
  expect(switched).toHaveBeenLastCalledWith(false);
  bank.expectNone(resource);
});
