/*
 * Describes the renewal of a car registration: a flat list of fees and one wide transaction that
 * nests driver, card, delivery and fee data. It takes FeeFetchRest from the driving
 * authorisations, so that file must not import from this one, or a class could be read before it
 * exists.
 */
import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { CardDetail } from '../credit-cards/card-details';
import { DeliveryAddress } from '../credit-cards/delivery';
import { ComplaintsRequestTransaction, ComplaintUpdate } from '../incidents/registration';
import { AlAssetDetails, DriverDetail } from '../leases/auto-leases';
import { FeeFetchRest } from './driving-authorisations';

/**
 * All six amounts are text without a currency, while the transaction below holds FeeFetchRest,
 * whose fee, vat and total are Amount objects; the two are not interchangeable.
 */
export class RenewalCarFeesResponse extends /* @__PURE__ */ record({
  deliveryFee: 'string',
  deliveryFeeVAT: 'string',
  lateRegistrationPenalty: 'string',
  renewalFee: 'string',
  renewalFeeVAT: 'string',
  total: 'string',
}) {}

export class IstemaraRest extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  accountNumber: 'string',
  address: 'string',
  alAccDet: 'string',
  alAssetDetails: AlAssetDetails,
  amount: Amount,
  authenticationType: 'string',
  authorizationEndDate: 'string',
  authorizationStartDate: 'string',
  balance: Amount,
  branch: 'string',
  cardDetail: CardDetail,
  complaint: ComplaintsRequestTransaction,
  complaintUpdateRequest: ComplaintUpdate,
  deliveryAddress: DeliveryAddress,
  deliveryMethod: 'string',
  driverDetail: DriverDetail,
  driverIdNumber: 'string',
  errors: ['string'],
  feeFetchRest: FeeFetchRest,
  gregorianStartAndEndDate: 'boolean',
  period: 'string',
  plateNumber: 'string',
  siebelReference: 'string',
  status: 'string',
}) {}
