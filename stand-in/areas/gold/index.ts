import type { Area } from '#stand-in/bank/area';
import { customers, accounts } from './samples.ts';

export const goldArea: Area = {
  routes: [],
  customers,
  accounts,
};
