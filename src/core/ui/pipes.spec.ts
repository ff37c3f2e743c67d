/*
 * Runs nine pipes through one shared table. Each group holds a name, a pipe class and its cases,
 * and each case lists the input, the expected result and then any further arguments of transform.
 * A new case is one more row and needs no code.
 */
import { PipeTransform, Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TranslateService } from '@ngx-translate/core';

import { AmountPipe } from './amount.pipe';
import { DateAndTimeFormatPipe } from './date-and-time-format.pipe';
import { HighlightSearchPipe } from './highlight-search.pipe';
import { IbanPipe } from './iban.pipe';
import { OnlyEmphasisPipe } from './markup';
import { MaskedNumberPipe } from './masked-number.pipe';
import { RemovePreColonTextPipe } from './remove-pre-colon-text.pipe';
import { RemoveTimeFromDatePipe } from './remove-time-from-date.pipe';
import { TruncateTextPipe } from './truncate-text.pipe';

/**
 * Repeats the exact markup of HighlightSearchPipe, single quotes included, because results are
 * compared character by character.
 */
const mark = (text: string) => `<span class='highlight'>${text}</span>`;

// The less obvious rows fix the order of steps. With 'A&B 38' and the search '38', the text is cut
// at matches before it is escaped, so the 38 inside '&#38;' stays unmarked. Marks already in the
// text are removed first, and '.*' is searched for literally, so it finds nothing in 'Water bill'.
// The masked number needs nine digits in a row: '123456789' is masked, while '12345678' and a
// number broken up by spaces give an empty text.
describe.each<[string, Type<PipeTransform>, [unknown, string | undefined, ...unknown[]][]]>([
  [
    'dateAndTimeFormat',
    DateAndTimeFormatPipe,
    [
      ['2021-05-09T14:30:00', '9 May 2021 at 14:30'],
      ['2021-05-09t08:05', '9 May 2021 at 08:05'],
      ['2021-05-09', '2021-05-09'],
      ['Today', 'Today'],
      ['', undefined],
    ],
  ],
  [
    'removeTimeFromDate',
    RemoveTimeFromDatePipe,
    [
      ['2021-05-09T00:00:00', '2021-05-09'],
      ['2021-05-09', '2021-05-09'],
      [undefined, undefined],
    ],
  ],
  [
    'removePreColonText',
    RemovePreColonTextPipe,
    [
      ['12: Water', 'Water'],
      ['a: b: c', 'b'],
      ['Ref:', ''],
      ['Water', 'Water'],
      [undefined, undefined],
    ],
  ],
  [
    'iban',
    IbanPipe,
    [
      ['SA4420000001234567891234', 'SA44 2000 0001 2345 6789 1234'],
      ['SA44 2000 0001 2345 6789 1234', 'SA44 2000 0001 2345 6789 1234'],
      ['12345', '1234 5'],
      ['', ''],
      [undefined, undefined],
    ],
  ],
  [
    'amount',
    AmountPipe,
    [
      [{ display: '1,250.00', currency: 'SAR' }, '1,250.00 SAR'],
      [{ currency: 'SAR' }, 'SAR'],
      [undefined, ''],
    ],
  ],
  [
    'maskedNumber',
    MaskedNumberPipe,
    [
      ['4000123412341234', '4000 *** *** 1234'],
      ['Card 4000123412341234, main', 'Card 4000 *** *** 1234, main'],
      ['123456789', '1234 *** *** 6789'],
      ['12345678', ''],
      ['4000 1234 1234 1234', ''],
      [undefined, ''],
    ],
  ],
  [
    'highlightSearch',
    HighlightSearchPipe,
    [
      ['Water bill, water meter', `${mark('Water')} bill, ${mark('water')} meter`, 'WATER'],
      ['Fee (monthly) $&', `Fee ${mark('(')}monthly) $&#38;`, '('],
      ['<img src=x>Water', `&#60;img src=x&#62;${mark('Water')}`, 'water'],
      ['<a href=x>', `${mark('&#60;a')} href=x&#62;`, '<a'],
      ['<a href=x>', '&#60;a href=x&#62;', ''],
      ['A&B 38', `A&#38;B ${mark('38')}`, '38'],
      [`${mark('Water')} bill`, `Water ${mark('bill')}`, 'bill'],
      [`${mark('Water')} bill`, 'Water bill', '.*'],
      ['Water', 'Water', ''],
      [undefined, undefined, 'x'],
    ],
  ],
  [
    'onlyEmphasis',
    OnlyEmphasisPipe,
    [
      ['Sent<br /><b>5</b> to <bdi dir="ltr">x</bdi>', 'Sent<br /><b>5</b> to <bdi dir="ltr">x</bdi>'],
      ['<img src=x><a href="x">y</a>', '&#60;img src=x>&#60;a href="x">y&#60;/a>'],
      ['<b class="x">', '&#60;b class="x">'],
    ],
  ],
  [
    'truncateText',
    TruncateTextPipe,
    [
      ['abcdef', 'abc...', 3],
      ['abc', 'abc', 3],
      ['abc', '...', 0],
      ['abc', 'abc', undefined],
    ],
  ],
])('%s', (name, pipe: Type<PipeTransform>, cases) => {
  // The rest parameter collects what follows the expected value, such as the search text or the
  // maximum length; most pipes get nothing there.
  it.each(cases)('shows %o as %o', (value, shown, ...settings) => {
    TestBed.configureTestingModule({
      providers: [
        pipe,
        { provide: TranslateService, useValue: { instant: (key: string) => key.replace('common.', '') } },
      ],
    });
    // toBe keeps undefined and '' apart, so the rows also fix which of the two a pipe gives for
    // missing input.
    expect(TestBed.inject(pipe).transform(value, ...settings)).toBe(shown);
  });
});
