/*
 * Checks through the translate service what becomes of a gap in a text. A parameter that is
 * present but undefined or null empties the whole text, while a name absent from the parameters
 * empties only its gap.
 */
import { TestBed } from '@angular/core/testing';
import { TranslateService } from '@ngx-translate/core';

import { provideTestTexts } from '../testing/test-texts';

it.each([
  ['its sum', { amount: '5.00 SAR' }, 'Pay 5.00 SAR'],
  ['a sum that is still empty', { amount: '' }, 'Pay '],
  ['no sum', { amount: undefined }, ''],
  ['null for a sum', { amount: null }, ''],
  ['a sum under another name', { total: 5 }, 'Pay '],
  ['no parameters, to be filled later', undefined, 'Pay {{amount}}'],
])('a text with %s', (_, params, expected) => {
  TestBed.configureTestingModule({ providers: [provideTestTexts({ pay: 'Pay {{amount}}' })] });
  expect(TestBed.inject(TranslateService).instant('pay', params)).toBe(expected);
});
