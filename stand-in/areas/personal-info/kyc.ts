/*
 * Serves the know-your-customer record and takes its updates. Reading adds a text in the asker's
 * language next to the codes, without storing it. Writing goes through save, whether it is posted
 * directly or committed in two phases. Apart from the record, save changes the customer's email
 * address and ends the review that was due.
 */
import { type Request, Router } from 'express';

import { inLanguageOf } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { customerDataOf } from '#stand-in/data/customer-data';
import { type Person } from '#stand-in/data/people';
import * as lists from '#stand-in/data/reference-lists';

import { documentOf } from './identity';
import { changeEmail } from './mail';

type Section = Record<string, unknown>;

/**
 * Two samples start with a review that is due, and save ends it.
 */
const reviewOf = rememberedFor((owner: Person) => ({
  isDue: owner.sample === 'amal_01' || owner.sample === 'tariq24',
}));

/**
 * Rows hold the code, then the English and the Arabic text. The code is compared strictly, so a
 * number doesn't match the same digits as text. An unknown or missing code gives null and no
 * error.
 */
export function textOfCode(request: Request, rows: readonly lists.CodeRow[], code: unknown): string | null {
  const row = rows.find(([key]) => key === code);
  return row ? inLanguageOf(request, [row[1], row[2]]) : null;
}

/** The record with the texts of its codes, in the language of whoever asks. */
function recordJson(request: Request) {
  const owner = customer(request);
  const record = customerDataOf(owner);
  const described = (section: unknown, codes: Record<string, readonly lists.CodeRow[]>): Section => {
    // Works on a copy so that the texts don't end up in the stored record. A section that is null
    // or undefined becomes an empty object here, and its texts become null.
    const values = { ...(section as Section) };
    // The ending Code is replaced and otherwise Desc is added: occupationCode gives
    // occupationDesc, maritalStatus gives maritalStatusDesc.
    for (const [name, rows] of Object.entries(codes))
      values[`${name.replace(/Code$/, '')}Desc`] = textOfCode(request, rows, values[name]);
    return values;
  };
  // Done ahead of the answer because the additional income inside this section has a code of its
  // own and is described in a second step.
  const financial = described(record['financialDetails'], {
    sourceOfMainRevenue: lists.incomeSources,
    proofOfMainIncome: lists.incomeProofs,
    mainRevenueInfo: lists.incomeRanges,
    paymentMethod: lists.paymentMethods,
  });
  // The described sections come after the spread and so replace the raw ones. The email address
  // and the expiry date are taken from the person and the identity document, whatever the saved
  // section says.
  return {
    ...record,
    educationAndWork: described(record['educationAndWork'], {
      academicQualification: lists.educationLevels,
      occupationCode: lists.allOccupations,
    }),
    financialDetails: {
      ...financial,
      additionalIncomeSource: described(financial['additionalIncomeSource'], {
        additionalIncomeInfo: lists.incomeRanges,
      }),
    },
    personalInformation: {
      ...described(record['personalInformation'], {
        maritalStatus: lists.maritalStatuses,
        residency: lists.residences,
      }),
      email: owner.email,
      expiryDate: documentOf(owner).expiryDate,
    },
  };
}

/**
 * The parts that save replaces. Other fields of the record stay untouched.
 */
const sections = [
  'educationAndWork',
  'familyNameRelation',
  'financialDetails',
  'homeCountryAddress',
  'mobileNumberRelation',
  'nationalAddress',
  'personalInformation',
];

/** Takes empty fields too, so that a test sees what the app erases. */
function save(owner: Person, sent: Section): void {
  // Replaces whole sections instead of merging them: one that wasn't sent becomes undefined and is
  // then missing from the JSON.
  for (const name of sections) customerDataOf(owner)[name] = sent[name];
  // The address lives on the person, so it has to be carried over. If the section or its email is
  // missing, the address is erased. Going through changeEmail keeps the verification in step.
  changeEmail(owner, (sent['personalInformation'] as { email?: string } | null)?.email ?? null);
  // From here on the updatable route answers false.
  reviewOf(owner).isDue = false;
}

const resource = '/private/v1/customer/kyc/updateCustomerKYCinfo';

/** The know-your-customer record. */
export const kycRoutes = Router()
  .get(
    [`${resource}/data`, `${resource}/validateCustomerKYC`],
    (request, response) => void response.json(recordJson(request)),
  )
  .get(
    `${resource}/updatable`,
    (request, response) => void response.json({ updatable: reviewOf(customer(request)).isDue }),
  )
  .get(`${resource}/check_high_risk`, (request, response) => void response.json(customer(request).sample === 'basim02'))
  .post([`${resource}/manage`, `${resource}/update`], (request, response) => {
    // Saves before the record is read, so the answer already shows the new values and their texts.
    save(customer(request), request.body);
    response.json(recordJson(request));
  });

// Commits through the same save as the direct posts, so both ways have the same effects.
twoPhase(kycRoutes, resource, { commit: save });
