/*
 * Keeps each customer's saved beneficiaries and lets the customer list, add, rename, activate and
 * delete them. A new one starts out pending and becomes active some seconds after the activation
 * call is asked for; its status is worked out from activeFrom whenever it is needed. The handlers
 * share one remembered array per customer. Adding, renaming and deleting look everything up in
 * check and again in commit, so commit never works with outdated entries.
 */
import { type Request, Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { setting } from '#stand-in/bank/settings';
import { counter, rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { masked, type Person } from '#stand-in/data/people';

import { bankIdOf, bankName, holderOf } from './banks.ts';
import { beneficiaries, OWN_BANK, type SavedBeneficiary } from './samples.ts';

/** How long the customer takes to answer the activation call. */
const activationSeconds = setting('activationSeconds', 8);
const nextId = counter(1000);

/**
 * The copy is needed because entries are renamed, activated and removed in place; without it these
 * changes would reach the shared samples.
 */
export const beneficiariesOf = rememberedFor((owner: Person): SavedBeneficiary[] =>
  structuredClone([...(beneficiaries[owner.sample] ?? [])]),
);

/**
 * An entry without activeFrom counts as active since 1970, one with Infinity as pending until the
 * call.
 */
export const isActive = ({ activeFrom = 0 }: SavedBeneficiary): boolean => activeFrom <= Date.now();

const isStillToMove = (saved: SavedBeneficiary): boolean => !!saved.isFromMergedBank && !isActive(saved);

export function callToActivate(saved: SavedBeneficiary): void {
  // The minimum only ever moves the moment forward. Infinity becomes 8 seconds from now by
  // default, a second call while waiting keeps the earlier time, and an entry that is already
  // active stays so.
  saved.activeFrom = Math.min(saved.activeFrom ?? 0, Date.now() + activationSeconds() * 1000);
}

export const refuseRecipient = (): never =>
  refuse('UNKNOWN_RECIPIENT', [
    "We couldn't find this beneficiary. Check the details.",
    'لم نعثر على هذا المستفيد. تحقق من البيانات.',
  ]);

/**
 * Ids are compared without conversion, so one sent as text doesn't match a stored number.
 */
export const savedBeneficiary = (owner: Person, id: unknown): SavedBeneficiary =>
  beneficiariesOf(owner).find((saved) => saved.id === id) ?? refuseRecipient();

export function beneficiaryJson(request: Request, saved: SavedBeneficiary) {
  // Entries without a currency are shown in SAR.
  const { id, type, name, nickName, number, bankId, currency = 'SAR' } = saved;
  return {
    id,
    beneficiaryId: String(id),
    templateId: String(id),
    type,
    status: isActive(saved) ? 'ACTIVE' : 'PENDING',
    name: inLanguageOf(request, name),
    nickName: nickName && inLanguageOf(request, nickName),
    account: { number },
    iban: /^[A-Z]{2}\d\d/.test(number) ? number : undefined,
    bankId,
    bankName: bankName(request, bankId),
    currency: { currency },
  };
}

function checkedNickname(nickName: unknown): string {
  // Trimmed before the test, so surrounding spaces neither count towards the 30 characters nor get
  // saved.
  const text = String(nickName ?? '').trim();
  if (!text || text.length > 30)
    refuse('NICKNAME', ['Enter a short name of up to 30 characters.', 'أدخل اسماً مختصراً لا يتجاوز 30 حرفاً.']);
  return text;
}

/** The beneficiary that a request to add one describes, still without an id. */
function described(owner: Person, record: Record<string, unknown>): Omit<SavedBeneficiary, 'id'> {
  // Object() lets a missing newBeneficiary pass as an empty one, which is then refused below for
  // lack of a number.
  const { account, currency, iban, name, nickName, swiftbic, type } = Object(record['newBeneficiary']);
  const number = String(account?.number ?? iban ?? '');
  // Compares the text as sent, and only within this customer's own list.
  if (beneficiariesOf(owner).some((saved) => saved.number === number)) {
    refuse('BENEFICIARY_EXISTS', [
      'This account is already among your beneficiaries.',
      'هذا الحساب مضاف إلى مستفيديك من قبل.',
    ]);
  }
  // These two types must name an existing account at this bank. For the others the bank comes from
  // the SWIFT code or, without one, from the number itself.
  const isInBank = type === 'BANK' || type === 'FLEET';
  const holder = isInBank ? holderOf(number) : undefined;
  const bankId = isInBank ? holder && OWN_BANK : bankIdOf(String(swiftbic ?? number));
  if (!bankId || !number) refuseRecipient();
  // For an account at this bank, the holder's real name and currency take precedence over what was
  // sent. Infinity keeps the entry pending until callToActivate gives it a time.
  return {
    type,
    name: holder?.person.fullName ?? name,
    nickName: checkedNickname(nickName),
    number,
    bankId,
    currency: holder?.account.currency ?? currency?.currency,
    activeFrom: Infinity,
  };
}

const resource = '/private/v1/beneficiaries';

/**
 * The sariswift route has to come before the one with :type, which would otherwise take that word
 * for a type.
 */
export const beneficiaryRoutes = Router()
  .get(`${resource}/sariswift`, (request, response) => {
    const abroadOrLocal = beneficiariesOf(customer(request)).filter(
      (saved) => isStillToMove(saved) && saved.type !== 'BANK',
    );
    response.json(abroadOrLocal.map((saved) => beneficiaryJson(request, saved)));
  })
  .get(`${resource}/:type`, (request, response) => {
    // With onlyInactive the list holds just the entries of a merged bank that aren't active yet.
    // Without it come all the others, including new ones that are still pending.
    const onlyInactive = request.query['onlyInactive'] === 'true';
    const all = beneficiariesOf(customer(request)).filter((saved) => isStillToMove(saved) === onlyInactive);
    response.json(
      all.filter(({ type }) => type === request.params.type).map((saved) => beneficiaryJson(request, saved)),
    );
  })
  .post(`${resource}/activation_callback`, (request, response) => {
    const owner = customer(request);
    const saved = savedBeneficiary(owner, request.body?.beneficiaryIndex);
    callToActivate(saved);
    // The call is only pretended: the answer repeats the request and adds the masked number, while
    // callToActivate has already set the time.
    response.json({ ...request.body, mobileNumber: masked(owner.mobile), reloadCallTime: 30, result: true });
  });

twoPhase(beneficiaryRoutes, `${resource}/add`, {
  // Runs only for its refusals; the result is dropped.
  check: (owner, record) => void described(owner, record),
  commit(owner, record, _body, request) {
    // Described afresh, which repeats the test for duplicates, and only now given an id.
    const saved = { ...described(owner, record), id: nextId() };
    beneficiariesOf(owner).push(saved);
    return { newBeneficiary: beneficiaryJson(request, saved) };
  },
});

twoPhase(beneficiaryRoutes, `${resource}/update_nickname`, {
  check(owner, { beneficiaryIndex, newNickName }) {
    // Called for its refusal of an unknown id, as is the next line for the name.
    savedBeneficiary(owner, beneficiaryIndex);
    checkedNickname(newNickName);
  },
  commit(owner, { beneficiaryIndex, newNickName }) {
    savedBeneficiary(owner, beneficiaryIndex).nickName = checkedNickname(newNickName);
    return { indexBeneficiaries: [beneficiaryIndex] };
  },
});

/**
 * Takes a single id as well as a list, since flat() evens out both. A missing field becomes one
 * undefined id and is refused.
 */
const listed = (owner: Person, record: Record<string, unknown>) =>
  [record['indexBeneficiaries']].flat().map((id) => savedBeneficiary(owner, id));

twoPhase(beneficiaryRoutes, `${resource}/delete`, {
  check: (owner, record) => void listed(owner, record),
  commit(owner, record) {
    const all = beneficiariesOf(owner);
    // All ids are resolved before the first removal, and the Set drops repeated ones. Without it
    // the second indexOf would give -1, and splice would remove the last entry of the list.
    for (const saved of new Set(listed(owner, record))) all.splice(all.indexOf(saved), 1);
  },
});
