/*
 * Describes a general vehicle service request; IstemaraRest in registration.ts repeats all of
 * these fields with the same types but does not extend this class, so a change here does not reach
 * it.
 */
import { transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { ComplaintsRequestTransaction, ComplaintUpdate } from '../incidents/registration';

export class VehicleServiceTransaction extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  accountNumber: 'string',
  address: 'string',
  amount: Amount,
  authenticationType: 'string',
  balance: Amount,
  branch: 'string',
  complaint: ComplaintsRequestTransaction,
  complaintUpdateRequest: ComplaintUpdate,
  deliveryMethod: 'string',
  errors: ['string'],
  plateNumber: 'string',
  siebelReference: 'string',
  status: 'string',
}) {}
