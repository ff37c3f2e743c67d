/*
 * Checks how the facade filters and sorts calls, using a faked answer from the bank.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';

import { callTime } from './pages/landing/call-time';
import { RelationshipManagerFacade } from './relationship-manager.facade';

it('lists the calls ahead in their order, in whatever form their dates come', () => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
  TestBed.inject(OAuthToken).parse({ access_token: 'a', refresh_token: 'r', expires_in: 300, token_type: 'Bearer' });
  const found: (string | undefined)[] = [];
  // Subscribing comes before expectOne, because the request goes out on subscription.
  TestBed.inject(RelationshipManagerFacade)
    .loadVideoCallDetails()
    .subscribe((calls) => found.push(...calls.map(({ dueDate }) => callTime(dueDate))));
  const dueDates = ['2099-11-09T14:30:00', '5/3/2099 9:05:00', '09/11/2099', '01/01/2020 10:00', 'soon', undefined];
  TestBed.inject(HttpTestingController)
    .expectOne(({ url }) => /video/i.test(url))
    .flush(dueDates.map((dueDate) => ({ dueDate })));
  // The fifth of March comes first, as days precede months. "09/11/2099" counts as midnight and so
  // precedes 14:30 of that day. The call of 2020 and the two without a readable date are gone.
  expect(found).toEqual(['09:05', undefined, '14:30']);
});
