import type { Injector } from '@angular/core';

import { FLOW_TEXTS_LOADER } from '#core/flows/provide-flows';
import { whenIdle } from '#core/flows/when-idle';
import { dashboardJourney } from '#features/dashboard/dashboard.journey';

import { loadFurtherJourneys } from '../app.routes';

/** Fetches the way to the balance while the customer types: code and texts only, one step at a time. */
export async function fetchDashboard(injector: Injector): Promise<void> {
  const { flow, pages, texts = [] } = dashboardJourney;
  const loadTexts = () => Promise.all([texts].flat().map(injector.get(FLOW_TEXTS_LOADER)));
  try {
    for (const step of [loadFurtherJourneys, flow, pages['dashboard'], loadTexts]) {
      await whenIdle();
      await step();
    }
  } catch {
    // The login fetches what is missing, and tells of a failure.
  }
}
