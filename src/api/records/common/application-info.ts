import { openRecord, record } from '#core/records/record';

/** The oldest version of the app that the bank still serves on a platform. */
export class EnforceUpgradeInfo extends /* @__PURE__ */ record({
  messageAr: 'string',
  messageEn: 'string',
  minimunVersion: 'string',
  minimunVersionLM: 'string',
  minimunVersionFP: 'string',
  minimunVersionRF: 'string',
  platformDesc: 'string',
  platformId: 'string',
  titleAr: 'string',
  titleEn: 'string',
}) {}

/** What the bank tells the app before anyone logs in; `csrfToken` comes from a header of the same answer. */
export class ApplicationInfo extends /* @__PURE__ */ openRecord({
  csrfToken: 'string',
  enabledAdjust: 'boolean',
  enforceUpgrade: [EnforceUpgradeInfo],
  maxFileSize: 'number',
  maxInactiveInterval: 'number',
  otpCooldown: 'number',
  otpRetryTime: 'number',
  publicKey: 'string',
  showDisclaimerAfterLogin: 'boolean',
  showOpeningAccountReg: 'boolean',
  softLoginATMDesktop: 'boolean',
  softLoginATMMobile: 'boolean',
  softLoginCcardDesktop: 'boolean',
  softLoginCcardMobile: 'boolean',
  softLoginFullDesktop: 'boolean',
  softLoginFullMobile: 'boolean',
  softLoginGlobalDesktop: 'boolean',
  softLoginGlobalMobile: 'boolean',
  tundraLMOnboardingEnabled: 'boolean',
  tundraLmProcessActivation: 'boolean',
}) {}
