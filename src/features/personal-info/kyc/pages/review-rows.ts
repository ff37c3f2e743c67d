/*
 * Builds the labelled rows that show the record, one function for each group of details. They are
 * pure functions of what is passed in, and a missing section gives rows with empty values, not an
 * error. Most values are the descriptions stored in the record; codes without a stored description
 * are looked up in lists that the caller must supply. Null is given where a question does not
 * apply, such as the sponsor of a Saudi customer.
 */
import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { describeCode } from '#shared/reference/code-field';
import { type KeyDescription } from '#shared/reference/reference-lists';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { additionalIncomeOf, NO_ADDITIONAL_INCOME } from '../kyc-record.types';
import { sourceOfWealthOf, SOURCES_OF_WEALTH } from '../sources-of-wealth';

/** What the customer cannot change here. */
export const fixedRows = (
  record: CustomerKYCInformationDto | undefined,
  isSaudi: boolean,
  wording: Wording,
): DetailRow[] => [
  {
    label: 'private.personalInfoEKYC.personal_information.labels.id_expiry_date',
    value: wording.date(record?.personalInformation?.expiryDate),
  },
  {
    label: 'private.personalInfoEKYC.personal_information.labels.occupation',
    value: record?.educationAndWork?.occupationDesc,
  },
  {
    label: 'private.personalInfoEKYC.personal_information.labels.sponsor',
    value: isSaudi ? null : record?.personalInformation?.sponsorName,
  },
];

/**
 * Reads only the stored descriptions, so these rows are right only as long as each change of a
 * code also writes its description.
 */
export const personalRows = ({
  personalInformation: person,
  educationAndWork: work,
}: CustomerKYCInformationDto): DetailRow[] => [
  { label: 'private.personalInfoEKYC.personal_information.labels.residency_type', value: person?.residencyDesc },
  { label: 'private.personalInfoEKYC.personal_information.labels.maritial_status', value: person?.maritalStatusDesc },
  { label: 'private.personalInfoEKYC.personal_information.labels.email', value: person?.email },
  {
    label: 'private.personalInfoEKYC.personal_information.labels.academic_qualifications',
    value: work?.academicQualificationDesc,
  },
];

/**
 * Needs the list of incomes because the record keeps the additional income as flags and has no
 * text for it. The source of wealth is passed on as a translation key in valueKey, not as finished
 * text; a record without one gets the text for additionalWealthNone, whereas the edit form leaves
 * that field empty.
 */
export function financialRows(record: CustomerKYCInformationDto, incomes: KeyDescription[]): DetailRow[] {
  const details = record.financialDetails;
  const income = additionalIncomeOf(record);
  // Both "none" and no answer at all count as no income, and the amount is then null. With the
  // bonus flag set, income is "bonus" and the stored description of the amount is shown; with none
  // at "Y" it is "none", and an amount is not shown even if one is on file.
  const hasIncome = !!income && income !== NO_ADDITIONAL_INCOME;
  return [
    {
      label: 'private.personalInfoEKYC.financial_details.labels.source_main_revenue',
      value: details?.sourceOfMainRevenueDesc,
    },
    {
      label: 'private.personalInfoEKYC.financial_details.labels.proof_main_income',
      value: details?.proofOfMainIncomeDesc,
    },
    {
      label: 'private.personalInfoEKYC.financial_details.labels.main_revenue_info',
      value: details?.mainRevenueInfoDesc,
    },
    { label: 'private.personalInfoEKYC.financial_details.labels.payment_method', value: details?.paymentMethodDesc },
    {
      label: 'private.personalInfoEKYC.financial_details.labels.additional_income_source',
      value: describeCode(incomes, income),
    },
    {
      label: 'private.personalInfoEKYC.financial_details.labels.additional_income_info',
      value: hasIncome ? details?.additionalIncomeSource?.additionalIncomeInfoDesc : null,
    },
    {
      label: 'private.personalInfoEKYC.financial_details.labels.source_wealth_details',
      valueKey: SOURCES_OF_WEALTH[sourceOfWealthOf(record) ?? 'additionalWealthNone'],
    },
  ];
}

/**
 * Only the country is looked up, since the address holds it as a code; the other four values are
 * the customer's own text. The list should therefore be the one the edit page offers, or the code
 * may find no description.
 */
export const homeRows = (
  { homeCountryAddress: home }: CustomerKYCInformationDto,
  countries: KeyDescription[],
): DetailRow[] => [
  { label: 'private.personalInfoEKYC.home_address.labels.country', value: describeCode(countries, home?.homeCountry) },
  { label: 'private.personalInfoEKYC.home_address.labels.street', value: home?.street },
  { label: 'private.personalInfoEKYC.home_address.labels.district', value: home?.district },
  { label: 'private.personalInfoEKYC.home_address.labels.city', value: home?.city },
  { label: 'private.personalInfoEKYC.home_address.labels.home_number', value: home?.homeTelephone },
];
