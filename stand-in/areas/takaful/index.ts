import { contractRoutes } from './contracts.ts';
import type { Area } from '#stand-in/bank/area';

export const takafulArea: Area = {
  routes: [contractRoutes],
};
