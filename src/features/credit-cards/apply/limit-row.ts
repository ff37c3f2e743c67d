import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/** The approved limit; the row is left out while none is known. */
export function limitRow(label: string, limit: Amount | undefined): DetailRow {
  const currency = inject(TranslateService).instant('private.applyCreditCard.reviewDetails.currency');
  return { id: 'limit', label, value: limit && { display: limit.display, currency } };
}
