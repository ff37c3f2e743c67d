/*
 * Renders the rows component with a single row labelled "Paid" and looks for that label in the
 * output to tell whether the row was kept or left out.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { type DetailRow, DetailRowsComponent } from './detail-rows.component';

it.each<[string, Partial<DetailRow>, boolean]>([
  ['a text', { valueKey: 'Virtual card' }, true],
  ['a text with its figures', { valueKey: 'paid', params: { from: 0, to: 5 } }, true],
  ['a text without one of them', { valueKey: 'paid', params: { from: undefined, to: 5 } }, false],
  ['null in place of one', { valueKey: 'paid', params: { from: 2, to: null } }, false],
  ['a number that is none', { valueKey: 'paid', params: { from: NaN, to: 5 } }, false],
  ['nothing', { value: undefined }, false],
])('a row with %s', async (_, row, isShown) => {
  // The text names both figures, so a row that lacks either one is expected to vanish as a whole,
  // while the 0 in the second case counts as a figure.
  TestBed.configureTestingModule({ providers: [provideTestTexts({ paid: '{{from}} of {{to}}' })] });
  const fixture = TestBed.createComponent(DetailRowsComponent);
  fixture.componentRef.setInput('rows', [{ label: 'Paid', ...row }]);
  await fixture.whenStable();
  expect((fixture.nativeElement as HTMLElement).textContent.includes('Paid')).toBe(isShown);
});
