/*
 * Arabic names of the security options. Typed by the English keys, so a missing or surplus key
 * fails to compile.
 */
import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.security_and_privacy.biometric_id': 'البصمة أو الوجه',
  'private.security_and_privacy.app_password': 'كلمة المرور',
  'private.security_and_privacy.devices_registered': 'أجهزتك',
  'private.security_and_privacy.shortcuts': 'الاختصارات الصوتية',
};

export default ar;
