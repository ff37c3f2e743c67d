/*
 * Turns a driver draft and a fee quote into the rows that the review page and the receipt share,
 * so both show the same facts in the same order.
 */
import { FeeFetchRest } from '#api/records/vehicles/driving-authorisations';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { DriverWording } from '../../parts/driver-wording';
import { payerRow } from '../../parts/payer-load';
import { calculateServiceFeeAmount } from '../../parts/service-fee';
import { DriverDraft } from '../driver-draft';

/** The days, what they cost and who pays: the same on the review and on the receipt. */
export function priceRows(draft: DriverDraft, quote: FeeFetchRest | undefined, wording: DriverWording): DetailRow[] {
  // The quote may still be undefined, as on the review page before its load answers. The VAT and
  // total values are then undefined, but the rows themselves stay in the list.
  const { isAddDriver, payer, period } = draft;
  // The labels for the period differ between the two services; the rest is the same for both. The
  // fee is not read from the quote but worked out from its total and VAT.
  return [
    {
      id: 'period',
      label: isAddDriver
        ? 'private.autoLeaseDriver.review_details.add_driver'
        : 'private.autoLeaseDriver.review_details.drive_locally',
      value: wording.withDay('private.autoLeaseDriver.review_details.from_value', period?.from),
      note: wording.withDay('private.autoLeaseDriver.review_details.to_value', period?.to),
    },
    {
      id: 'fee',
      label: 'private.autoLeaseDriver.common.fee',
      value: calculateServiceFeeAmount(quote?.total, quote?.vat),
    },
    { id: 'vat', label: 'private.autoLeaseDriver.common.vat', value: quote?.vat },
    { id: 'total', label: 'private.autoLeaseDriver.common.total_amount', value: quote?.total, isTotal: true },
    payerRow('private.autoLeaseDriver.common.method_payment', payer),
  ];
}
