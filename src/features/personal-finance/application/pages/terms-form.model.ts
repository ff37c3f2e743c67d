/*
 * Holds the fields for the final terms of a finance and fills them with choices and starting
 * values. The constructor sets the fixed rules, and offer() follows once the lists have loaded,
 * since it gives the choice fields their data. The chosen purpose decides whether the free text
 * for it is required.
 */
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import type { LoanCalculatorInputLmp } from '#api/records/personal-finance/offers';
import { toChooseFrom } from '#core/http/response';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';

import { OTHER_PURPOSE } from '../application.types';
import { nextTenor } from '../application-values';
import { injectApplication } from '../inject-application';
import { aboveZero, amountField, choiceField } from './choice-field';

export type TermsLists = Record<'commodityTypes' | 'purposes' | 'gracePeriods' | 'tenors', KeyDescriptionResponse[]>;

export class PfNewEligibilityFormModel extends QuiFormModel {
  private readonly words = injectApplication().words;

  readonly amount = amountField(this.words, this.words.amount);
  readonly tenor = choiceField(this.words, this.words.tenor);
  readonly commodityType = choiceField(this.words, this.words.commodityType);
  readonly loanPurpose = choiceField(this.words, this.words.purpose);
  readonly purposeOther = new QuiTextFieldModel({
    label: translated('private.personalFinance.eligibility.labels.purpose_other'),
  });
  readonly gracePeriod = choiceField(this.words, this.words.gracePeriod);

  constructor() {
    super();
    // Has to come after super(), because the fields of this class do not exist until the base
    // constructor has returned.
    this.init();
    this.amount.validators = aboveZero;
    this.loanPurpose.valueChange$.subscribe(() => this.followPurpose());
  }

  get hasOtherPurpose(): boolean {
    return this.loanPurpose.value === OTHER_PURPOSE;
  }

  /** Starts from what the customer asked for, at most what the bank would lend. */
  offer(
    { commodityTypes, purposes, gracePeriods, tenors }: TermsLists,
    asked: LoanCalculatorInputLmp,
    eligibleAmount = Infinity,
  ): void {
    this.tenor.setData(toChooseFrom(tenors));
    this.commodityType.setData(toChooseFrom(commodityTypes));
    this.loanPurpose.setData(toChooseFrom(purposes));
    this.gracePeriod.setData(toChooseFrom(gracePeriods));
    this.amount.minNumber = asked.minimumAmount?.value;
    // An amount already in the field wins over the one asked for. With 50000 asked and 40000
    // eligible the field gets 40000; with no eligible amount the Infinity default leaves 50000. A
    // missing amount stays missing, where Math.min would make it NaN.
    const amount = this.amount.value ?? asked.amount?.value;
    this.amount.value = amount && Math.min(amount, eligibleAmount);
    // Keeps a tenor that is already set, unlike the commodity below, which goes back to the first
    // in the list.
    this.tenor.value ??= nextTenor(tenors, asked.tenor);
    this.commodityType.value = commodityTypes[0]?.key;
    this.followPurpose();
  }

  private followPurpose(): void {
    // The page hides this field for other purposes, so the rule must go too, or an empty field out
    // of sight would make the form invalid.
    this.purposeOther.validators = this.hasOtherPurpose ? [QuiValidators.required] : [];
  }
}
