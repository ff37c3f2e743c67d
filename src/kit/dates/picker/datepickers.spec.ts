/*
 * Drives the phone calendar, the desktop popup and the wheels through QuiDatepickerService, and
 * checks them by what the document shows and what the field model holds. Each test opens a picker
 * with open, acts on its elements with clicks or key events, and waits for the application to
 * settle before it reads again. The helpers query the whole document instead of a fixture, because
 * the pickers render outside one. Today is fixed at 15 June 2025, and expectations without a
 * default value or bounds rest on that day.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { ApplicationRef } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';

import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiDate, QuiDateRange, QuiDateStruct, QuiGregorianDate } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { QuiDatepickerOwner, QuiDatepickerService } from './datepicker.service';

/**
 * Takes the month as people count it and passes it on counted from zero: day(2025, 3, 1) gives the
 * struct month 2, which is 1 March 2025.
 */
const day = (year: number, month: number, date: number) =>
  new QuiGregorianDate(null, new QuiDateStruct(year, month - 1, date));
const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];
/**
 * The non-null assertion exists only for the compiler, so a missing element throws here and fails
 * the test. The wait lets the effects of the click reach the document before the next query.
 */
const click = async (element: HTMLElement | undefined) => {
  element!.click();
  await TestBed.inject(ApplicationRef).whenStable();
};
const write = (date?: QuiDate | null) => TestBed.inject(QuiDateService).toString(date);
/**
 * A missing date is written as nothing: a period with only its start reads 10/06/2025- and a
 * complete one 10/06/2025-12/06/2025.
 */
const writeRange = ({ value }: QuiDateRangeFieldModel) => `${write(value?.from)}-${write(value?.to)}`;

async function open(how: 'show' | 'showIosDatepicker' | 'showDesktopDatepicker', owner: QuiDatepickerOwner) {
  const ref: QuiPickerRef = TestBed.inject(QuiDatepickerService)[how](owner, document.createElement('div'));
  // The picker's component is attached asynchronously, so its elements are not there yet when the
  // service returns. A day button tells that a calendar is up, the sheet element that the wheels
  // are.
  await vi.waitFor(() => expect(document.querySelector('[data-day], qui-wheel-sheet')).not.toBeNull(), 4000);
  await TestBed.inject(ApplicationRef).whenStable();
  return ref;
}

// Fields fetch their pickers when they are first opened; here they are there before the clock of a test runs.
beforeAll(
  () =>
    Promise.all([
      import('./mobile-calendar.component'),
      import('./desktop-datepicker.component'),
      import('./wheel-datepicker.component'),
    ]),
  60_000,
);

describe('datepickers', () => {
  beforeEach(() => {
    // Every media query matches, reduced motion among them, so riseAgain in the wheel sheet
    // returns before it calls animate.
    vi.stubGlobal('matchMedia', () => ({ matches: true }));
    // Only Date is replaced; timeouts and promises run as usual, so pickers load and leave in real
    // time. The month counts from zero, so 5 is June.
    vi.useFakeTimers({ now: new Date(2025, 5, 15), toFake: ['Date'] });
    TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting(), provideRouter([])] });
  });
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });

  describe('the calendar of phones', () => {
    const months = () => all('.qui-datepicker-modal__month-name').map((name) => name.textContent?.trim());
    // The comma and blank before the label keep 5 June 2025 from also matching the button of
    // Sunday, 15 June 2025.
    const dayButton = (label: string) => all('[data-day]').find((button) => button.ariaLabel?.endsWith(`, ${label}`));

    // With months counted from zero, one below 4 brings the year before and one above 7 the year
    // after. February is 1 and adds 2024, June is 5 and adds none, October is 9 and adds 2026.
    it.each([
      [2, ['January 2024', 'December 2025']],
      [6, ['January 2025', 'December 2025']],
      [10, ['January 2025', 'December 2026']],
    ])('opened in month %d it has the months around', async (month, expected) => {
      // Has to come before the picker opens, since the years to show are worked out when the
      // component is created.
      vi.setSystemTime(new Date(2025, month - 1, 15));
      const ref = await open('show', { model: new QuiDateFieldModel() });
      expect([months()[0], months().at(-1)]).toEqual(expected);
      ref.close();
    });

    it('shows no months beyond the bounds, and opens where a day can be taken', async () => {
      // Both bounds lie inside a month, and such a month is still listed whole. Today lies before
      // the first bound, so the calendar has to open in March 2026 instead.
      const model = new QuiDateFieldModel({ minDate: day(2026, 3, 15), maxDate: day(2026, 5, 2) });
      const ref = await open('show', { model });
      expect(months()).toEqual(['March 2026', 'April 2026', 'May 2026']);
      // 14 March is drawn but lies before minDate, so pressing it neither sets a value nor closes
      // the sheet.
      await click(dayButton('14 March 2026'));
      expect([model.value, ref.isOpen()]).toEqual([undefined, true]);
      await click(dayButton('15 March 2026'));
      expect([write(model.value), ref.isOpen()]).toEqual(['15/03/2026', false]);
    });

    it('reaches a far year through its months and years', async () => {
      const ref = await open('show', { model: new QuiDateFieldModel() });
      const tap = (text: string) => click(all('button').find((button) => button.textContent?.trim() === text));
      // Each tap brings up the page that the next one needs, so they run one after another. The
      // text must match exactly, which keeps 2025 apart from June 2025.
      for (const text of ['June 2025', '2025', '2021']) await tap(text);
      await tap('Feb');
      // February 2021 is early in its year, so 2020 is listed with it.
      expect([months()[0], months().at(-1)]).toEqual(['January 2020', 'December 2021']);
      ref.close();
    });

    it('picks a period: a day before the start moves it, a third day begins anew', async () => {
      const model = new QuiDateRangeFieldModel();
      const ref = await open('show', { model });
      // Queried anew at each call. A complete period does not close the phone calendar by itself,
      // so this last button has to.
      const done = () => all('.qui-datepicker-modal__actions button').at(-1)!;
      const seen: string[] = [];
      // 10 starts a period, 5 lies before it and becomes the start, 12 ends it, 20 starts the next
      // one, and 20 again ends that as a period of one day.
      for (const date of [10, 5, 12, 20, 20]) {
        await click(dayButton(`${date} June 2025`));
        seen.push(`${writeRange(model)} ${done().ariaDisabled}`);
      }
      expect(seen).toEqual([
        '10/06/2025- true',
        '05/06/2025- true',
        '05/06/2025-12/06/2025 null',
        '20/06/2025- true',
        '20/06/2025-20/06/2025 null',
      ]);
      await click(done());
      expect(ref.isOpen()).toBe(false);
    });

    it('shows the same day in the other calendar, and the field goes on in that one', async () => {
      const model = new QuiDateFieldModel({ defaultValue: day(2025, 3, 1) });
      // Listens before the picker opens, so a change sent by the opening or by the switch of
      // calendar would be counted. The day stays the same, and none is expected.
      const heard = vi.fn();
      model.valueChange$.subscribe(heard);
      const ref = await open('show', { model });
      await click(all('input[type=radio]')[1]);
      expect(months()).toContain('Ramadan 1446');
      expect([write(model.value), heard.mock.calls.length]).toEqual(['01/09/1446', 0]);
      expect(all('.isSelected')[0].textContent?.trim()).toBe('1');
      ref.close();
    });

    it('is gone through with the arrow keys, over the end of a month', async () => {
      const ref = await open('show', { model: new QuiDateFieldModel({ defaultValue: day(2025, 6, 30) }) });
      // The keys go to whatever has the focus, so a day must have it first. From 30 June, right
      // leads to 1 July, down to 8 July and PageDown to 8 August.
      dayButton('30 June 2025')!.focus();
      for (const key of ['ArrowRight', 'ArrowDown', 'PageDown']) {
        document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
        await TestBed.inject(ApplicationRef).whenStable();
      }
      expect(document.activeElement?.ariaLabel).toBe('Friday, 8 August 2025');
      ref.close();
    });
  });

  describe('the popup of desktops', () => {
    const titles = () => all('.qui-calendar-pager__title').map((title) => title.textContent?.trim());
    const tiles = () => all('.qui-month-chooser__tile');
    const arrows = () => all('.qui-calendar-pager qui-icon');

    it('pages over the end of a year, two months at a time for a period', async () => {
      const defaultValue = new QuiDateRange(day(2024, 12, 5));
      const ref = await open('showDesktopDatepicker', { model: new QuiDateRangeFieldModel({ defaultValue }) });
      expect(titles()).toEqual(['December 2024', 'January 2025']);
      // One press moves the pair by a single month: January 2025 goes from the right side to the
      // left.
      await click(arrows()[1]);
      expect(titles()).toEqual(['January 2025', 'February 2025']);
      ref.close();
    });

    it('goes from the days to the months and the years, and back to a month that can be taken', async () => {
      const model = new QuiDateFieldModel({ defaultValue: day(2024, 5, 5), minDate: day(2024, 3, 15) });
      const ref = await open('showDesktopDatepicker', { model });
      await click(all('.qui-calendar-pager__title')[0]);
      // March is only partly within the bounds, from the 15th on, and can still be chosen.
      expect(
        tiles()
          .filter((tile) => tile.ariaDisabled)
          .map((tile) => tile.textContent?.trim()),
      ).toEqual(['Jan', 'Feb']);
      await click(all('.qui-calendar-pager__title')[0]);
      expect([titles(), tiles()[0].textContent?.trim()]).toEqual([['2020 - 2031'], '2020']);
      // A page holds twelve years but the arrow moves by ten, so 2030 and 2031 are on both pages.
      await click(arrows()[1]);
      expect(titles()).toEqual(['2030 - 2041']);
      // The second tile is 2031; the third tile of the months that follow is March.
      await click(tiles()[1]);
      await click(tiles()[2]);
      expect(titles()).toEqual(['March 2031']);
      ref.close();
    });

    it('closes with the end of a period, and for a press beside it', async () => {
      const model = new QuiDateRangeFieldModel();
      const ref = await open('showDesktopDatepicker', { model });
      // The buttons count from 1 June, so index 3 is the 4th and index 5 the 6th. Unlike on
      // phones, the second press closes the picker.
      await click(all('[data-day]')[3]);
      expect([writeRange(model), ref.isOpen()]).toEqual(['04/06/2025-', true]);
      await click(all('[data-day]')[5]);
      expect([writeRange(model), ref.isOpen()]).toEqual(['04/06/2025-06/06/2025', false]);
      const other = await open('showDesktopDatepicker', { model });
      await click(document.body);
      expect(other.isOpen()).toBe(false);
    });
  });

  describe('the wheels', () => {
    const done = () => document.querySelector<HTMLButtonElement>('.qui-ios-datepicker-modal__done')!;
    const title = () => document.querySelector('.qui-wheel-sheet h2')?.textContent?.trim();
    const chosen = () => all('.qui-ios-selector [aria-selected=true]').map((option) => option.textContent?.trim());
    const turn = (wheel: string, text: string) =>
      click(all(`[aria-label="${wheel}"] [role=option]`).find((option) => option.textContent?.trim() === text));

    it('pick the start of a period, then an end that is not before it', async () => {
      const model = new QuiDateRangeFieldModel({ defaultValue: new QuiDateRange(day(2025, 6, 10), day(2025, 6, 20)) });
      const ref = await open('showIosDatepicker', { model, popupFromLabel: 'Leaving' });
      expect([title(), chosen()]).toEqual(['Leaving', ['10', 'Jun', '2025']]);
      await click(done());
      expect([title(), writeRange(model), ref.isOpen()]).toEqual(['To', '10/06/2025-', true]);
      // The wheels for the end are built anew with the start as their lower bound, so the days
      // before the 10th are gone.
      expect(all('[aria-label="Day"] [role=option]')[0].textContent?.trim()).toBe('10');
      await turn('Day', '12');
      await click(done());
      expect([writeRange(model), ref.isOpen()]).toEqual(['10/06/2025-12/06/2025', false]);
    });

    it('keep the month when the year changes, or the nearest one on offer, and refuse what the field refuses', async () => {
      const model = new QuiDateFieldModel({
        defaultValue: day(2025, 6, 30),
        minDate: day(2024, 8, 5),
        maxDate: day(2026, 2, 10),
        // Refuses the 10th of each month, which is also the day of maxDate, so the wheels can
        // stand on a day that may not be taken.
        allowGregorianDate: ({ day }) => day !== 10,
      });
      const ref = await open('showIosDatepicker', { model });
      await turn('Year', '2024');
      // June 2024 lies before minDate, so the month moves to August, the nearest on offer, and day
      // 30 still exists there.
      expect(chosen()).toEqual(['30', 'Aug', '2024']);
      await turn('Year', '2026');
      // 2026 offers only January and February, so August becomes February, and day 30 becomes 10,
      // the last day within maxDate.
      expect(chosen()).toEqual(['10', 'Feb', '2026']);
      expect(done().disabled).toBe(true);
      await turn('Day', '9');
      await click(done());
      expect([write(model.value), ref.isOpen()]).toEqual(['09/02/2026', false]);
    });
  });
});
