import type { Injector } from '@angular/core';

import { DashboardFacade } from '#features/dashboard/dashboard.facade';
import type { AppLinkPayload } from '#shared/links/app-link';

/** Leaves it to the dashboard which of its tabs to show. */
export const tellDashboard = (injector: Injector, payload: AppLinkPayload): void =>
  injector.get(DashboardFacade).setCommunicationPayload(payload);
