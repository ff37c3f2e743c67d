import { record } from '#core/records/record';

import { Amount } from '../common/amount';
import { Account } from './account';

export class SalaryCertificateRequest extends /* @__PURE__ */ record({
  accountNumber: 'string',
  driverIdNumber: 'string',
  requestFormFile: 'string',
  requestFormName: 'string',
  salaryCertificateFile: 'string',
  salaryCertificatePathName: 'string',
  sponsorId: 'string',
}) {}

export class AccountLetterDetails extends /* @__PURE__ */ record({
  account: Account,
  closingBalance: Amount,
  closingDate: 'string',
  customerName: 'string',
  documentType: 'string',
  ibanNumber: 'string',
  letterTo: 'string',
  numberOfPages: 'number',
  openingBalance: Amount,
  openingDate: 'string',
  pendingAmount: Amount,
  printDate: 'string',
  serialNumber: 'string',
}) {}
