/*
 * Gathers the routers for aliases, P2P transfers, QR codes, registrations and tokens into one
 * area, together with its roles.
 */
import type { Area } from '#stand-in/bank/area';

import { aliasRoutes } from './aliases.ts';
import { p2pRoutes } from './p2p.ts';
import { qrCodeRoutes } from './qr-codes.ts';
import { registrationRoutes } from './registrations.ts';
import { roles } from './samples.ts';
import { tokenRoutes } from './tokens.ts';

export const eServicesArea: Area = {
  routes: [aliasRoutes, p2pRoutes, qrCodeRoutes, registrationRoutes, tokenRoutes],
  roles,
};
