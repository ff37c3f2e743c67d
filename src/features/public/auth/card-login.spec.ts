import type { ApplicationFacade } from '#shared/application/application.facade';
import type { FastLoginParams } from '#shared/application/login-params';

import { hasCardLogin } from './card-login';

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
