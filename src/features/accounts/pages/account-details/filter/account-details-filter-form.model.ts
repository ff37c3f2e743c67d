/*
 * Builds the form that narrows an account's posted transactions by amount, period, transaction
 * type and beneficiary. Labels are translated while the fields are being created, and the
 * constructor finishes the setup once all of them exist. The beneficiary types are a fixed list,
 * whereas the transaction types and the beneficiaries start without data and are supplied by the
 * owner of the form. getFilters() then turns the current field values into the shape that the
 * transaction query takes.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import type { Beneficiary } from '#api/records/transfers/beneficiary';
import { QuiGregorianDate, QuiRelativeDate } from '#kit/dates/values/date';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { accountName } from '#shared/accounts/account-row';
import { writeShortDay } from '#shared/wording/bank-day';
import { Wording } from '#shared/wording/wording';

import type { TransactionFilters } from '../../../transactions-query';

/** How far back the bank searches. */
const MONTHS_BACK = 6;

/**
 * Each pair holds the value that goes into the filters and the translation key of the text that
 * the customer sees.
 */
const beneficiaryTypes: readonly (readonly [value: string, text: string])[] = [
  ['LOCAL', 'private.accounts.inputLabels.beneficiaryType.local'],
  ['INTERNATIONAL', 'private.accounts.inputLabels.beneficiaryType.international'],
  ['CHARITY', 'private.accounts.inputLabels.beneficiaryType.charity'],
  ['FLEET', 'private.accounts.inputLabels.beneficiaryType.fleet'],
  ['P2P', 'private.accounts.inputLabels.beneficiaryType.p2p'],
  ['IPS', 'private.accounts.inputLabels.beneficiaryType.ips'],
];

/** What posted transactions can be narrowed by. Made in an injection context. */
export class AccountDetailsFilterForm extends QuiFormModel {
  /**
   * Must stay above the fields: initializers run from top to bottom, and those below already call
   * text(), which reads this service.
   */
  private readonly translate = inject(TranslateService);

  readonly fromAmount = new QuiNumberFieldModel({
    label: this.text('private.accounts.inputLabels.fromAmount'),
    decimals: 2,
  });
  readonly toAmount = new QuiNumberFieldModel({
    label: this.text('private.accounts.inputLabels.toAmount'),
    decimals: 2,
  });
  readonly dateFieldRangeFiltered = new QuiDateRangeFieldModel({
    label: this.text('private.accounts.inputLabels.timePeriod'),
    placeholder: inject(Wording).counted('private.accounts.inputPlaceHolders.allTime', 1),
    calendarType: 'gregorian',
    allowControls: false,
    minDate: new QuiGregorianDate(null, new QuiRelativeDate(0, -MONTHS_BACK)),
    maxDate: new QuiGregorianDate(),
  });
  readonly transactionType = new QuiDropdownFieldModel<KeyDescriptionResponse, string>({
    label: this.text('private.accounts.inputLabels.transactionType'),
    emptyText: this.text('private.creditCards.form.all_transaction_types'),
    textGetter: ({ description = '' }) => description,
    valueGetter: ({ key = '' }) => key,
  });
  readonly beneficiaryType = new QuiDropdownFieldModel<{ value: string; text: string }, string>({
    label: this.text('private.accounts.inputLabels.beneficiaryType'),
    emptyText: this.text('private.creditCards.form.all_beneficiary_types'),
    data: beneficiaryTypes.map(([value, key]) => ({ value, text: this.text(key) })),
  });
  readonly beneficiaryId = new QuiDropdownFieldModel<Beneficiary, string>({
    label: this.text('private.accounts.inputLabels.beneficiaryId'),
    emptyText: this.text('private.accounts.inputPlaceHolders.allBeneficiaries'),
    // An empty nickname counts as missing because of ||, so '' with the name 'Khalid Omar' is
    // listed as 'Khalid Omar'. The IBAN stands in when the account has no number.
    textGetter: ({ account, iban, name, nickName }) =>
      accountName({ nickName: nickName || name, number: account?.number || iban }),
    valueGetter: ({ beneficiaryId = '' }) => beneficiaryId,
  });

  constructor() {
    super();
    // Called here and not left to the base constructor, because the fields of this class do not
    // exist until super() has returned.
    this.init();
  }

  /**
   * Without a chosen period the value falls back to {}, so both dates stay undefined and
   * writeShortDay() is not called. An open end of the range is passed on as it is.
   */
  getFilters(): TransactionFilters {
    const { from, to } = this.dateFieldRangeFiltered.value ?? {};
    return {
      dateFrom: from && writeShortDay(from),
      dateTo: to && writeShortDay(to),
      amountFrom: this.fromAmount.value,
      amountTo: this.toAmount.value,
      transactionType: this.transactionType.value,
      beneficiaryType: this.beneficiaryType.value,
      beneficiaryId: this.beneficiaryId.value,
    };
  }

  /**
   * Looks the text up once, so a label keeps the language that was in use when the form was made.
   */
  private text(key: string): string {
    return this.translate.instant(key) as string;
  }
}
