/**
 * English names of the security options, whose keys also set what the Arabic table must contain.
 */
export default {
  'private.security_and_privacy.biometric_id': 'Fingerprint or face',
  'private.security_and_privacy.app_password': 'Password',
  'private.security_and_privacy.devices_registered': 'Your devices',
  'private.security_and_privacy.shortcuts': 'Voice shortcuts',
};
