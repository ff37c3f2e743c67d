import { type Area } from '#stand-in/bank/area';

import { historyRoutes } from './history.ts';

export const governmentArea: Area = {
  routes: [historyRoutes],
};
