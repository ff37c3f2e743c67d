import { constants } from '#core/records/constants';
import { record } from '#core/records/record';

export class DepositAccountCreationRequest extends /* @__PURE__ */ record({
  accountId: 'string',
  cif: 'string',
  emailSent: 'boolean',
  iban: 'string',
  idType: 'string',
  natiionality: 'string',
  onlineAccountOpeningId: 'string',
  status: 'string',
}) {}

export const DepositAccountCreationRequestEnums = {
  Status: /* @__PURE__ */ constants('ACTIVE', 'PENDING'),
};
