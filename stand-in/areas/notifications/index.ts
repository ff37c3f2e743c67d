/*
 * Gathers the inbox, preference and push routers, with the roles from samples.ts, into one area.
 */
import type { Area } from '#stand-in/bank/area';

import { inboxRoutes } from './inbox.ts';
import { preferenceRoutes } from './preferences.ts';
import { pushRoutes } from './push.ts';
import { roles } from './samples.ts';

export const notificationsArea: Area = {
  routes: [inboxRoutes, preferenceRoutes, pushRoutes],
  roles,
};
