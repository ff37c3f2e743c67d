/*
 * Serves the registration of a customer with two services, Absher and SIMAH, which share one
 * remembered pair of flags for each person. Absher is registered in a single request, while SIMAH
 * goes through twoPhase and sets its flag on commit. Both pass through checkNew first, so a second
 * registration is refused.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { identityOf } from '#stand-in/data/identities';
import type { Person } from '#stand-in/data/people';

/**
 * The routes change this record in place, and later requests read the flags from it. The sample
 * basim02 starts out registered with both.
 */
const registeredOf = rememberedFor(({ sample }: Person) => ({
  absher: sample === 'basim02',
  simah: sample === 'basim02',
}));

/**
 * The registered test comes first, so a repeated request is told that even when its ID is wrong.
 * The ID is compared strictly with the stored string, so a missing one is refused.
 */
function checkNew(owner: Person, service: 'absher' | 'simah', id: unknown): void {
  if (registeredOf(owner)[service]) refuse('REGISTERED', ['You are already registered.', 'أنت مسجّل من قبل.']);
  if (id !== owner.id) refuse('ID', ["This isn't your ID number.", 'رقم الهوية لا يخصك.']);
}

/** Absher and SIMAH. Both answers name the id only once the customer is registered. */
export const registrationRoutes = Router()
  .get('/private/v1/absher/activate/details', (request, response) => {
    const owner = customer(request);
    // Before registration this is false, and spreading false adds no fields to the answer.
    const id = registeredOf(owner).absher && { idNumber: owner.id, idType: owner.id.slice(0, 1) };
    response.json({ email: owner.email, mobileNumber: owner.mobile, ...id });
  })
  .post('/private/v1/absher/activate', (request, response) => {
    const owner = customer(request);
    checkNew(owner, 'absher', request.body?.idNumber);
    registeredOf(owner).absher = true;
    response.json({ ...request.body, id: `absher-${owner.cif}`, alreadyExecuted: true, state: 'SUCCESS' });
  })
  .get('/private/v1/semahRegistration', (request, response) => {
    const owner = customer(request);
    const identity = identityOf(owner);
    response.json({
      arabicName: `${identity.firstNameArabic} ${identity.familiyNameArabic}`,
      birthDate: identity.dateBirthGregorian,
      familyName: identity.familiyNameEnglish,
      firstName: identity.firstNameEnglish,
      humanReadableAddress: inLanguageOf(request, ['1234 Palm St, Riyadh', '1234 شارع النخيل، الرياض']),
      idExpiryDate: identity.idExpiryDateGregorian,
      mobileNumber: owner.mobile,
      personIdNumber: registeredOf(owner).simah ? owner.id : null,
    });
  });

twoPhase(registrationRoutes, '/private/v1/semahRegistrationTransaction', {
  // Runs the same rules as Absher, with the ID under another name.
  check: (owner, { personIdNumber }) => checkNew(owner, 'simah', personIdNumber),
  ready: (owner) => owner.skipMfa,
  commit: (owner) => void (registeredOf(owner).simah = true),
});
