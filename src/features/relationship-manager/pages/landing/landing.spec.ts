/*
 * Drives the feedback dialogue through the real page and its sheets, once with four stars and once
 * with five. It opens the dialogue, taps a star and then Done, and looks at which sheet is left.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { ActiveFlow } from '#core/flows/active-flow';
import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { RelationshipManagerLandingComponent } from './landing.component';

/**
 * Sheets on their way out may still be in the document, so those inside a leaving element are
 * passed over.
 */
const inSheet = (selector: string) => document.querySelector<HTMLElement>(`.qui-hub:not(.qui-leaving *) ${selector}`);

afterEach(() => vi.useRealTimers());

it.each([
  { stars: 4, asksWhy: true },
  { stars: 5, asksWhy: false },
])('asks what could be better after $stars stars: $asksWhy', async ({ stars, asksWhy }) => {
  const standIns = [ActiveFlow, SystemBrowserService].map((provide) => ({ provide, useValue: {} }));
  TestBed.configureTestingModule({
    providers: [provideConnection(), provideHttpClientTesting(), provideTestTexts(), standIns],
  });
  const fixture = TestBed.createComponent(RelationshipManagerLandingComponent);
  fixture.detectChanges();
  // RxJS timers run on setInterval, so faking that pair is enough to skip the delay. Other timers
  // stay real.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  fixture.componentInstance.giveFeedback();
  vi.advanceTimersByTime(2000);

  // The tick before a click renders what the previous step changed. Without it the star or the
  // enabled button might not be there yet.
  for (const control of [`[data-test="star-${stars}"]`, '.qui-button--primary']) {
    TestBed.tick();
    inSheet(control)!.click();
  }
  TestBed.tick();
  expect(inSheet('app-rating')).toBeNull();
  expect(!!inSheet('qui-text-field')).toBe(asksWhy);
});
