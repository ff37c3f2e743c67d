/*
 * Renders the card result page once with the kiosk reference number 9572 and once without a
 * number. The local notification util is replaced by an object that records each scheduled text,
 * so the test can check both the notice and the lead on the page.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';
import { LocalNotificationUtil } from '#native/notifications/local-notification.util';

import { CardResultComponent } from './card-result.component';

it.each([
  ['9572', ['Print it with 9572']],
  [undefined, []],
])('speaks of the reference number %s for a kiosk only when there is one', async (referenceNumber, notices) => {
  const told: (string | undefined)[] = [];
  // Keeps just the text, so a notice that is scheduled twice would show up as a second entry.
  const localNotifications = { schedule: ({ text }: { text?: string }) => told.push(text) };
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts({ notice: 'Print it with {{referenceNumber}}' }),
      { provide: LocalNotificationUtil, useValue: localNotifications },
    ],
  });
  const fixture = TestBed.createComponent(CardResultComponent);
  fixture.componentRef.setInput('heading', 'Ready to print');
  fixture.componentRef.setInput('lead', 'Enter this number at a kiosk.');
  fixture.componentRef.setInput('texts', { kioskNotice: 'notice' });
  fixture.componentRef.setInput('kiosk', { referenceNumber, noticeTitle: 'Ready' });
  await fixture.whenStable();
  expect(told).toEqual(notices);
  // The lead is expected with 9572 and must be gone with undefined, although it is set both times.
  expect((fixture.nativeElement as HTMLElement).textContent.includes('Enter this number')).toBe(!!referenceNumber);
});
