/*
 * Checks that each tap on the top-up button hands over the new number again. The component and
 * MobileFacade are real, while the flow is replaced by a stub that takes the choice at the moment
 * the event arrives, as a started top-up would.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';

import { MobileFacade } from '../../mobiles/mobile.facade';
import { AddMobileFacade } from '../add-mobile.facade';
import { AddMobileSuccessComponent } from './add-mobile-success.component';

it('starts a top-up with the new number at every tap: the page of the first one may never come', async () => {
  const mobile = new BillDetail({ subscription: '966540000011' });
  const started: unknown[] = [];
  TestBed.configureTestingModule({
    providers: [
      provideConnection(),
      provideHttpClientTesting(),
      provideTestTexts(),
      { provide: ActiveFlow, useValue: { sendEvent: () => started.push(TestBed.inject(MobileFacade).takeChoice()) } },
      { provide: AddMobileFacade, useValue: { draft: {}, getCreatedMobile: () => of(mobile) } },
    ],
  });
  const fixture = TestBed.createComponent(AddMobileSuccessComponent);
  // The buttons can be looked up only once the template is rendered.
  await fixture.whenStable();
  const buttons = [...(fixture.nativeElement as HTMLElement).querySelectorAll('button')];
  const topUp = buttons.find(({ textContent }) => textContent.includes('rechargeMobile'));
  // If the button isn't found, neither click happens, and the empty list fails the expectation
  // below.
  topUp?.click();
  topUp?.click();
  expect(started).toEqual([[mobile], [mobile]]);
});
