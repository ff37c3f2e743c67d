/*
 * Shows who a customer is and when the identity document expires, and lets the customer renew that
 * expiry and change the username. The document's dates are remembered per customer, and the KYC
 * record reads them too. Both changes run in two phases, where check refuses and commit writes.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { identityOf } from '#stand-in/data/identities';
import { type Person, personByName } from '#stand-in/data/people';

const expiries: Record<string, readonly [gregorian: string, hijri: string]> = {
  amal_01: ['2033-05-29', '1455-02-30'],
  basim02: ['2024-03-11', '1445-09-01'],
};

/**
 * The dates come from the table or, for other customers, from the common default. At first
 * everybody may update, however far off the expiry is.
 */
export const documentOf = rememberedFor((owner: Person) => {
  const [expiryDate, expiryDateHijri] = expiries[owner.sample] ?? ['2035-01-20', '1456-11-10'];
  return { expiryDate, expiryDateHijri, canUpdate: true };
});

/**
 * Works on the text and not on a calendar, so it serves both kinds of date: 2033-05-29 becomes
 * 2043-05-29 and 1455-02-30 becomes 1465-02-30. It needs a year of four digits in front.
 */
const tenYearsAfter = (date: string) => `${Number(date.slice(0, 4)) + 10}${date.slice(4)}`;

/** The username and the identity document. */
export const identityRoutes = Router().get('/private/v2/users/kycid_information', (request, response) => {
  const owner = customer(request);
  const { dateBirthGregorian, dateBirthHijri, nationality } = identityOf(owner);
  // Decides the type code and its description together, so that the two can't disagree.
  const isSaudi = nationality === 'SA';
  response.json({
    ...documentOf(owner),
    birthDate: dateBirthGregorian,
    birthDateHijri: dateBirthHijri,
    idIssuePlace: inLanguageOf(request, ['Riyadh', 'الرياض']),
    idNumber: owner.id,
    idType: isSaudi ? '01' : '02',
    idTypeDescription: inLanguageOf(request, isSaudi ? ['National ID', 'الهوية الوطنية'] : ['Iqama', 'الإقامة']),
    nationalityCode: nationality,
  });
});

twoPhase(identityRoutes, '/private/v1/users/amend/update_expiry_info', {
  check(owner) {
    // The commit clears canUpdate, so a second renewal ends here.
    if (!documentOf(owner).canUpdate) refuse('UP_TO_DATE', ['Your ID is already up to date.', 'هويتك محدّثة بالفعل.']);
  },
  commit(owner) {
    const { expiryDate, expiryDateHijri } = documentOf(owner);
    // The spread returns a copy, while the assignment inside changes the remembered document. With
    // canUpdate false, the ten years are added once.
    return {
      ...Object.assign(documentOf(owner), {
        expiryDate: tenYearsAfter(expiryDate),
        expiryDateHijri: tenYearsAfter(expiryDateHijri),
        canUpdate: false,
      }),
    };
  },
});

twoPhase(identityRoutes, '/private/v1/users/change_user_ids', {
  check(_owner, { newUserId }) {
    // Takes 6 to 20 letters from a to z or digits, in either case. Spaces, dots and Arabic letters
    // are refused.
    if (!/^[a-z\d]{6,20}$/i.test(String(newUserId)))
      refuse('USER_ID', ["This username isn't allowed. Try another one.", 'اسم المستخدم غير مقبول. جرّب اسماً آخر.']);
    // Comes after the check of the form, so a malformed name gets that message first.
    if (personByName(newUserId)) refuse('TAKEN', ['This username is taken.', 'اسم المستخدم غير متاح.']);
  },
  // The void makes the commit return undefined instead of the name that was assigned.
  commit: (owner, { newUserId }) => void (owner.username = String(newUserId)),
});
