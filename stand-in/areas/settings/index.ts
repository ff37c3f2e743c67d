/*
 * Bundles the settings routes, the roles and the help labels into one area, and gives each user
 * the cif as id and a fixed creation date.
 */
import type { Area } from '#stand-in/bank/area';

import { avatarRoutes } from './avatar.ts';
import { biometricRoutes } from './biometrics.ts';
import { contactRoutes } from './contact.ts';
import { faqLabels } from './faq.ts';
import { passwordRoutes } from './password.ts';
import { roles } from './samples.ts';

export const settingsArea: Area = {
  routes: [avatarRoutes, biometricRoutes, contactRoutes, passwordRoutes],
  user: ({ cif }) => ({ id: cif, creationDate: '2019-03-14' }),
  roles,
  labels: faqLabels,
};
