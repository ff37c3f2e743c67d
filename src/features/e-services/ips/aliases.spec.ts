/*
 * Checks how aliases are gathered by account and how an edit becomes the changes to send. Both
 * tests read one fixture, which has two spellings of an IBAN, a repeated kind of alias and an IBAN
 * without an account.
 */
import { Account } from '#api/records/accounts/account';
import { IPSProxyAccountsWrapper } from '#api/records/transfers/proxies';

import { changesOf, entriesOf } from './aliases';

const alias = (iban: string, aliasType: string, aliasValue: string) => ({ iban, aliasType, aliasValue, index: 0 });
/**
 * SA02 comes first in the input, but SA01 is primary and moves to place 0. Its later EMAIL
 * replaces the one given under 'SA 01'.
 */
const entries = entriesOf(
  [
    [alias('SA02', 'MOBILE', '966500000002'), alias('SA 01', 'EMAIL', 'old@example.com')],
    [alias('SA01', 'NATID', '1000000016'), alias('SA01', 'EMAIL', 'a@example.com')],
  ].map((proxyAccountAliases) => new IPSProxyAccountsWrapper({ proxyAccountAliases })),
  [new Account({ iban: 'SA01', number: '1', primary: true })],
);

describe('aliases', () => {
  it('are gathered by IBAN, primary account first, also where no account matches', () => {
    expect(entries.map(({ iban, number, aliases }) => [iban, number, aliases.EMAIL?.aliasValue])).toEqual([
      ['SA01', '1', 'a@example.com'],
      ['SA02', undefined, undefined],
    ]);
  });

  // Place 0 has an id and an address, place 1 just a mobile alias. A changed address yields one
  // REG and no DES for the old one; emptying what place 1 does not have yields nothing.
  it.each([
    [0, '1000000016', 'a@example.com', []],
    [0, undefined, 'b@example.com', ['DES 1000000016', 'REG b@example.com']],
    [0, '1000000016', '', ['DES a@example.com']],
    [1, '1000000016', '', ['REG 1000000016']],
    [1, undefined, '', []],
  ])('entry %i with the id %s and the address "%s" sends %j', (place, NATID, EMAIL, sent) => {
    expect(
      changesOf(entries[place], { NATID, EMAIL }).map(({ action, aliasValue }) => `${action} ${aliasValue}`),
    ).toEqual(sent);
  });
});
