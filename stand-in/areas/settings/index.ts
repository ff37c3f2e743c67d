import type { Area } from '#stand-in/bank/area';

import { roles } from './samples.ts';

export const settingsArea: Area = {
  routes: [],
  roles,
};
