/*
 * Checks where the personal information flow opens and where Back leads out of it. Every case goes
 * through open, which starts the real flow class on stubbed facades and yields an object whose
 * page can be read and which takes events. The table covers links, by kind of login and requested
 * step. The second test enters through the transfer flag instead and walks on with Confirm and
 * Back.
 */
import { FlowEvents } from '#core/flows/flow-events';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { LoginFacade } from '#shared/session/login.facade';
import { Logout } from '#shared/session/logout';

import { PersonalOverviewFacade } from './overview.facade';
import { PersonalInfoFacade } from './personal-info.facade';
import { PrivatePersonalInfoManageFlow } from './personal-info.flow';
import { privatePersonalInfoManage } from './personal-info.flow-names';

/**
 * hasRole is left out here and in PASSWORD, so open falls back to true and only the login differs
 * between the two.
 */
const CARD = { isFastLogin: true };
const PASSWORD = { isFastLogin: false };
const NO_ROLE = { isFastLogin: false, hasRole: false };

/**
 * The overview stub offers 'email' alone, which is why a link to 'user' is expected on the list.
 * Logout can be an empty object because no case presses Back on a USER result.
 */
const open = (
  login: { isFastLogin: boolean; hasRole?: boolean },
  step: string | undefined,
  goToInternationalAddressStep = false,
) =>
  startTestFlow(privatePersonalInfoManage, PrivatePersonalInfoManageFlow, {
    data: { step },
    providers: [
      { provide: DeliveryAddressFacade, useValue: { reset: () => undefined } },
      { provide: LoginFacade, useValue: login },
      { provide: Logout, useValue: {} },
      { provide: MenuOptionsFacade, useValue: { getEnabledFeatures: () => login.hasRole ?? true } },
      { provide: PersonalInfoFacade, useValue: { goToInternationalAddressStep } },
      { provide: PersonalOverviewFacade, useValue: { offers: (id: string) => id === 'email' } },
    ],
  });

describe('a link to the personal information', () => {
  it.each([
    ['a page that the customer may use', PASSWORD, 'email', 'personalInfoManage/email'],
    ['a page that the customer has no role for', PASSWORD, 'user', 'personalInfoManage/main'],
    ['no page', PASSWORD, undefined, 'personalInfoManage/main'],
    ['any page after a login with a card', CARD, 'email', 'main/first'],
    ['the list after a login with a card', CARD, undefined, 'main/first'],
    ['the list, for a customer without the role', NO_ROLE, undefined, 'main/first'],
    ['the verified address after a login with a card', CARD, 'success', 'personalInfoManage/success'],
  ])('that names %s', async (_case, login, step, page) => {
    expect((await open(login, step)).page).toBe(page);
  });
});

it.each([
  [PASSWORD, 'personalInfoManage/main'],
  [CARD, 'main/first'],
  [NO_ROLE, 'main/first'],
])('a transfer that lacked an address leads on to the list only where a link would', async (login, page) => {
  const flow = await open(login, undefined, true);
  expect(flow.page).toBe('personalInfoManage/internationalTransfer');
  // Confirm leads to the success page; Back from there reaches the list only if start found the
  // list allowed.
  await flow.send({ name: FlowEvents.Confirm });
  await flow.send({ name: FlowEvents.Back });
  expect(flow.page).toBe(page);
});
