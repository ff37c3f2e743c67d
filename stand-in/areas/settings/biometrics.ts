/*
 * Manages the phones that may log a customer in by finger or face: listing them, registering one
 * and removing several. Each customer has one remembered array, which is changed in place.
 * Registering needs a full login and a recent verification code, and it hands the phone a new
 * random token. Removing needs a full login and waits for skipMfa.
 */
import { randomUUID } from 'node:crypto';

import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { BankError, refuse } from '#stand-in/bank/errors';
import { customer, fullyLoggedIn } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { Person } from '#stand-in/data/people';

interface Phone {
  id: number;
  uuid: string;
  token: string;
  active: string;
  biometricType: unknown;
  model?: string;
}

/**
 * Enforced when a phone is registered and also told to the app with the list.
 */
const MOST_PHONES = 5;
const CODE_LASTS_MS = 5 * 60_000;

/** The phones on which a customer logs in with a finger or the face. */
export const phonesOf = rememberedFor(({ fingerToken }: Person): Phone[] =>
  fingerToken
    ? [
        {
          id: 1,
          uuid: 'old-phone',
          token: fingerToken,
          active: '2024-05-02',
          biometricType: 'FINGERPRINT',
          model: 'Galaxy S22',
        },
        {
          id: 2,
          uuid: 'work-phone',
          token: randomUUID(),
          active: '2025-11-20',
          biometricType: 'FACEID',
          model: 'iPhone 15',
        },
      ]
    : [],
);

/**
 * A uuid that is already known keeps its id and model but gets a new token, which replaces the old
 * one. Any other uuid becomes a new entry.
 */
function register(owner: Person, uuid: string, biometricType: unknown): string {
  const phones = phonesOf(owner);
  const known = phones.find((phone) => phone.uuid === uuid);
  const fresh = { uuid, biometricType, token: randomUUID(), active: dayOf(new Date()) };
  // The 0 covers an empty list, where the highest id would otherwise be -Infinity; the first phone
  // gets id 1.
  if (known) Object.assign(known, fresh);
  else phones.push({ id: Math.max(0, ...phones.map(({ id }) => id)) + 1, ...fresh });
  return fresh.token;
}

const resource = '/private/v1/finger';

export const biometricRoutes = Router().get([`${resource}/list`, `${resource}/list/:uuid`], (request, response) => {
  // The token stays out of the answer, and the uuid serves only to mark the current phone. Without
  // a uuid in the path no phone is marked.
  const fingerprints = phonesOf(customer(request)).map(({ id, uuid, active, biometricType, model }) => ({
    id,
    active,
    biometricType,
    model,
    current: uuid === request.params['uuid'],
  }));
  response.json({ fingerprints, maxFingerprintNumber: MOST_PHONES });
});

twoPhase(biometricRoutes, `${resource}/register`, {
  create(_owner, { uuid }, request) {
    fullyLoggedIn(request);
    // A login without a code counts as one taken in 1970 and is refused. A code from four minutes
    // ago still passes, one from six minutes ago doesn't.
    if (Date.now() - (request.login?.codeTakenAt ?? 0) > CODE_LASTS_MS) {
      throw new BankError(403, 'CODE_REQUIRED', ['Enter a verification code first.', 'أدخل رمز التحقق أولاً.']);
    }
    if (!uuid) refuse('UUID', 'The phone has no name.');
  },
  check(owner, { uuid }) {
    // The phone itself isn't counted, so a customer with five phones can register one of them
    // again, while a sixth is refused.
    if (phonesOf(owner).filter((phone) => phone.uuid !== uuid).length < MOST_PHONES) return;
    refuse('TOO_MANY_PHONES', ['Remove one of your five phones first.', 'احذف أحد أجهزتك الخمسة أولاً.']);
  },
  // Doesn't wait for skipMfa as the removal below does; create has already asked for a recent
  // code.
  ready: () => true,
  commit: (owner, { uuid, biometricType }) => ({ fingerToken: register(owner, String(uuid), biometricType) }),
});

twoPhase(biometricRoutes, `${resource}/multipleUnregistration`, {
  create: (_owner, _record, request) => void fullyLoggedIn(request),
  check(owner, { fingerPrintsToUnregister: ids }) {
    const isKnown = (id: unknown) => phonesOf(owner).some((phone) => phone.id === id);
    // The length is tested separately because every() is true for an empty list. One unknown id
    // refuses the whole request.
    if (!Array.isArray(ids) || !ids.length || !ids.every(isKnown))
      refuse('UNKNOWN_PHONE', ["This phone isn't registered.", 'هذا الجهاز غير مسجّل.']);
  },
  ready: ({ skipMfa }) => skipMfa,
  commit(owner, { fingerPrintsToUnregister: ids }) {
    const phones = phonesOf(owner);
    // The array has to stay the same object, as it is the remembered one. The filter runs before
    // splice empties the array, since arguments are evaluated first.
    phones.splice(0, phones.length, ...phones.filter(({ id }) => !(ids as number[]).includes(id)));
  },
});
