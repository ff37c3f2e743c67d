/*
 * Renders the result page with known texts and reads the finished DOM, once for the handling of
 * markup and once for the order of the buttons. Inputs are set before `whenStable`, so the page is
 * checked with all of them in place.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { GenericResultPageComponent } from './generic-result-page.component';

it('shows emphasis of a text as emphasis, and what somebody typed as it was typed', async () => {
  TestBed.configureTestingModule({ providers: [provideTestTexts({ sent: 'Sent to <b>{{name}}</b>' })] });
  const fixture = TestBed.createComponent(GenericResultPageComponent);
  fixture.componentRef.setInput('title', 'sent');
  // Parameters are escaped before they enter the text, so the `<i>` appears as characters inside
  // the real `<b>`.
  fixture.componentRef.setInput('params', { name: 'Tom & <i>Sons</i>' });
  // A tag that is not emphasis must come out as readable text, not as an element.
  fixture.componentRef.setInput('desc', 'From the bank <img src="x" onerror="alert(1)">');
  await fixture.whenStable();
  const page = fixture.nativeElement as HTMLElement;
  expect(page.querySelector('b')?.textContent).toBe('Tom & <i>Sons</i>');
  expect(page.querySelector('p')?.textContent).toContain('<img');
});

// No look sets `actionHelps`, so the look alone decides: "failure" and "info" put the action
// first, "checkmark" puts Done first.
it.each([
  ['checkmark', 'Done, View receipt'],
  ['failure', 'Try again, Done'],
  ['info', 'Try again, Done'],
])('leads with the step that helps, where there is one (%s)', async (look, expected) => {
  TestBed.configureTestingModule({ providers: [provideTestTexts({ 'common.buttons.done': 'Done' })] });
  const fixture = TestBed.createComponent(GenericResultPageComponent);
  fixture.componentRef.setInput('iconType', look);
  fixture.componentRef.setInput('actionText', look === 'checkmark' ? 'View receipt' : 'Try again');
  await fixture.whenStable();
  const buttons = [...(fixture.nativeElement as HTMLElement).querySelectorAll('button')];
  expect(buttons.map(({ textContent }) => textContent.trim()).join(', ')).toBe(expected);
  // The dark style belongs to the first place, whichever button stands there.
  expect(buttons.map(({ className }) => className.includes('primary'))).toEqual([true, false]);
});
