/*
 * Checks the steps that both roads build from the same declared answers, and the countries that
 * end up in a tax declaration. Each row of the first table goes through both roads, whose steps
 * are joined with spaces to compare them as one string.
 */
import { CustomerFATCADetails } from '#api/records/personal-info/fatca';

import { taxDeclaration } from './answers';
import { depositRoad, mergedBankRoad } from './roads';

const declared = (...flags: string[]) => ({
  isTaxResidency: flags.includes('tax'),
  isPepIndividual: flags.includes('pep'),
  isPepRelated: flags.includes('relative'),
  isHighRiskUserFromLogic: flags.includes('risk'),
});
/**
 * The steps that `pep` adds, in the order in which both roads give them.
 */
const family = 'dependants reviewDependants addDependants';

it.each([
  [[], 'details pep', ''],
  [['tax'], 'details pep taxResidency', 'taxResidency'],
  [['pep'], `details pep upload highRisk ${family}`, `${family} upload uploadDetails`],
  [
    ['tax', 'relative'],
    'details pep taxResidency upload highRisk pepRelated',
    'taxResidency pepRelated upload uploadDetails',
  ],
  [['risk'], 'details upload highRisk pep', 'upload uploadDetails'],
  [
    ['risk', 'tax', 'pep'],
    `details upload highRisk pep taxResidency ${family}`,
    `taxResidency ${family} upload uploadDetails`,
  ],
])('asks nothing twice after %j', (flags, deposit, afterDeclaration) => {
  expect(depositRoad(declared(...flags)).join(' ')).toBe(deposit);
  // The first five steps are the same for each row here: purposes, details, incomeAmount,
  // additionalDetails and pep. `homeAddress` would shift the cut by one, but `isNonSaudi` is left
  // out.
  expect(
    mergedBankRoad(declared(...flags), { isPepEnabled: true })
      .slice(5)
      .join(' '),
  ).toBe(afterDeclaration);
  // With `isPepEnabled` left at false, no flag adds a step after `pep`.
  expect(mergedBankRoad(declared(...flags), { isNonSaudi: true }).slice(-2)).toEqual(['homeAddress', 'pep']);
});

// A yes with one entered country replaces the whole record, so GB goes too; a yes with nothing
// entered keeps what is on file.
it.each([
  ['NO', [{ country: 'FR', taxIdNumber: '1' }], ['', '', '']],
  ['I_REFUSE_TO_DISCLOSE', undefined, ['', '', '']],
  ['YES', [{ country: 'FR', taxIdNumber: '1' }], ['FR', '1', '']],
  ['YES', undefined, ['US', '9', 'GB']],
])('declares countries only with a yes: %s, %j', (answer, entered, expected) => {
  const onFile = new CustomerFATCADetails({ country1: 'US', taxIdNumber1: '9', country2: 'GB' });
  const { country1, taxIdNumber1, country2 } = taxDeclaration(onFile, answer, entered);
  expect([country1, taxIdNumber1, country2]).toEqual(expected);
});
