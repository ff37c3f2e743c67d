/*
 * Tests the two date fields through their real inputs: text is typed, then the model, the text of
 * the input and the messages are compared. Both suites build their field with `create`, which
 * renders a component around a model and returns helpers bound to it. The first suite covers a
 * single day with its limits and refusals, the second the way the two ends of a period depend on
 * each other.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import {
  QuiDateFieldModel,
  QuiDateFieldModelParams,
  QuiDateRangeFieldModel,
  QuiDateRangeFieldModelParams,
} from '#kit/forms/models/date-field.models';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { pressBackspace, typeText } from '#kit/forms/testing/typing';
import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiDate, QuiDateRange, QuiDateStruct, QuiGregorianDate } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { QuiDatepickerFieldComponent } from './datepicker-field.component';
import { QuiDatepickerRangeFieldComponent } from './datepicker-range-field.component';

/**
 * Takes months from 1, as people write them, while the struct counts from 0: `day(2025, 6, 1)` is
 * 1 June.
 */
const day = (year: number, month: number, date: number) =>
  new QuiGregorianDate(null, new QuiDateStruct(year, month - 1, date));

/**
 * The model is set before the first wait because a required input throws when it is read without a
 * value. The inputs are looked up after that wait, once they are rendered.
 */
async function create(component: Type<unknown>, model: QuiDateFieldModel | QuiDateRangeFieldModel) {
  TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting()] });
  const fixture = TestBed.createComponent(component);
  fixture.componentRef.setInput('model', model);
  await fixture.whenStable();
  const write = (date?: QuiDate | null) => TestBed.inject(QuiDateService).toString(date);
  const inputs = [...(fixture.nativeElement as HTMLElement).querySelectorAll('input')];
  const type = async (text: string, input = inputs[0]) => {
    input.value = '';
    // Setting `value` from a script fires no event, so the emptying has to be announced. The field
    // therefore hears an empty text before each new one, which drops the date it held.
    input.dispatchEvent(new InputEvent('input', { inputType: 'deleteContentBackward', bubbles: true }));
    typeText(input, text);
    await fixture.whenStable();
  };
  const shown = () => (fixture.nativeElement as HTMLElement).textContent;
  return { inputs, shown, type, write, settled: () => fixture.whenStable() };
}

describe('qui-datepicker-field', () => {
  // Only `Date` is faked, so `whenStable` can still rely on real timers. The fixed year matters
  // because typed Gregorian years are measured from the current one.
  beforeEach(() => vi.useFakeTimers({ now: new Date(2025, 5, 15), toFake: ['Date'] }));
  afterEach(() => vi.useRealTimers());

  const createField = async (params: QuiDateFieldModelParams = {}) => {
    // The required validator makes an emptied field invalid, which the table of typed dates relies
    // on.
    const model = new QuiDateFieldModel({ validators: [QuiValidators.required], ...params });
    const field = await create(QuiDatepickerFieldComponent, model);
    return { ...field, model, value: () => field.write(model.value) };
  };

  it('puts the separators while a date is typed and takes them back with the digit before them', async () => {
    const { inputs, type } = await createField();
    await type('15');
    expect(inputs[0].value).toBe('15/');
    pressBackspace(inputs[0]);
    expect(inputs[0].value).toBe('1');
    await type('١٥03');
    expect(inputs[0].value).toBe('15/03/');
  });

  // The first has eight digits but April has 30 days, the second stops at four digits and is
  // refused on blur, the third has a ninth digit.
  it.each([
    ['31042025', "This date isn't available"],
    ['3104', 'day, month and year'],
    ['010620259', 'only the day, month and year'],
  ])('says why it does not take %s, until a date is there', async (typed, message) => {
    const { inputs, type, shown, settled, model } = await createField({ defaultValue: day(2025, 6, 1) });
    await type(typed);
    inputs[0].dispatchEvent(new Event('blur'));
    await settled();
    expect(shown()).toContain(message);
    model.value = day(2025, 6, 2);
    await settled();
    expect(shown()).not.toContain(message);
  });

  // With the clock in 2025, 2100 is 75 years away and passes, while 2226 is 201 away and exceeds
  // the 200 allowed. Its `maxDate` of 2300 makes sure that the distance refuses it and not the
  // limit. 14 March 2025 is a Friday, day 5 for `getDay`.
  it.each<[string, string, string, QuiDateFieldModelParams]>([
    ['a day', '15032025', '15/03/2025', {}],
    ['more than a day', '150320259', '15/03/2025', {}],
    ['31 April', '31042025', '', {}],
    ['month 13', '01132025', '', {}],
    ['month 0', '01002025', '', {}],
    ['the last year in reach', '01012100', '01/01/2100', {}],
    ['a year out of reach', '01012226', '', { maxDate: day(2300, 1, 1) }],
    ['a day before the first one', '11032025', '', { minDate: day(2025, 3, 12) }],
    ['the first day', '12032025', '12/03/2025', { minDate: day(2025, 3, 12) }],
    ['a day that is refused', '14032025', '', { allowGregorianDate: (date) => date.getDate().getDay() !== 5 }],
    ['the last day of Ramadan', '29091446', '29/09/1446', { calendarType: 'ummalqura' }],
    ['30 in a month of 29 days', '30091446', '', { calendarType: 'ummalqura' }],
  ])('holds after %s is typed (%s): "%s"', async (_case, typed, expected, params) => {
    // Starting with a date shows that a refused one leaves the field empty instead of bringing the
    // old one back.
    const { inputs, type, model, value } = await createField({ ...params, defaultValue: day(2025, 6, 1) });
    await type(typed);
    expect([value(), inputs[0].value, model.getValid()]).toEqual([expected, expected, expected !== '']);
  });

  it('tells of a typed date once, and shows the old one again when a new one is left half typed', async () => {
    const { inputs, type, model, settled } = await createField({ defaultValue: day(2025, 6, 1) });
    const heard: unknown[] = [];
    model.valueChange$.subscribe((date) => heard.push(date));
    // This adds a ninth digit to the full date, and the two backspaces then leave it incomplete.
    // Incomplete digits never reach the model, so nothing is heard.
    typeText(inputs[0], '9');
    pressBackspace(inputs[0]);
    pressBackspace(inputs[0]);
    inputs[0].dispatchEvent(new Event('blur'));
    await settled();
    expect([inputs[0].value, heard.length]).toEqual(['01/06/2025', 0]);
    await type('02062025');
    // Emptied first, then filled.
    expect(heard.length).toBe(2);
  });
});

describe('qui-datepicker-range-field', () => {
  const createField = async (params: QuiDateRangeFieldModelParams = {}) => {
    const model = new QuiDateRangeFieldModel(params);
    const field = await create(QuiDatepickerRangeFieldComponent, model);
    const value = () => `${field.write(model.value?.from)}-${field.write(model.value?.to)}`;
    return { ...field, model, value };
  };

  // An end may equal its start. One that is refused leaves the start alone, and an end without a
  // start is kept as it is.
  it.each([
    ['a whole period', ['01062025', '05062025'], '01/06/2025-05/06/2025'],
    ['one day', ['01062025', '01062025'], '01/06/2025-01/06/2025'],
    ['an end before its start', ['05062025', '01062025'], '05/06/2025-'],
    ['only an end', ['', '05062025'], '-05/06/2025'],
    ['an end that does not exist', ['01062025', '31062025'], '01/06/2025-'],
  ])('takes %s', async (_case, [from, to], expected) => {
    const { inputs, type, value } = await createField();
    await type(from, inputs[0]);
    await type(to, inputs[1]);
    expect(value()).toBe(expected);
  });

  it('keeps the start without an end, but not an end without its start', async () => {
    const defaultValue = new QuiDateRange(day(2025, 6, 1), day(2025, 6, 5));
    const { inputs, type, value, model } = await createField({ defaultValue });
    await type('', inputs[1]);
    expect(value()).toBe('01/06/2025-');
    await type('05062025', inputs[1]);
    // `type` empties the start first, and that alone clears the whole period. So the end of 5 June
    // is gone before 9 June arrives.
    await type('09062025', inputs[0]);
    expect(value()).toBe('09/06/2025-');
    await type('', inputs[0]);
    expect(model.getIsEmpty()).toBe(true);
  });
});
