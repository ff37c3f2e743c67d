/*
 * Serves the tax residency declaration and updates it in two phases. The check refuses countries
 * without a tax residency, and the commit merges what was sent into the remembered declaration.
 * Name, ID and nationality are added when it is read and aren't part of what is stored.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { identityOf } from '#stand-in/data/identities';
import { nameOf, type Person } from '#stand-in/data/people';
import { countries } from '#stand-in/data/reference-lists';

import { textOfCode } from './kyc';

/**
 * Used by both the check and the commit, so a new field is refused and cleared under the same
 * rule.
 */
const countryFields = ['country1', 'country2', 'country3', 'taxIdNumber1', 'taxIdNumber2', 'taxIdNumber3'];

/**
 * Starts without the country fields, which are missing from the answer until a first commit.
 */
const declarationOf = rememberedFor((_owner: Person): Record<string, unknown> => ({ taxResident: 'NO' }));

export const taxRoutes = Router().get('/private/v1/users/fatca_details', (request, response) => {
  const owner = customer(request);
  const { nationality } = identityOf(owner);
  // One lookup serves birth country and nationality, since both are filled from the same code. It
  // is null if the code isn't in the list.
  const country = textOfCode(request, countries, nationality);
  response.json({
    ...declarationOf(owner),
    customerName: nameOf(owner),
    idNumber: owner.id,
    ownerBirthCountry: nationality,
    ownerBirthCountryDescription: country,
    ownerNationality: nationality,
    ownerNationalityDescription: country,
  });
});

twoPhase(taxRoutes, '/private/v1/users/fatca/update', {
  check(_owner, record) {
    // Empty strings and null pass, so a form may send its blank fields along with NO.
    if (record['taxResident'] === 'NO' && countryFields.some((name) => record[name])) {
      refuse('COUNTRIES', [
        'Countries can only be given with a tax residency.',
        'لا تُضاف الدول إلا إذا كنت مقيماً ضريبياً فيها.',
      ]);
    }
  },
  commit(owner, record) {
    const declaration = declarationOf(owner);
    // A field that is null or missing keeps its old value, while an empty string replaces it.
    for (const name of ['taxResident', ...countryFields]) declaration[name] = record[name] ?? declaration[name];
    // Needed because the line above keeps old values: going from YES with a country1 to NO without
    // one would otherwise leave that country in place.
    if (record['taxResident'] === 'NO') for (const name of countryFields) declaration[name] = null;
  },
});
