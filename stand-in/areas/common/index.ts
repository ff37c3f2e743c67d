import type { Area } from '#stand-in/bank/area';

import { applicationRoutes } from './application.ts';
import { commonsRoutes } from './commons.ts';
import { labelRoutes } from './labels.ts';
import { referenceListRoutes } from './reference-lists.ts';
import { secondFactorRoutes } from './second-factor.ts';
import { userRoutes } from './users.ts';

export const commonArea: Area = {
  routes: [applicationRoutes, commonsRoutes, labelRoutes, referenceListRoutes, secondFactorRoutes, userRoutes],
};
