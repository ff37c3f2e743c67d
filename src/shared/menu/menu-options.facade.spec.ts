import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { provideConnection } from '#core/http/provide-connection';
import { creditCardMenuOptions } from '#features/credit-cards/credit-cards.options';
import { debitCardMenuOptions } from '#features/debit-cards/debit-cards.options';

import { DeviceInfoFacade } from '../application/device-info.facade';
import { type MenuOption, menuOption } from './menu-option';
import { ADD_TO_APPLE_WALLET } from './menu-option-ids';
import { MenuOptionsFacade } from './menu-options.facade';

const options = [
  menuOption({ id: 'free' }),
  menuOption({ id: 'card', hasRoles: ['CARD'], parentHasRoles: ['ACCOUNT'] }),
  menuOption({ id: 'block', hasAnyRoles: ['STOP', 'REPLACE'], parentHasRoles: ['ACCOUNT'] }),
  menuOption({ id: 'both', hasAnyRoles: ['STOP'], parentHasAnyRoles: ['OTHER'] }),
  menuOption({ id: ADD_TO_APPLE_WALLET }),
];

function offered(table: readonly MenuOption[], roles?: string, isIOS = false): string[] {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
  TestBed.inject(DeviceInfoFacade).device = { isIOS, deviceOS: '' };
  const facade = TestBed.inject(MenuOptionsFacade);
  facade.loggedUserRoles = roles;
  return facade.getAvailableFeatures(table).map(({ id }) => id);
}

it.each([
  ['without codes', undefined, false, ['free']],
  ['with one code', 'ACCOUNT', false, ['free', 'block']],
  ['with blanks between the codes', ' ACCOUNT ,CARD', false, ['free', 'card', 'block']],
  ['with a code of the product', 'OTHER', false, ['free', 'both']],
  ['with a code in small letters', 'account', false, ['free']],
  ['on an iPhone', undefined, true, ['free', ADD_TO_APPLE_WALLET]],
])('offers a customer %s what fits', (_case, roles, isIOS, ids) => {
  expect(offered(options, roles, isIOS)).toEqual(ids);
});

it.each([
  ['FUNC_LM_RACCT', debitCardMenuOptions, ['stopCard']],
  ['FUNC_LM_RACCT , FUNC_LM_NEW_ACCOUNT_CARD', debitCardMenuOptions, ['newDebitCard', 'stopCard']],
  ['FUNC_LM_ESTAT_CREDITACCDET,FUNC_LM_CREDIT_CARDS_WH', creditCardMenuOptions, []],
  ['FUNC_LM_ESTAT_CREDITACCDET,FUNC_LM_CREDIT_CARDS_WH,FUNC_LM_ESTAT', creditCardMenuOptions, ['estatements']],
])('offers for cards, with the codes %s, what the bank allows', (roles, table, ids) => {
  expect(offered(table, roles)).toEqual(ids);
});
