/*
 * Answers the app's first questions with the public key, switches and waiting times, and gives the
 * session a CSRF token in a header. The answer is put together for each request, so changed
 * settings show in the next one.
 */
import { Router } from 'express';

import { publicKeyPem } from '../bank/field-encryption.ts';
import { issueCsrf } from '../bank/session.ts';
import { settings } from '../bank/settings.ts';

/** What the app asks first: keys, switches and waiting times. */
export function applicationInfo(): Record<string, unknown> {
  // The settings are spread last, so that a key there replaces the usual value above it.
  return {
    publicKey: publicKeyPem,
    otpCooldown: 60_000,
    softLoginGlobalMobile: true,
    softLoginATMMobile: true,
    softLoginCcardMobile: true,
    softLoginFullMobile: true,
    softLoginGlobalDesktop: true,
    softLoginATMDesktop: true,
    softLoginCcardDesktop: true,
    softLoginFullDesktop: true,
    enforceUpgrade: [],
    maxFileSize: 5,
    maxInactiveInterval: 600,
    showOpeningAccountReg: true,
    tundraLMOnboardingEnabled: true,
    tundraLmProcessActivation: true,
    enabledAdjust: false,
    showDisclaimerAfterLogin: false,
    ...settings().application,
  };
}

export const applicationRoutes = Router().get('/public/v1/applications', (request, response) => {
  // Has to come before `json`, which sends the headers.
  response.setHeader('x-csrf-token', issueCsrf(request.session));
  response.json(applicationInfo());
});
