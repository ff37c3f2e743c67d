/*
 * Feeds the QR component a string, an options object and nothing in turn, and compares the paths
 * that it draws.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiQrComponent } from './qr.component';

it('draws one code for the latest text and none without a text', async () => {
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  const fixture = TestBed.createComponent(QuiQrComponent);
  const show = async (options: unknown) => {
    fixture.componentRef.setInput('options', options);
    // The drawing code is loaded on demand, so the path is there only once the fixture is stable.
    await fixture.whenStable();
    return [...(fixture.nativeElement as HTMLElement).querySelectorAll('path')].map((path) => path.getAttribute('d'));
  };
  const [first] = await show('account 1');
  const [second, ...others] = await show({ text: 'حساب', correctLevel: 'H' });
  // The corner square of a QR code is dark, so the path begins at 0 0.
  expect(first).toMatch(/^M0 0h1v1h-1z/);
  expect(second).not.toBe(first);
  expect(others).toEqual([]);
  expect(await show(undefined)).toEqual([]);
});
