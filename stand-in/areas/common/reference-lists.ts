import { type Request, type Response, Router } from 'express';

import { inLanguageOf } from '#stand-in/bank/language';
import type { CodeRow } from '#stand-in/data/reference-lists';
import * as lists from '#stand-in/data/reference-lists';

type Answer = (request: Request, response: Response) => void;

const textOf = (request: Request, [, english, arabic]: CodeRow) => inLanguageOf(request, [english, arabic]);
const entry = (request: Request, row: CodeRow) => ({ key: row[0], description: textOf(request, row) });

const list =
  (rows: readonly CodeRow[]): Answer =>
  (request, response) =>
    void response.json(rows.map((row) => entry(request, row)));
/** A list for the code at the end of the path. */
const listOf =
  (rowsOf: (code: string) => readonly CodeRow[]): Answer =>
  (request, response) =>
    list(rowsOf(String(request.params['code'])))(request, response);

/** Codes with their texts: what customers choose from in forms. */
export const referenceListRoutes = Router()
  .get(['/private/v1/occupations', '/public/v1/occupations'], list(lists.allOccupations))
  .get(['/private/v1/occupations/:code', '/public/v1/occupations/:code'], listOf(lists.occupationsOf))
  .get('/private/v1/employments_status_oao', list(lists.employmentStatuses))
  .get('/private/v1/monthly_incomes_information', list(lists.incomeRanges))
  .get('/private/v1/monthly_incomes_information/:code', listOf(lists.incomeRangesOf))
  .get('/private/v1/monthly_incomes', (request, response) => {
    response.json(lists.incomeSources.map((row) => ({ ...entry(request, row), key: Number(row[0]) })));
  })
  .get('/private/v1/monthly_incomes/:code', listOf(lists.incomeSourcesOf))
  .get('/private/v1/additional_income', list(lists.additionalIncomes))
  .get('/public/v1/monthly_income_payment_method', list(lists.paymentMethods))
  .get('/private/v1/reasons', list(lists.openingPurposes))
  .get('/private/v1/gold/reasons', list(lists.goldPurposes))
  .get(['/private/v1/education_levels', '/private/v2/education_levels'], list(lists.educationLevels))
  .get('/private/v1/academic_qualifications', list(lists.educationLevels))
  .get('/private/v1/marital_status', list(lists.maritalStatuses))
  .get('/private/v1/residences', list(lists.residences))
  .get(
    [
      '/private/v1/countries',
      '/private/v1/online_account_opening/countries',
      '/public/v1/online_account_opening/countries',
    ],
    list(lists.countries),
  )
  .get('/private/v1/fatca_countries', (request, response) => {
    response.json(Object.fromEntries(lists.countries.map((row) => [row[0], textOf(request, row)])));
  })
  .get('/private/v1/currencies', list(lists.currencies))
  .get(
    ['/private/v1/currencies/allow_for_opening', '/private/v2/currencies/allow_for_opening'],
    list(lists.currenciesForOpening),
  )
  .get('/private/v1/currencies/:country/country_code', (request, response) => {
    response.json(entry(request, lists.currencyOf(request.params['country'])));
  })
  .get('/private/v1/online_account_opening/employees', (_request, response) => {
    const employers = lists.employers.map(([employerCode, englishName, arabicName]) => ({
      employerCode,
      englishName,
      arabicName,
      commitmentLetter: false,
      status: 'ACTIVE',
    }));
    response.json(employers);
  })
  .get('/public/v1/online_account_opening/proof_main_income', list(lists.incomeProofs))
  .get(
    ['/public/v1/online_account_opening/wealth_levels', '/public/v1/online_account_opening/wealth_levels_kyc'],
    list(lists.wealthLevels),
  )
  .get('/public/v1/online_account_opening/regions', (request, response) => {
    response.json(lists.regions.map(({ region }) => regionRecord(region, textOf(request, region))));
  })
  .get('/public/v1/online_account_opening/all-cities', (_request, response) => {
    const cities = lists.regions.flatMap(({ region, cities }) =>
      cities.map(([cityCode, name, nameArabic]) => ({
        cityCode,
        cityId: cityCode,
        name,
        nameArabic,
        region: { ...regionRecord(region, region[1]), nameArabic: region[2] },
      })),
    );
    response.json(cities);
  })
  .get('/public/v1/online_account_opening/cities/:region', (request, response) => {
    const found = lists.regions.find(({ region: [code] }) => code === request.params['region']);
    const cities = found?.cities ?? [];
    response.json(cities.map(([cityCode, descEn, descAr]) => ({ cityCode, descEn, descAr, mappingId: cityCode })));
  });

const regionRecord = ([regionCode]: CodeRow, name: string) => ({
  regionCode,
  regionId: regionCode,
  regionIndex: regionCode,
  name,
});
