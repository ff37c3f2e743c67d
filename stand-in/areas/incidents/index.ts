import { complaintRoutes } from './complaints.ts';
import type { Area } from '#stand-in/bank/area';

export const incidentsArea: Area = {
  routes: [complaintRoutes],
};
