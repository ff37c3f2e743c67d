/*
 * Renders the review with different sets of rows and checks what its text begins with. In the
 * first three cases the fee is handed in first but must come out after the sum, which shows that
 * the marks on the rows decide what leads, not their order.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { amountOf } from '../money/money';
import { type DetailRow } from '../rows/detail-rows.component';
import { ReviewFactsComponent } from './review-facts.component';

const total: DetailRow = { label: 'Total', value: amountOf(100.58), isTotal: true };
const payee: DetailRow = { label: 'To', value: 'Ali Hassan Abdulrahman', note: '1234', isPayee: true };
const fee: DetailRow = { label: 'Fee', value: amountOf(0.58) };

// In the last case the total has neither a value nor a key, so there is no sum to lead with. All
// rows then keep their given order, and the text starts with the payee's label.
it.each([
  ['who is paid and how much', [fee, payee, total], 'Ali Hassan Abdulrahman 1234 100.58 SAR Fee 0.58 SAR'],
  ['the name of the total, where nobody is', [fee, total], 'Total 100.58 SAR Fee 0.58 SAR'],
  [
    'a sum that is a fixed text',
    [fee, payee, { ...total, value: null, valueKey: '34.50 SAR' }],
    'Ali Hassan Abdulrahman 1234 34.50 SAR Fee',
  ],
  ['its first row, while no sum is known', [payee, { ...total, value: null }, fee], 'To Ali Hassan'],
])('a review begins with %s', async (_, rows, expected) => {
  TestBed.configureTestingModule({ providers: [provideTestTexts({ 'common.units.riyal': 'SAR' })] });
  const fixture = TestBed.createComponent(ReviewFactsComponent);
  fixture.componentRef.setInput('rows', rows);
  await fixture.whenStable();
  // Blanks are removed on both sides, so that only the characters and their order count, not the
  // spacing of the templates.
  const compact = (text: string) => text.replace(/\s/g, '');
  expect(compact((fixture.nativeElement as HTMLElement).textContent).startsWith(compact(expected))).toBe(true);
});
