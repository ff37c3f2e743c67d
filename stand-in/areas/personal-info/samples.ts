/*
 * Names the roles that belong to the personal information area, in one group that has faris05 as
 * its exception.
 */
import type { Area } from '#stand-in/bank/area';

export const roles: Area['roles'] = [
  {
    names: [
      'FUNC_LM_DELIVERY_ADDRESS',
      'FUNC_LM_FATCA_DETAILS',
      'FUNC_LM_INT_ADDRESS',
      'FUNC_LM_NATIONAL_ADDRESS',
      'FUNC_LM_PERSONAL_INFO',
      'FUNC_LM_UPDATE_EKYC_INFO',
      'FUNC_LM_UPDATE_EMAIL',
      'FUNC_LM_UPDATE_MOBILE',
      'FUNC_LM_UPDATE_NATIONAL_ID',
      'FUNC_LM_UPDATE_USER_ID',
      'FUNC_LM_VERIFY_EMAIL',
    ],
    except: ['faris05'],
  },
];
