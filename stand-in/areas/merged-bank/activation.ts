/*
 * Covers two ways to an active account: waking up the inactive accounts of the merged bank, and
 * applying for a new deposit account. What a customer has saved, applied for or last activated is
 * kept by `stateOf` and shared by the routes. An uploaded salary certificate can put a customer
 * under review. No route here ends that review: `finishReview` does, when the steps of the
 * customer are asked for.
 */
import { Router } from 'express';

import { accountJson, ibanOf } from '#stand-in/areas/accounts/accounts';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { setting } from '#stand-in/bank/settings';
import { rememberedFor } from '#stand-in/bank/state';
import { accountsOf, type BankAccount, openAccount } from '#stand-in/data/accounts';
import { identityOf, LISTED_ID } from '#stand-in/data/identities';
import { nameOf, type Person } from '#stand-in/data/people';

import { dependants, savedApplications } from './samples';

/**
 * Asked again at every check. Only the value `approved` ends a review.
 */
const pepReview = setting('pepReview', 'open');

/**
 * The casts widen the types, as the initial values alone wouldn't allow what is assigned later.
 * `deposit` stays undefined until an application is made, which is what keeps a second one from
 * opening another account.
 */
const stateOf = rememberedFor((owner: Person) => ({
  saved: (savedApplications[owner.sample]?.(accountsOf(owner)) ?? {}) as object,
  lastActivated: undefined as BankAccount | undefined,
  deposit: undefined as Record<string, unknown> | undefined,
  isUnderReview: false,
}));

/**
 * A new list of the same account objects: setting a status changes the customer's own account, and
 * doing so while looping skips none.
 */
const inactiveAccountsOf = (owner: Person) => accountsOf(owner).filter(({ status }) => status === 'TUNDRA_INACTIVE');

/**
 * Opens another account at each call, so callers must make sure that it runs once for an
 * application.
 */
function openDeposit(owner: Person) {
  const { number } = openAccount(owner, { nickName: ['Current account', 'الحساب الجاري'] });
  return { status: 'ACTIVE', accountId: number, iban: ibanOf(number) };
}

/** Once the review is over, whatever waited for it becomes active. Answers whether something did. */
export function finishReview(owner: Person): boolean {
  const state = stateOf(owner);
  const isDepositWaiting = state.deposit?.['status'] === 'PENDING';
  // A waiting deposit or an open review is enough, but without either there is nothing to finish,
  // even when the setting says approved.
  if (pepReview() !== 'approved' || !(isDepositWaiting || state.isUnderReview)) return false;
  // The new fields come last, so ACTIVE replaces PENDING. The next call then finds nothing
  // waiting, opens no second account and answers false.
  if (isDepositWaiting) state.deposit = { ...state.deposit, ...openDeposit(owner) };
  for (const account of inactiveAccountsOf(owner)) account.status = 'ACTIVE';
  state.isUnderReview = false;
  return true;
}

const opening = '/private/v1/online_account_opening';
const checks = '/private/v2/open_account';

/** The questions of both activations, and the accounts at their end. */
export const activationRoutes = Router()
  .get('/private/v1/tundra/load', (request, response) => void response.json(stateOf(customer(request)).saved))
  .post('/private/v1/tundra/save', (request, response) => {
    // Replaces all that was saved before, with no merging, so the body has to be complete.
    stateOf(customer(request)).saved = request.body;
    response.json({});
  })
  .get('/private/v1/tundra_accounts', (request, response) => {
    response.json(inactiveAccountsOf(customer(request)).map((account) => accountJson(request, account)));
  })
  .post(`${opening}/blacklist`, (request, response) => {
    if (request.body.onlineAccountOpeningId === LISTED_ID) refuse('LISTED', 'This person is on the list.');
    response.json({});
  })
  .post(`${opening}/activate_account`, (request, response) => {
    const owner = customer(request);
    // Searched among the inactive accounts only, so an unknown number gets the same refusal as an
    // active account.
    const account =
      inactiveAccountsOf(owner).find(({ number }) => number === request.body.accountNumber) ??
      refuse('ACTIVE', ['This account is already active.', 'هذا الحساب مفعّل بالفعل.']);
    // Checked before the status changes, so that a refused request leaves the account inactive.
    if (!request.body.purpose) refuse('PURPOSE', ['Choose the purpose of the account.', 'اختر الغرض من الحساب.']);
    account.status = 'ACTIVE';
    stateOf(owner).lastActivated = account;
    response.json({});
  })
  .post(
    [`${opening}/activate_account/sms`, '/public/v1/online_account_opening/save_application'],
    (_request, response) => void response.json({}),
  )
  .get(`${opening}/activate_account/pdf`, (request, response) => {
    const owner = customer(request);
    // The account most recently activated by the route above. Accounts that `finishReview`
    // activates are not noted here, so they have no document.
    const { number } = stateOf(owner).lastActivated ?? notFound();
    sendPdf(response, {
      title: ['Account activation', 'تفعيل حساب'],
      lines: [
        [['Name', 'الاسم'], nameOf(owner)],
        [['Account number', 'رقم الحساب'], number],
        [['IBAN', 'رقم الآيبان'], ibanOf(number)],
      ],
    });
  })
  .get(`${checks}/check_pep_status`, (request, response) => {
    // Stays pending after the setting has changed, until `finishReview` has run.
    response.json({ text: stateOf(customer(request)).isUnderReview ? 'PENDING' : 'APPROVED' });
  })
  .post(`${checks}/risk`, (request, response) => {
    const { onlineAccountOpeningId, idType } = identityOf(customer(request));
    response.json({
      onlineAccountOpeningId,
      idType,
      range: ['00307', '00403'].includes(request.body.occupation) ? 'H' : 'L',
    });
  })
  .post(`${checks}/uploadSalaryCertificate`, (request, response) => {
    const owner = customer(request);
    // Expects a data URL in base64 and keeps the part after the comma. A missing or empty file
    // doesn't match either, and is refused.
    const [, content] =
      /^data:[^,]*;base64,(.+)$/.exec(request.body.data) ??
      refuse('FILE', ["We couldn't read this file. Choose another one.", 'تعذّرت قراءة الملف. اختر ملفاً آخر.']);
    // Measures the decoded file, not its text, which is about a third longer: 2_000_000 bytes take
    // some 2.67 million characters.
    if (Buffer.byteLength(content, 'base64') > 2_000_000)
      refuse('SIZE', [
        'The file is larger than 2 MB. Choose a smaller one.',
        'حجم الملف أكبر من 2 ميغابايت. اختر ملفاً أصغر.',
      ]);
    // Only customers who come from the merged bank are put under review; for others the upload has
    // no further effect.
    stateOf(owner).isUnderReview = owner.merged === 'from-tundra';
    response.json({ reference: `DOC${owner.cif}`, status: 'RECEIVED' });
  })
  .post('/private/v1/open_account/dependents', (request, response) => {
    const owner = customer(request);
    if (request.body.iqama !== owner.id) refuse('ID', ['Enter your own ID number.', 'أدخل رقم هويتك أنت.']);
    // Only the kinship is narrowed to the language of the request; the names go out in both. No
    // dependants gives an empty list.
    response.json(
      (dependants[owner.sample] ?? []).map((person) => ({
        ...person,
        kinshipDesc: inLanguageOf(request, person.kinshipDesc),
      })),
    );
  })
  .post(
    '/private/v1/open_account/capture_individual_pep_details',
    (request, response) => void response.json(request.body),
  )
  .post('/private/v1/open_account/retrieve_individual_pep_details', (_request, response) => void response.json({}))
  .post('/private/v2/deposit_accounts', (request, response) => {
    const owner = customer(request);
    if (request.body.onlineAccountOpeningId !== owner.id) refuse('APPLICATION', 'There is no such application.');
    // The right side runs only while there is no deposit, so a repeated request opens nothing and
    // gets the first answer again. With the status ACTIVE the account is opened now; with PENDING
    // it waits for `finishReview`.
    stateOf(owner).deposit ??= {
      ...request.body,
      emailSent: owner.sample !== 'lina_24',
      ...(request.body.status === 'ACTIVE' ? openDeposit(owner) : {}),
    };
    response.json(stateOf(owner).deposit);
  })
  .get('/private/v1/hasORLAProducts', (request, response) => {
    const owner = customer(request);
    // An application counts as well, even while it is pending.
    response.json(accountsOf(owner).length > 0 || !!stateOf(owner).deposit);
  });
