/*
 * Lists the role names of the area, the second group with an exception for faris05.
 */
import type { Area } from '#stand-in/bank/area';

export const roles: Area['roles'] = [
  { names: ['FUNC_LM_ACTTOK', 'FUNC_LM_CHATOK', 'FUNC_LM_DETTOK', 'FUNC_LM_ESERVICES', 'FUNC_LM_TOKEN'] },
  {
    names: ['FUNC_LM_ABSHERACT', 'FUNC_LM_IPS_PROXY_ACC', 'FUNC_LM_P2P_REG', 'FUNC_LM_PELIX', 'FUNC_LM_SIMAHREG'],
    except: ['faris05'],
  },
];
