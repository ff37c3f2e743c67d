/*
 * Builds a new record on each call, with the members of `settings().application` spread last so
 * that they replace defaults of the same name.
 */
import { publicKeyPem } from './field-encryption.ts';
import { settings } from './settings.ts';

/** What the app asks first: keys, switches and waiting times. */
export function applicationInfo(): Record<string, unknown> {
  // `sendCode` reads `otpCooldown` from here as well, in milliseconds, so one setting changes
  // both.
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
