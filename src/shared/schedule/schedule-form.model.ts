/*
 * Holds the three fields of a schedule, keeps them consistent with each other and turns them into
 * a `Schedule`. The constructor sets the days, either from a given schedule or from the next days
 * that are enabled. `offer` has to follow, because the choices for the repetition and its default
 * come from there. From then on, subscriptions react to changes by moving the last day or clearing
 * it.
 */
import { StandingOrderEnums, StandingOrdersFrequency } from '#api/records/transfers/standing-orders';
import { type QuiCalendarType, QuiDate } from '#kit/dates/values/date';
import { QuiDateFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';

import { enabledDayAfter, isDayEnabled, type Schedule } from './schedule';

/**
 * First day, repetition and last day. The last day always lies after the first. The one that is proposed goes with the
 * proposed repetition: whoever chooses another has to choose the last day too, or a monthly order would pay only once.
 */
export class ScheduleFormModel extends QuiFormModel {
  readonly transferDate: QuiDateFieldModel;
  readonly lastTransferDate: QuiDateFieldModel;
  readonly repeat = new QuiDropdownFieldModel<StandingOrdersFrequency, string>({
    textGetter: ({ text = '' }) => text,
    valueGetter: ({ value }) => String(value),
    validators: [QuiValidators.required],
  });
  private frequencies: readonly StandingOrdersFrequency[] = [];
  private proposedRepeat?: string;
  /**
   * True only while the last day is the form's own proposal. A schedule that is passed in, even a
   * partial one, or a reported change of the last day ends this for good.
   */
  private isLastProposed: boolean;

  constructor(today: QuiDate, calendarType: QuiCalendarType, schedule?: Partial<Schedule>) {
    super();
    // Without a schedule a field starts on its earliest day. With one it takes just what the
    // schedule holds, so a missing date stays empty and `required` asks for it.
    const dayField = (minDate: QuiDate, chosen?: QuiDate) =>
      new QuiDateFieldModel({
        calendarType,
        minDate,
        defaultValue: schedule ? chosen : minDate,
        allowControls: false,
        allowGregorianDate: isDayEnabled,
        allowUmmalquraDate: isDayEnabled,
        validators: [QuiValidators.required],
      });
    const firstDay = enabledDayAfter(today);
    this.transferDate = dayField(firstDay, schedule?.transferDate);
    this.lastTransferDate = dayField(enabledDayAfter(firstDay), schedule?.lastTransferDate);
    this.repeat.value = schedule?.frequency;
    this.init();
    this.group.valueChanges.subscribe(() => this.keepLastAfterFirst());
    this.isLastProposed = !schedule;
    this.lastTransferDate.valueChange$.subscribe(() => (this.isLastProposed = false));
    this.repeat.valueChange$.subscribe((repeat) => {
      if (this.isLastProposed && repeat !== this.proposedRepeat) this.lastTransferDate.clear();
    });
  }

  offer(frequencies: readonly StandingOrdersFrequency[]): void {
    this.frequencies = frequencies;
    this.repeat.setData(frequencies);
    // Daily is preferred, otherwise the first entry counts: "W" and "M" give "W". An empty list
    // leaves no proposal.
    const preset = this.findFrequency(StandingOrderEnums.FrequencyTransfer.D) ?? frequencies[0];
    this.proposedRepeat = preset && String(preset.value);
    // Fills only an empty field, so the frequency of a given schedule stays. `proposedRepeat` is
    // set first; otherwise the subscription would take this preset for the customer's choice and
    // clear the proposed last day.
    this.repeat.value ??= this.proposedRepeat;
  }

  /** Nothing while a field is empty. */
  getSchedule(): Schedule | undefined {
    const [transferDate, lastTransferDate] = [this.transferDate.value, this.lastTransferDate.value];
    const frequency = this.repeat.value;
    if (!transferDate || !lastTransferDate || !frequency) return undefined;
    // The text is looked up in the offered list and is undefined for a code that the list does not
    // contain.
    return { transferDate, lastTransferDate, frequency, frequencyText: this.findFrequency(frequency)?.text };
  }

  private findFrequency(code: string): StandingOrdersFrequency | undefined {
    return this.frequencies.find(({ value }) => String(value) === code);
  }

  private keepLastAfterFirst(): void {
    const [first, last] = [this.transferDate.value, this.lastTransferDate.value];
    // Equal days count as too early as well. With the first day on Thursday, 13 March 2025, an
    // earlier last day becomes Sunday the 16th, because Friday and Saturday are skipped.
    if (!first || !last || last.dayNumber > first.dayNumber) return;
    this.lastTransferDate.minDate = enabledDayAfter(first);
    this.lastTransferDate.setValueNoEmit(this.lastTransferDate.minDate);
  }
}
