/*
 * Loads the activation details and derives the rows for them, so that the activation page and the
 * view page show the same three.
 */
import { computed, inject } from '@angular/core';

import { pageLoad } from '#shared/page/page-load';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { mobileNumber } from '#shared/wording/mobile-number';

import { AbsherFacade } from '../absher.facade';

/** The details with their rows, for a field of a page. */
export function absherDetails(facade = inject(AbsherFacade)) {
  // Without an argument, `inject` supplies the facade, which needs an injection context such as a
  // field initialiser.
  const load = pageLoad(() => facade.loadActivationDetails());
  const rows = computed((): DetailRow[] => [
    { label: 'private.e_service_absher.absher_view_id_number', value: load.value()?.idNumber },
    {
      label: 'private.e_service_absher.absher_view_mobile_number',
      value: mobileNumber(load.value()?.mobileNumber),
    },
    { label: 'private.e_service_absher.absher_view_email', value: load.value()?.email },
  ]);
  return { load, rows };
}
