/*
 * Exercises the time field and the date-time field through the DOM, from the text on the button to
 * the wheels and the value left in the model. The create helper renders a field for a model, and
 * openWheels clicks it and returns functions that read or turn the wheels by their labels. The
 * date-time tests fix the current date because the picker's starting moment depends on it. Steps
 * await a stable fixture before reading, since the offer of one wheel depends on the others.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { Type } from '@angular/core';
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';

import { QuiBaseFieldModel } from '#kit/forms/models/base-field.model';
import {
  QuiDateTimeFieldModel,
  QuiDateTimeFieldModelParams,
  QuiMeridiem,
  QuiTimeFieldModel,
  QuiTimeFieldModelParams,
} from '#kit/forms/models/time-field.models';
import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiDateStruct, QuiGregorianDate, QuiUmmalquraDate } from '../values/date';
import { QuiDateTime } from '../values/date-time';
import { createTime } from './clock';
import { QuiDateTimePickerFieldComponent } from './date-time-picker-field.component';
import { QuiTimepickerFieldComponent } from './timepicker-field.component';

/**
 * The month counts from 0, so the 5 stands for June and moment(15, 9, 30) is 15 June 2025, 9:30.
 */
const moment = (day: number, hour: number, minutes: number) =>
  new QuiDateTime(null, {
    date: new QuiGregorianDate(null, new QuiDateStruct(2025, 5, day)),
    time: createTime(hour, minutes),
  });

async function create(component: Type<unknown>, model: QuiBaseFieldModel, inputType = 'iOS') {
  // Every media query matches in these tests; the afterEach of each group removes the stub again.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting(), provideRouter([])] });
  const fixture = TestBed.createComponent(component);
  // The inputs have to be set before the first wait, because the field computes its text from the
  // model.
  fixture.componentRef.setInput('model', model);
  fixture.componentRef.setInput('inputType', inputType);
  await fixture.whenStable();
  const field = (fixture.nativeElement as HTMLElement).querySelector('button')!;
  // The text is a function so that a test reads it anew after the picker has changed the model.
  return { fixture, field, text: () => field.textContent?.trim() };
}

/** Opens the wheels of a field and reads or turns them by the names that screen readers say. */
async function openWheels(fixture: ComponentFixture<unknown>, field: HTMLElement) {
  field.click();
  // The picker component comes through a dynamic import, so the sheet is not there right after the
  // click.
  await vi.waitFor(() => expect(document.querySelector('qui-wheel-sheet')).not.toBeNull(), 4000);
  await fixture.whenStable();
  // Finds a wheel by its translated label, such as "Hour", so the names in the tests must match
  // the test texts.
  const wheel = (name: string) => document.querySelector<HTMLElement>(`[role=listbox][aria-label="${name}"]`)!;
  const options = (name: string) => [...wheel(name).querySelectorAll<HTMLElement>('[role=option]')];
  const done = () => document.querySelector<HTMLButtonElement>('[class*=__done]')!;
  return {
    /** Each option once, although a short wheel repeats them. */
    offered: (name: string) => [...new Set(options(name).map((option) => option.textContent?.trim()))],
    // Gives the selected options in document order: day, month, year, hour, minute, or hour,
    // minute and meridiem for a time alone.
    chosen: () =>
      [...document.querySelectorAll('.qui-ios-selector [aria-selected=true]')].map((option) =>
        option.textContent?.trim(),
      ),
    // Clicks the first option with exactly this text. A text that is not on offer makes the click
    // throw, so the test fails there.
    turn: async (name: string, text: string) => {
      options(name)
        .find((option) => option.textContent?.trim() === text)!
        .click();
      // The other wheels may get a new offer from this turn, so they are only read after this
      // wait.
      await fixture.whenStable();
    },
    done,
    finish: async () => {
      done().click();
      await fixture.whenStable();
    },
  };
}

// Fields fetch their pickers when they are first opened; here they are there before the clock of a test runs.
beforeAll(() => Promise.all([import('./timepicker.component'), import('./date-time-picker.component')]), 60_000);

describe('qui-timepicker-field', () => {
  afterEach(() => vi.unstubAllGlobals());

  // Leaving out inputType passes undefined on, which makes create fall back to 'iOS'.
  const createField = async (params: QuiTimeFieldModelParams, inputType?: string) => {
    const model = new QuiTimeFieldModel(params);
    return { model, ...(await create(QuiTimepickerFieldComponent, model, inputType)) };
  };

  // The rows cover which meridiem wins. An hour above 12 is PM even when the field says AM
  // (23:59), otherwise the field's own meridiem counts (9:30 with PM), and hour 0 without one is
  // written with no meridiem at all.
  it.each<[number, number, QuiMeridiem | undefined, string]>([
    [0, 5, 'AM', '12:05 AM'],
    [0, 5, undefined, '12:05'],
    [13, 5, undefined, '1:05 PM'],
    [23, 59, 'AM', '11:59 PM'],
    [9, 30, 'PM', '9:30 PM'],
    [12, 0, undefined, '12:00 PM'],
  ])('writes %d:%d with the meridiem %s as "%s"', async (hour, minutes, meridiem, expected) => {
    const { text } = await createField({ defaultValue: createTime(hour, minutes), meridiem, timeFormat: '12-hour' });
    expect(text()).toBe(expected);
  });

  // Only two kinds of time change: 12 AM becomes hour 0, and PM hours below 12 gain twelve, so
  // 3:15 PM gives 15:15. 3:15 AM and 12:30 PM keep their numbers.
  it.each<[number, number, QuiMeridiem, string]>([
    [12, 30, 'AM', '0:30'],
    [12, 0, 'AM', '0:00'],
    [3, 15, 'PM', '15:15'],
    [3, 15, 'AM', '3:15'],
    [12, 30, 'PM', '12:30'],
  ])('carries %d:%d %s over to 24 hours', async (hour, minutes, meridiem, expected) => {
    const { model } = await createField({ defaultValue: createTime(hour, minutes), meridiem, timeFormat: '12-hour' });
    // The field listens to the model's changes and converts the value at once, so the next line
    // can read it without waiting.
    model.timeFormat = '24-hour';
    expect(model.value?.toString()).toBe(expected);
  });

  it('has no picker but the wheels', async () => {
    // The mock keeps the expected warning out of the test output and records it for the assertion.
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const { field } = await createField({}, 'default');
    field.click();
    expect(warn).toHaveBeenCalledWith('Default timepicker not yet developed');
  });

  it('takes what the wheels show, unless the field refuses it', async () => {
    const { model, fixture, field, text } = await createField({
      defaultValue: createTime(0, 20),
      timeFormat: '12-hour',
      minutesInterval: 15,
      // Refuses only hour 9 of 24, so 9 AM blocks Done while 9 PM, which is hour 21, passes.
      allowTime: ({ hour }) => hour !== 9,
    });
    const wheels = await openWheels(fixture, field);
    // The default of 0:20 is rounded up to 0:30 in steps of 15, and hour 0 stands on the wheel as
    // 12 AM.
    expect(wheels.chosen()).toEqual(['12', '30', 'AM']);
    await wheels.turn('Hour', '9');
    expect(wheels.done().disabled).toBe(true);
    await wheels.turn('Morning or afternoon', 'PM');
    await wheels.finish();
    // The model keeps the time with 24 hours although the field shows twelve.
    expect([text(), model.value?.toString()]).toEqual(['9:30 PM', '21:30']);
  });
});

describe('qui-date-time-picker-field', () => {
  // Only Date is faked. Real timers keep running, which the polling in openWheels relies on. The 5
  // is June here too.
  beforeEach(() => vi.useFakeTimers({ now: new Date(2025, 5, 15, 10, 7), toFake: ['Date'] }));
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });

  const openField = async (params: QuiDateTimeFieldModelParams) => {
    const model = new QuiDateTimeFieldModel({ minutesInterval: 15, ...params });
    const { fixture, field, text } = await create(QuiDateTimePickerFieldComponent, model);
    return { model, text, ...(await openWheels(fixture, field)) };
  };

  // In steps of 15 minutes 10:07 goes to 10:15, 10:46 passes the hour to 11:00, and 23:50 passes
  // midnight to 0:00 on the 16th.
  it.each([
    [10, 7, ['15', 'Jun', '2025', '10', '15']],
    [10, 46, ['15', 'Jun', '2025', '11', '00']],
    [23, 50, ['16', 'Jun', '2025', '0', '00']],
  ])('proposes the next moment on offer at %d:%d', async (hour, minutes, expected) => {
    // The clock must be set before the field opens, because the picker reads the current time
    // while it is constructed.
    vi.setSystemTime(new Date(2025, 5, 15, hour, minutes));
    expect((await openField({ minDateTime: moment(15, 0, 0) })).chosen()).toEqual(expected);
  });

  it('offers only what lies within the limits, on their days', async () => {
    const { offered, turn } = await openField({ minDateTime: moment(15, 9, 30), maxDateTime: moment(16, 18, 30) });
    // Hour 9 is on offer although 9:00 is too early, since 9:30 and 9:45 are within the limits.
    expect([offered('Hour')[0], offered('Hour').at(-1)]).toEqual(['9', '23']);
    await turn('Hour', '9');
    expect(offered('Minute')).toEqual(['30', '45']);
    await turn('Day', '16');
    // On the 16th the lower limit no longer cuts anything off, and the upper one ends the hours at
    // 18.
    expect([offered('Hour')[0], offered('Hour').at(-1)]).toEqual(['0', '18']);
    await turn('Hour', '18');
    expect(offered('Minute')).toEqual(['00', '15', '30']);
  });

  it('reaches the afternoon with twelve hours', async () => {
    const minDateTime = moment(15, 15, 0);
    const params = { timeFormat: '12-hour', minDateTime, maxDateTime: moment(16, 18, 0) } as const;
    const { offered, turn, finish, model, text } = await openField(params);
    // The offer runs from 15:00 to 23:45, so the wheel shows 3 to 11. The wheels start at 10:15,
    // and hour 10 exists here only as 22:00, which leaves PM as the only half.
    expect([offered('Hour')[0], offered('Morning or afternoon')]).toEqual(['3', ['PM']]);
    await turn('Hour', '4');
    await finish();
    expect([model.value?.toString(), text()]).toEqual(['15/06/2025 16:15', '15/06/2025 4:15 PM']);
  });

  it('gives a date of the field’s calendar and leaves the value alone until Done', async () => {
    // Month 0 is the first of the Hijri year, shown as "Muh." on the wheel, so this refuses that
    // month alone.
    const allowUmmalquraDateTime = vi.fn((date: QuiUmmalquraDate) => date.month !== 0);
    const { model, done, turn, finish } = await openField({ calendarType: 'ummalqura', allowUmmalquraDateTime });
    await turn('Month', 'Muh.');
    expect([done().disabled, model.value]).toEqual([true, undefined]);
    await turn('Month', 'Saf.');
    await finish();
    expect(model.value?.date).toBeInstanceOf(QuiUmmalquraDate);
    // 15 June 2025 is 19 Dhu al-Hijja 1446; turning only the month keeps day and year. The text
    // counts months from 1, hence 02 for "Saf.".
    expect(model.value?.toString()).toBe('19/02/1446 10:15');
  });
});
