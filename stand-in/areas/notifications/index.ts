import type { Area } from '#stand-in/bank/area';

import { pushRoutes } from './push.ts';

export const notificationsArea: Area = {
  routes: [pushRoutes],
};
