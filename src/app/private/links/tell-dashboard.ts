import type { Injector } from '@angular/core';

import { DashboardFacade } from '#features/accounts/dashboard.facade';
import type { AppLinkPayload } from '#features/accounts/dashboard.types';

/** Leaves it to the dashboard which of its tabs to show. */
export const tellDashboard = (injector: Injector, payload: AppLinkPayload): void =>
  injector.get(DashboardFacade).setCommunicationPayload(payload);
