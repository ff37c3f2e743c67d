import { KeySheltraResponse } from '#api/records/credit-cards/card-details';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/** A kind of insurance and what it costs. */
export const planRows = (type: KeySheltraResponse | undefined): DetailRow[] => [
  { id: 'type', label: 'private.cardInsurance.summary.type', value: type?.description },
  {
    label: 'private.cardInsurance.summary.cost',
    valueKey: type?.sheltraDisplayPercentage ? 'private.cardInsurance.summary.percentage' : null,
    params: { value: type?.sheltraDisplayPercentage },
  },
];
