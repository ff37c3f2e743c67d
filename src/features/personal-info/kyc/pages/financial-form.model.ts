/*
 * Translates between the bank's financial details, where some choices are kept as sets of flags,
 * and a form with one choice per question. fill puts the options and the current codes into the
 * fields, and changesTo turns the fields back into changes. Both need the same record and lists:
 * changesTo compares the form with that record to tell a new choice from an untouched one, and
 * takes the descriptions from the lists.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { describeCode, offerCodes } from '#shared/reference/code-field';
import { type KeyDescription } from '#shared/reference/reference-lists';

import {
  ADDITIONAL_INCOMES,
  additionalIncomeOf,
  flagsFor,
  type KycChanges,
  NO_ADDITIONAL_INCOME,
} from '../kyc-record.types';
import { sourceOfWealthOf, SOURCES_OF_WEALTH } from '../sources-of-wealth';
import { kycField } from './edit-page';

export type FinancialLists = Record<
  'sources' | 'proofs' | 'amounts' | 'methods' | 'incomes' | 'incomeAmounts',
  KeyDescription[]
>;

export class PersonalInfoEKYCFinancialFormModel extends QuiFormModel {
  /**
   * Because of this inject call the model has to be created in an injection context, for example
   * in a field of a component.
   */
  private readonly translate = inject(TranslateService);

  readonly sourceOfMainRevenue = kycField('private.personalInfoEKYC.financial_details.labels.source_main_revenue');
  readonly proofOfMainIncome = kycField('private.personalInfoEKYC.financial_details.labels.proof_main_income');
  readonly mainRevenueInfo = kycField('private.personalInfoEKYC.financial_details.labels.main_revenue_info');
  readonly paymentMethod = kycField('private.personalInfoEKYC.financial_details.labels.payment_method');
  readonly additionalIncomeSource = kycField(
    'private.personalInfoEKYC.financial_details.labels.additional_income_source',
  );
  readonly additionalIncomeInfo = kycField('private.personalInfoEKYC.financial_details.labels.additional_income_info');
  readonly sourceOfWealthDetails = kycField('private.personalInfoEKYC.financial_details.labels.source_wealth_details');

  constructor() {
    super();
    this.init();
    // Subscribed before fill runs, so that the income set there already decides whether the amount
    // is asked for. Choosing another income turns the field on again.
    this.additionalIncomeSource.valueChange$.subscribe(
      (income) => (this.additionalIncomeInfo.disabled = income === NO_ADDITIONAL_INCOME),
    );
  }

  fill(record: CustomerKYCInformationDto, lists: FinancialLists): void {
    const details = record.financialDetails;
    // These options come from a constant whose values are translation keys. instant translates
    // them once, at the time of the call, so the texts must be loaded by then and do not follow a
    // later change of language.
    const wealth = Object.entries(SOURCES_OF_WEALTH).map(([key, text]) => ({
      key,
      description: this.translate.instant(text) as string,
    }));
    offerCodes(this.sourceOfMainRevenue, lists.sources, details?.sourceOfMainRevenue);
    offerCodes(this.proofOfMainIncome, lists.proofs, details?.proofOfMainIncome);
    offerCodes(this.mainRevenueInfo, lists.amounts, details?.mainRevenueInfo);
    offerCodes(this.paymentMethod, lists.methods, details?.paymentMethod);
    // Before the next one: without a further income nobody is asked how much it is.
    offerCodes(this.additionalIncomeSource, lists.incomes, additionalIncomeOf(record));
    offerCodes(this.additionalIncomeInfo, lists.incomeAmounts, details?.additionalIncomeSource?.additionalIncomeInfo);
    offerCodes(this.sourceOfWealthDetails, wealth, sourceOfWealthOf(record));
  }

  /** The record may have several flags where the page offers one choice: they stay until that choice is changed. */
  changesTo(record: CustomerKYCInformationDto, lists: FinancialLists): KycChanges {
    // What remains in main are the four plain codes, whose names equal those in financialDetails,
    // so they can be spread as they are.
    const {
      additionalIncomeSource: income,
      additionalIncomeInfo: amount,
      sourceOfWealthDetails: wealth,
      ...main
    } = (this as PersonalInfoEKYCFinancialFormModel).getValues();
    const hasNone = income === NO_ADDITIONAL_INCOME;
    // With the flags bonus and trade both set, the form shows "bonus", the first in the list. If
    // that stays, no flags are written and both remain. If the customer picks "trade", the flags
    // are written anew, with trade "Y" and the other eight "N".
    const isNewIncome = income !== additionalIncomeOf(record);
    // Null and undefined differ here, because withChanges skips undefined but writes null. For
    // "none" the amount and its description are null, so the old ones are emptied; an unchanged
    // source of wealth is undefined, so its flags stay.
    return {
      financialDetails: {
        ...main,
        sourceOfMainRevenueDesc: describeCode(lists.sources, this.sourceOfMainRevenue.value),
        proofOfMainIncomeDesc: describeCode(lists.proofs, this.proofOfMainIncome.value),
        mainRevenueInfoDesc: describeCode(lists.amounts, this.mainRevenueInfo.value),
        paymentMethodDesc: describeCode(lists.methods, this.paymentMethod.value),
        none: hasNone ? 'Y' : 'N',
        additionalIncomeSource: {
          ...(isNewIncome ? flagsFor(ADDITIONAL_INCOMES, income) : {}),
          additionalIncomeInfo: hasNone ? null : amount,
          additionalIncomeInfoDesc: hasNone ? null : describeCode(lists.incomeAmounts, amount),
        },
        sourceOfWealthDetails:
          wealth === sourceOfWealthOf(record) ? undefined : flagsFor(Object.keys(SOURCES_OF_WEALTH), wealth),
      },
    };
  }
}
