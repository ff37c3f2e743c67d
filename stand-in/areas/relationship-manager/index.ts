import type { Area } from '#stand-in/bank/area';

import { hasManager, managerRoutes } from './manager.ts';

export const relationshipManagerArea: Area = {
  routes: [managerRoutes],
  user: (owner) => ({ showRMInformation: hasManager(owner) }),
};
