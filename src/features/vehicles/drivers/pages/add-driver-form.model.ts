/*
 * Holds the fields of the driver form for a new driver and for a renewal, and the rules that tie
 * their dates together. Every field is created in both cases; the constructor then empties the
 * validators of those that the case leaves out, so that they can not block the form. After the
 * stored entries are tied in, two subscriptions watch the dates: the period may not outlast the
 * licence, and a renewal must start tomorrow.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiDateRange, QuiGregorianDate, QuiRelativeDate, QuiUmmalquraDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel, type QuiFormValues } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { localMobileRules } from '#shared/forms/mobile-number';

import { idNumberRules, periodRules } from '../../parts/field-rules';
import { type AutoLeaseDriverInfo, DriverGender, DriverRelationship } from '../driver-draft';

const { alphaNumeric, required } = QuiValidators;

const GENDERS = [
  { key: DriverGender.FEMALE, description: 'private.autoLeaseDriver.common.gender.female' },
  { key: DriverGender.MALE, description: 'private.autoLeaseDriver.common.gender.male' },
];
const RELATIONSHIPS = [
  {
    key: DriverRelationship.FIRST_CLASS_RELATIVE,
    description: 'private.autoLeaseDriver.add_driver.relationship.opts.first_class',
  },
  {
    key: DriverRelationship.NOT_FROM_FIRST_CLASS_RELATIVE,
    description: 'private.autoLeaseDriver.add_driver.relationship.opts.not_from_first_class',
  },
  {
    key: DriverRelationship.DRIVER_UNDER_SPONSORSHIP,
    description: 'private.autoLeaseDriver.add_driver.relationship.opts.under_sponsorship',
  },
  {
    key: DriverRelationship.DRIVER_NOT_UNDER_SPONSORSHIP,
    description: 'private.autoLeaseDriver.add_driver.relationship.opts.not_under_sponsorship',
  },
];

function choiceField(id: string, label: string, options: typeof GENDERS | typeof RELATIONSHIPS = []) {
  // `inject` needs an injection context, so this function can be called from a field initialiser
  // but not from a later event. The descriptions below are translated once, when the field is
  // made, and do not follow a change of language.
  const translate = inject(TranslateService);
  return new QuiDropdownFieldModel<{ key?: string; description?: string }, string>({
    id,
    label: translated(label),
    emptyText: translated('private.autoLeaseDriver.add_driver.empty_text'),
    data: options.map(({ key, description }) => ({ key, description: translate.instant(description) })),
    textGetter: ({ description = '' }) => description,
    // The value is the key and not the translated text, so the request says the same in either
    // language.
    valueGetter: ({ key = '' }) => key,
    validators: [required],
  });
}

/**
 * A function, so that each field gets its own date object. Spread it first: a key written after it
 * wins, which is how `driveLocallyDates` replaces today with tomorrow as its `minDate`.
 */
const fromToday = (id: string, label: string) => ({
  id,
  label: translated(label),
  calendarType: 'ummalqura' as const,
  // Dates are sent with the numbers of their field's calendar, and the bank expects this one.
  allowControls: false,
  minDate: new QuiUmmalquraDate(),
});

/** A new driver with the period, or the papers and the period of a renewal. */
export class AddDriverFormModel extends QuiFormModel {
  /**
   * This must stand above `driveLocallyDates`, whose initialiser reads it: class fields are set in
   * the order in which they are written.
   */
  private readonly tomorrow = inject(QuiDateService).createUmmalquraDate(new QuiRelativeDate(0, 0, 1));

  readonly driverId = new QuiTextFieldModel({
    id: 'driverId',
    label: translated('private.autoLeaseDriver.common.national_id'),
    validators: idNumberRules,
  });
  readonly idIssuePlace = new QuiTextFieldModel({
    id: 'idIssuePlace',
    label: translated('private.autoLeaseDriver.common.issue_place'),
    validators: [required, alphaNumeric],
  });
  readonly idExpiryDate = new QuiDateFieldModel({
    ...fromToday('idExpiryDate', 'private.autoLeaseDriver.common.id_expiry_date'),
    validators: [required],
  });
  readonly driverName = new QuiTextFieldModel({
    id: 'driverName',
    label: translated('private.autoLeaseDriver.common.name'),
    validators: [required],
  });
  readonly driverMobileNumber = new QuiTextFieldModel({
    id: 'driverMobileNumber',
    label: translated('private.autoLeaseDriver.common.mobile_number'),
    validators: [QuiValidators.required, ...localMobileRules],
  });
  /**
   * It starts without choices and is required for a new driver, so that form can become valid only
   * after the list has been filled.
   */
  readonly driverNationality = choiceField('driverNationality', 'private.autoLeaseDriver.common.nationality');
  readonly licenseExpiryDate = new QuiDateFieldModel({
    ...fromToday('licenseExpiryDate', 'private.autoLeaseDriver.common.license_expiry_date'),
    validators: [required],
  });
  /**
   * This field stays out of `fromToday`: a birth lies in the past, so it has a latest day and no
   * earliest, and the request writes it as a Gregorian day.
   */
  readonly driverDateOfBirth = new QuiDateFieldModel({
    id: 'driverDateOfBirth',
    label: translated('private.autoLeaseDriver.common.date_of_birth'),
    maxDate: new QuiGregorianDate(),
    validators: [required],
  });
  readonly addDriverDates = new QuiDateRangeFieldModel({
    ...fromToday('addDriverDates', 'private.autoLeaseDriver.add_driver.add_driver_dates'),
    validators: periodRules,
  });
  readonly driveLocallyDates = new QuiDateRangeFieldModel({
    ...fromToday('driveLocallyDates', 'private.autoLeaseDriver.add_driver.drive_locally_dates'),
    minDate: this.tomorrow,
    validators: periodRules,
  });
  readonly gender = choiceField('gender', 'private.autoLeaseDriver.common.gender.label', GENDERS);
  readonly relationshipApplicant = choiceField(
    'relationshipApplicant',
    'private.autoLeaseDriver.add_driver.relationship.label',
    RELATIONSHIPS,
  );

  constructor(
    private readonly isAddDriver: boolean,
    entries: AutoLeaseDriverInfo,
  ) {
    super();
    // A renewal is for a known driver, so these are not asked for again.
    const personal = [
      this.driverId,
      this.driverName,
      this.driverMobileNumber,
      this.driverNationality,
      this.gender,
      this.relationshipApplicant,
    ];
    // A new driver drops only the renewal's range. A renewal drops the personal fields and the new
    // driver's range, while the papers and the date of birth keep their rules in both cases.
    for (const field of isAddDriver ? [this.driveLocallyDates] : [...personal, this.addDriverDates])
      field.validators = [];
    this.init();
    // This comes before the date rules below, which read the fields and would find them empty
    // otherwise.
    this.keepIn(entries as Partial<QuiFormValues<this>>);
    // The entries may already hold a licence date, from the draft or from an earlier visit to the
    // page, so the limit is set once here and not only on the next change.
    this.endWithLicence();
    this.licenseExpiryDate.valueChange$.subscribe(() => this.endWithLicence());
    this.driveLocallyDates.valueChange$.subscribe(() => this.startTomorrow());
  }

  get period(): QuiDateRangeFieldModel {
    // The same choice as `period` in `DriverDraft`; the two must agree, or the limit would apply
    // to one range and the request would send the other.
    return this.isAddDriver ? this.addDriverDates : this.driveLocallyDates;
  }

  /** Nobody is authorised beyond their licence. */
  private endWithLicence(): void {
    const expiry = this.licenseExpiryDate.value;
    const end = this.period.value?.to;
    // Set even if `expiry` is undefined, so that a removed licence date takes its limit with it.
    this.period.maxDate = expiry;
    // The limit alone does not change a period that was chosen before. With a licence that ends on
    // day 100, an end on day 100 stays, and one on day 101 clears the whole range, so the user has
    // to choose again.
    if (expiry && end && end.dayNumber > expiry.dayNumber) this.period.clear();
  }

  /** The bank starts every renewal tomorrow, so the field, the quote and the request say so too. */
  private startTomorrow(): void {
    const period = this.driveLocallyDates.value;
    // A cleared range is left alone, and one without a start gets tomorrow. The check also ends
    // the round that the assignment below could set off through `valueChange$`, because the start
    // is right the second time.
    if (period && period.from?.dayNumber !== this.tomorrow.dayNumber) {
      // Only the start moves: if tomorrow is day 101, a choice of days 105 to 130 becomes 101 to
      // 130. A new range is assigned, as the field has to take notice of the change.
      this.driveLocallyDates.value = new QuiDateRange(this.tomorrow, period.to);
    }
  }
}
