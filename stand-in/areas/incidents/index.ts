/*
 * Hands the complaint routes to the bank as one area.
 */
import type { Area } from '#stand-in/bank/area';

import { complaintRoutes } from './complaints.ts';

export const incidentsArea: Area = {
  routes: [complaintRoutes],
};
