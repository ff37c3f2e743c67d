/*
 * Checks both questions about the login with a card against tables of bank settings. They are not
 * opposites: while the settings are unknown, the login is neither offered nor switched off.
 */
import type { ApplicationFacade } from '#shared/application/application.facade';
import type { FastLoginParams } from '#shared/application/login-params';

import { hasCardLogin, isCardLoginOff } from './card-login';

// A missing flag is not a false one. In the second row the kinds of card give [false, undefined],
// so not every kind is off and the login is offered.
it.each<[string, FastLoginParams | undefined, boolean]>([
  ['on', { fastLoginMobileActive: true, debitCardMobileActive: true, creditCardMobileActive: true }, true],
  ['on for one kind of card', { fastLoginMobileActive: true, debitCardMobileActive: false }, true],
  [
    'on, but for no card',
    { fastLoginMobileActive: true, debitCardMobileActive: false, creditCardMobileActive: false },
    false,
  ],
  ['off', { fastLoginMobileActive: false, debitCardMobileActive: false, creditCardMobileActive: false }, false],
  ['not known yet', undefined, false],
])('a login with a card that is %s is offered where it works', (_state, fastLoginParams, isOffered) =>
  expect(hasCardLogin({ fastLoginParams } as ApplicationFacade)).toBe(isOffered),
);

// Only an explicit false counts as off, so an empty answer switches nothing off, while two false
// kinds of card do so even without the main flag.
it.each<[string, FastLoginParams | undefined, boolean]>([
  ['says nothing of it', {}, false],
  ['has not answered yet', undefined, false],
  ['has switched it off', { fastLoginMobileActive: false }, true],
  ['takes no card', { debitCardMobileActive: false, creditCardMobileActive: false }, true],
  ['takes one kind of card', { debitCardMobileActive: false }, false],
])('a login with a card is off when the bank %s: %j', (_bank, fastLoginParams, isOff) =>
  expect(isCardLoginOff({ fastLoginParams } as ApplicationFacade)).toBe(isOff),
);
