/*
 * Lists the roles behind the settings screens, with faris05 as the exception.
 */
import type { Area } from '#stand-in/bank/area';

export const roles: Area['roles'] = [
  {
    names: [
      'FUNC_LM_BIOMETRIC_ID',
      'FUNC_LM_CHGPWD',
      'FUNC_LM_CNCSETTINGS',
      'FUNC_LM_SECURITY_PRIVACY',
      'FUNC_LM_SIRI',
    ],
    except: ['faris05'],
  },
];
