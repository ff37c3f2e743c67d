/** Why the phone's prompt for a finger or the face failed, as its plugin says it. */
export enum BiometricErrorCode {
  UNKNOWN_ERROR = -100,
  UNAVAILABLE = -101,
  AUTHENTICATION_FAILED = -102,
  SDK_NOT_SUPPORTED = -103,
  HARDWARE_NOT_SUPPORTED = -104,
  PERMISSION_NOT_GRANTED = -105,
  NOT_ENROLLED = -106,
  INTERNAL_PLUGIN_ERROR = -107,
  DISMISSED = -108,
  PIN_OR_PATTERN_DISMISSED = -109,
  SCREEN_GUARD_UNSECURED = -110,
  LOCKED_OUT = -111,
  LOCKED_OUT_PERMANENT = -112,
  SECRET_NOT_FOUND = -113,
}

/** "-108" is "BIOMETRIC_DISMISSED". */
export const BiometricErrorNames: Record<string, string> = Object.fromEntries(
  Object.entries(BiometricErrorCode)
    .filter(([, code]) => typeof code === 'number')
    .map(([name, code]) => [String(code), `BIOMETRIC_${name}`]),
);

/** The text for the customer. The phone itself tells about the last four. */
export const BiometricErrorMessages: Record<BiometricErrorCode, string> = {
  [BiometricErrorCode.UNKNOWN_ERROR]: 'public.auth.components.rememberMe.biometric_unknown_error',
  [BiometricErrorCode.UNAVAILABLE]: 'public.auth.components.rememberMe.biometric_unavailable',
  [BiometricErrorCode.AUTHENTICATION_FAILED]: 'public.auth.components.rememberMe.biometric_authentication_failed',
  [BiometricErrorCode.SDK_NOT_SUPPORTED]: 'public.auth.components.rememberMe.biometric_sdk_not_supported',
  [BiometricErrorCode.HARDWARE_NOT_SUPPORTED]: 'public.auth.components.rememberMe.biometric_hardware_not_supported',
  [BiometricErrorCode.PERMISSION_NOT_GRANTED]: 'public.auth.components.rememberMe.biometric_permission_not_granted',
  [BiometricErrorCode.NOT_ENROLLED]: 'public.auth.components.rememberMe.biometric_not_enrolled',
  [BiometricErrorCode.INTERNAL_PLUGIN_ERROR]: 'public.auth.components.rememberMe.biometric_internal_plugin_error',
  [BiometricErrorCode.DISMISSED]: 'public.auth.components.rememberMe.biometric_dismissed',
  [BiometricErrorCode.PIN_OR_PATTERN_DISMISSED]: 'public.auth.components.rememberMe.biometric_pin_or_pattern_dismissed',
  [BiometricErrorCode.SCREEN_GUARD_UNSECURED]: '',
  [BiometricErrorCode.LOCKED_OUT]: '',
  [BiometricErrorCode.LOCKED_OUT_PERMANENT]: '',
  [BiometricErrorCode.SECRET_NOT_FOUND]: '',
};

const CLOSED = [BiometricErrorCode.DISMISSED, BiometricErrorCode.PIN_OR_PATTERN_DISMISSED];

/** The key of the text for a prompt that failed. Empty where the customer has closed it, or the phone has said why. */
export function promptProblem(code: BiometricErrorCode): string {
  if (CLOSED.includes(code)) return '';
  return BiometricErrorMessages[code] ?? BiometricErrorMessages[BiometricErrorCode.UNAVAILABLE];
}
