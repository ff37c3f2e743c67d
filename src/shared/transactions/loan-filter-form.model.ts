import { inject } from '@angular/core';

import { type QuiDate, QuiGregorianDate, QuiRelativeDate } from '#kit/dates/values/date';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { translated } from '#kit/forms/models/translated';
import { writeShortDay } from '#shared/wording/bank-day';

import { Wording } from '../wording/wording';

/** Days are written without leading zeros: 2026-3-5. */
export interface LoanFilter {
  readonly from?: string;
  readonly to?: string;
  readonly amountFrom?: number;
  readonly amountTo?: number;
}

export interface LoanFilterRules {
  /** Text keys; `anyTime` stands in the empty period, counted by `monthsBack`. */
  readonly labels: Record<'fromAmount' | 'toAmount' | 'timePeriod' | 'anyTime', string>;
  /** A text key that stands in an empty amount. */
  readonly anyAmount?: string;
  readonly decimals: number;
  /** How far back the bank searches. */
  readonly monthsBack?: number;
  /** The bank takes a range of amounts only whole. */
  readonly needsBothAmounts?: boolean;
}

const toText = (date?: QuiDate | null) => (date ? writeShortDay(date) : undefined);

/** What the transactions of a loan or a lease are narrowed by. */
export class LoanFilterForm extends QuiFormModel {
  readonly fromAmount: QuiNumberFieldModel;
  readonly toAmount: QuiNumberFieldModel;
  readonly timePeriod: QuiDateRangeFieldModel;

  private readonly needsBothAmounts: boolean;

  constructor({ labels, anyAmount, decimals, monthsBack, needsBothAmounts = false }: LoanFilterRules) {
    super();
    this.needsBothAmounts = needsBothAmounts;
    const placeholder = anyAmount && translated(anyAmount);
    this.fromAmount = new QuiNumberFieldModel({ label: translated(labels.fromAmount), placeholder, decimals });
    this.toAmount = new QuiNumberFieldModel({ label: translated(labels.toAmount), placeholder, decimals });
    this.timePeriod = new QuiDateRangeFieldModel({
      label: translated(labels.timePeriod),
      placeholder: monthsBack ? inject(Wording).counted(labels.anyTime, monthsBack) : translated(labels.anyTime),
      calendarType: 'gregorian',
      allowControls: false,
      minDate: monthsBack ? new QuiGregorianDate(null, new QuiRelativeDate(0, -monthsBack)) : undefined,
      maxDate: new QuiGregorianDate(),
    });
    this.init();
  }

  lacksAnAmount(): boolean {
    return this.needsBothAmounts && (this.fromAmount.value === undefined) !== (this.toAmount.value === undefined);
  }

  getFilter(): LoanFilter {
    const period = this.timePeriod.value;
    return {
      from: toText(period?.from),
      to: toText(period?.to),
      amountFrom: this.fromAmount.value,
      amountTo: this.toAmount.value,
    };
  }
}
