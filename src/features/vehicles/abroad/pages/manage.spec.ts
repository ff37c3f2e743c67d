/*
 * Renders the manage page for several mixes of authorisations and checks the lead text, the order
 * of the cards and the state on each. The real facade fills the draft, so its ordering of the list
 * is tested along with the page.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { DriverDetail } from '#api/records/leases/auto-leases';
import { ActiveFlow } from '#core/flows/active-flow';
import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';

import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';
import texts from '../texts/en';
import { AutoLeaseDriveAbroadManageViewComponent } from './manage.component';

/**
 * Has no last day, which is what makes it pending.
 */
const jordan = { internationalAuthorizationCountries: 'Jordan' };
/**
 * The years 2999 and 2020 lie far from today, so the states do not depend on the day of the test
 * run.
 */
const oman = { internationalAuthorizationCountries: 'Oman', internationalAuthorizationExpiryDate: '2999-01-01' };
const kuwait = { internationalAuthorizationCountries: 'Kuwait', internationalAuthorizationExpiryDate: '2020-01-01' };

// The cards are expected in the reverse order of the input: Kuwait, Jordan comes out as Jordan,
// Kuwait. Jordan is then first, and its pending state sets the lead.
it.each([
  [[oman], 'is authorised to take your car abroad', ['OmanValid']],
  [[kuwait, jordan], 'latest request is still under review', ['JordanUnder review', 'KuwaitExpired']],
  [[jordan, oman], 'for some of these trips', ['OmanValid', 'JordanUnder review']],
  [[oman, jordan], 'for some of these trips', ['JordanUnder review', 'OmanValid']],
])('each authorisation abroad shows its own state: %j', async (authorizationDetails, lead, cards) => {
  TestBed.configureTestingModule({
    providers: [
      provideConnection(),
      provideHttpClientTesting(),
      provideTestTexts(texts),
      { provide: ActiveFlow, useValue: {} },
    ],
  });
  // Has to come before createComponent, because the page reads the draft while it is being
  // constructed.
  TestBed.inject(AutoLeaseDriveAbroadFacade).startFor(new DriverDetail({ authorizationDetails }));
  const fixture = TestBed.createComponent(AutoLeaseDriveAbroadManageViewComponent);
  await fixture.whenStable();
  const page: HTMLElement = fixture.nativeElement;
  const shown = [...page.querySelectorAll('app-authorisation-card')];
  expect(page.textContent).toContain(lead);
  // Country and state stand side by side in textContent without a space, hence 'JordanUnder
  // review'.
  expect(shown.map((card) => card.textContent)).toEqual(cards.map((text) => expect.stringContaining(text)));
  expect(shown.map((card) => card.matches('.valid'))).toEqual(cards.map((text) => text.endsWith('Valid')));
});
