/*
 * Keeps the answers of an activation between the pages and translates them between the drafts of
 * the forms, the saved application and the customer's record. An earlier visit comes in through
 * resume, the bank's own details through presetFrom, and both pass details through takeDetails. On
 * the way out the drafts are read again for saving, for activating an account and for changing the
 * record. The drafts are changed in place and not replaced, because forms are tied to these very
 * objects.
 */
import { signal } from '@angular/core';

import { Account } from '#api/records/accounts/account';
import { AccountActivationRequest } from '#api/records/accounts/activation';
import { Amount } from '#api/records/common/amount';
import { TundraActivateAccountForm, TundraAutosaveRest } from '#api/records/merged-bank/activation';
import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import {
  ADDITIONAL_INCOMES,
  flagsFor,
  type KycChanges,
  NO_ADDITIONAL_INCOME,
} from '#features/personal-info/kyc/kyc-record.types';
import { QuiDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { writeGregorianDay } from '#shared/wording/bank-day';

import { dayFrom } from '../days';
import { Answers, type Draft, NO, YES } from '../questions/answers';

/** An account of the merged bank that is still to be activated. */
export interface AccountEntry {
  readonly id: number;
  readonly accountNumber: string;
  readonly iban?: string;
  readonly nickName?: string;
  purpose?: string;
}

/** The screens say YES and NO, the customer's record and the saved application "Y" and "N". */
const flags: Readonly<Record<string, string>> = { [YES]: 'Y', [NO]: 'N' };
/**
 * A value without an entry comes back unchanged, so free text survives the conversion.
 */
const flagOf = (answer?: string): string | undefined => flags[answer ?? ''] ?? answer;
/**
 * Reads the table backwards, so "N" becomes NO; a flag without an entry, such as undefined, stays
 * what it was.
 */
const answerOf = (flag?: string) => Object.keys(flags).find((answer) => flags[answer] === flag) ?? flag;
/**
 * Keeps the names and converts the values. Mixed forms can go through whole, because both
 * converters leave unknown values alone.
 */
const converted = (values: object, convert: typeof flagOf) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, convert(value)]));

/**
 * Tests for undefined and not for falsiness, so that an expected deposit of 0 is still sent, as 0
 * SAR.
 */
const riyals = (value?: number) => (value === undefined ? undefined : new Amount({ value, currency: 'SAR' }));

/** What only a customer of the merged bank is asked, and the forms in which the bank takes it. */
export class Application {
  /** Absent until the first page has loaded them. */
  readonly accounts = signal<readonly AccountEntry[] | undefined>(undefined);
  readonly tundraActivateAccountForm: Draft<
    | 'academicQualification'
    | 'employerStatus'
    | 'employerName'
    | 'occupationCode'
    | 'disability'
    | 'typeOfDisability'
    | 'promotionalMessages'
  > & { dateOfJoining?: QuiDate } = {};
  readonly tundraActivateAccountAmountForm: Draft<
    'sourceOfMainRevenue' | 'mainRevenueInfo' | 'additionalIncomeInfo'
  > & {
    /**
     * Plain numbers here, amounts with a currency in the saved application: 5000 is saved as an
     * Amount of 5000 SAR, and resume takes the 5000 out again.
     */
    expectedMonthlyDeposit?: number;
    expectedMonthlyWithdrawals?: number;
  } = {};
  readonly tundraAdditionalContactDetailsForm: Draft<'completeName' | 'relationshipType' | 'mobileNumber'> = {};
  readonly tundraHomeAddressForm: Draft<
    'country' | 'city' | 'street' | 'unitNumber' | 'poBox' | 'postCode' | 'homeTelephoneNumber'
  > = {};

  constructor(private readonly answers: Answers) {}

  /** Goes on where an earlier visit stopped. A part without its first answer counts as absent. */
  resume(accounts: readonly Account[], saved: TundraAutosaveRest, dates: QuiDateService): void {
    // The list comes from the bank's accounts, and the saved application only adds the purpose,
    // matched by account number. A saved purpose whose account is no longer listed is dropped. An
    // empty formatted IBAN gives way to the plain one, hence || and not ??.
    this.accounts.set(
      accounts.map(({ id = 0, number = '', formatedIban, iban, nickName }) => ({
        id,
        nickName,
        accountNumber: number,
        iban: formatedIban || iban,
        purpose: saved.accountsPurpose?.find(({ accountNumber }) => accountNumber === number)?.purpose,
      })),
    );
    const {
      tundraActivateAccountForm: details,
      tundraActivateAccountAmountForm: income,
      tundraAdditionalContactDetailsForm: contact,
      tundraHomeAddressForm: home,
    } = saved;
    // The counterpart of saving, which writes null for details without an employer status.
    if (details?.employerStatus) this.takeDetails(details, dates);
    // The last argument wins over income, so the amounts copied from there end up as numbers in
    // the draft.
    if (income?.mainRevenueInfo)
      Object.assign(this.tundraActivateAccountAmountForm, income, {
        expectedMonthlyDeposit: income.expectedMonthlyDeposit?.value,
        expectedMonthlyWithdrawals: income.expectedMonthlyWithdrawals?.value,
      });
    if (contact?.completeName) Object.assign(this.tundraAdditionalContactDetailsForm, contact);
    if (home?.country) Object.assign(this.tundraHomeAddressForm, home);
    Object.assign(this.answers.pepQuestionsFields, converted(saved.tundraPEPForm ?? {}, answerOf));
  }

  /** Details that were neither saved nor given yet start with what the bank has on file. */
  presetFrom(
    { educationAndWork: work, personalInformation: person }: CustomerKYCInformationDto,
    dates: QuiDateService,
  ): void {
    // The record has other names for these three answers. Their flags are still "Y" and "N" here;
    // takeDetails turns them into YES and NO.
    const details = {
      ...work,
      disability: person?.hasDisability,
      typeOfDisability: person?.disabilityType,
      promotionalMessages: person?.promotionalMessages,
    };
    // Overwrites the draft without looking at it, so whoever calls this has to make sure first
    // that nothing would be lost.
    this.takeDetails(new TundraActivateAccountForm(details), dates);
  }

  /**
   * Can be called half-way through: accounts that are not loaded leave accountsPurpose undefined,
   * and missing amounts stay undefined.
   */
  getPostSaveApplicationBody(): TundraAutosaveRest {
    const { tundraActivateAccountForm: details, tundraActivateAccountAmountForm: income } = this;
    return new TundraAutosaveRest({
      accountsPurpose: this.accounts()?.map((account) => ({ ...account, id: String(account.id) })),
      tundraActivateAccountForm: details.employerStatus
        ? {
            ...details,
            dateOfJoining: this.joiningDay,
            disability: flagOf(details.disability),
            promotionalMessages: flagOf(details.promotionalMessages),
          }
        : null,
      tundraActivateAccountAmountForm: {
        ...income,
        expectedMonthlyDeposit: riyals(income.expectedMonthlyDeposit),
        expectedMonthlyWithdrawals: riyals(income.expectedMonthlyWithdrawals),
      },
      tundraAdditionalContactDetailsForm: this.tundraAdditionalContactDetailsForm,
      tundraHomeAddressForm: this.tundraHomeAddressForm,
      tundraPEPForm: converted(this.answers.pepQuestionsFields, flagOf),
    });
  }

  /**
   * The expected amounts are asked once for the customer, so accounts activated with the same
   * draft carry the same totals.
   */
  toActivation({ accountNumber, purpose }: AccountEntry): AccountActivationRequest {
    return new AccountActivationRequest({
      accountNumber,
      purpose,
      expectedTotalDeposits: riyals(this.tundraActivateAccountAmountForm.expectedMonthlyDeposit),
      expectedTotalWithdrawals: riyals(this.tundraActivateAccountAmountForm.expectedMonthlyWithdrawals),
    });
  }

  /** The bank expects the home address of a Saudi customer empty. */
  toRecordChanges(wealth: KycChanges['financialDetails']): KycChanges {
    // Codes go out together with their texts, which answers.textOf looks up by list name; the
    // pages must have kept those lists under the same names. Our own income fields come after
    // wealth and so win over fields of the same name. An additional income not yet answered gives
    // none "N", and a type of disability left over from an earlier YES is sent as null.
    const {
      answers,
      tundraActivateAccountForm: details,
      tundraActivateAccountAmountForm: income,
      tundraAdditionalContactDetailsForm: contact,
      tundraHomeAddressForm: home,
    } = this;
    const { employerStatus, employerName, occupationCode, academicQualification } = details;
    // These defaults replace undefined only; a field that was emptied to '' is sent as ''.
    const { city = null, street = null, unitNumber = null, poBox = null } = home;
    return {
      familyNameRelation: contact.completeName,
      mobileNumberRelation: contact.mobileNumber ?? '',
      educationAndWork: {
        employerStatus,
        employerName,
        occupationCode,
        occupationDesc: answers.textOf('occupation', occupationCode),
        academicQualification,
        academicQualificationDesc: answers.textOf('qualification', academicQualification),
        dateOfJoining: this.joiningDay,
      },
      financialDetails: {
        ...wealth,
        sourceOfMainRevenue: income.sourceOfMainRevenue,
        sourceOfMainRevenueDesc: answers.textOf('incomeSource', income.sourceOfMainRevenue),
        mainRevenueInfo: income.mainRevenueInfo,
        mainRevenueInfoDesc: answers.textOf('income', income.mainRevenueInfo),
        none: income.additionalIncomeInfo === NO_ADDITIONAL_INCOME ? 'Y' : 'N',
        additionalIncomeSource: flagsFor(ADDITIONAL_INCOMES, income.additionalIncomeInfo),
      },
      personalInformation: {
        relationshipType: contact.relationshipType,
        hasDisability: flagOf(details.disability) ?? '',
        disabilityType: details.disability === YES ? details.typeOfDisability : null,
        promotionalMessages: flagOf(details.promotionalMessages) ?? '',
      },
      homeCountryAddress: {
        city,
        street,
        unitNumber,
        poBox,
        homeCountry: home.country ?? null,
        postalCode: home.postCode ?? null,
        homeTelephone: home.homeTelephoneNumber ?? '',
      },
    };
  }

  /**
   * The draft holds a date object, but saving and the record both take the day as text. Without a
   * date it stays undefined.
   */
  private get joiningDay(): string | undefined {
    const date = this.tundraActivateAccountForm.dateOfJoining;
    return date && writeGregorianDay(date);
  }

  /**
   * The three converted values come last and replace the raw ones from details. They are set even
   * when details lacks them, so an earlier joining date is then cleared.
   */
  private takeDetails(details: TundraActivateAccountForm, dates: QuiDateService): void {
    Object.assign(this.tundraActivateAccountForm, details, {
      dateOfJoining: dayFrom(details.dateOfJoining, dates),
      disability: answerOf(details.disability),
      promotionalMessages: answerOf(details.promotionalMessages),
    });
  }
}
