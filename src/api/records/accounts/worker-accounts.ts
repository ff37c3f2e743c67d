import { record, transaction } from '#core/records/record';

export class WorkerAccountLinkTransaction extends /* @__PURE__ */ transaction({
  employerCodeToDelink: 'string',
  employerCodeToLink: 'string',
  identificationNumber: 'string',
  shortCIFWorker: 'string',
  smsTemplate: 'string',
  workerAccount: 'string',
  workerAccountIBAN: 'string',
}) {}

export class WorkerAccountOpeningTransaction extends /* @__PURE__ */ transaction({
  currency: 'string',
  currencyDescription: 'string',
  employerCodeToDelink: 'string',
  employerCodeToLink: 'string',
  identificationNumber: 'string',
  reason: 'string',
  reasonDescription: 'string',
  shortCIFWorker: 'string',
  smsTemplate: 'string',
  workerAccount: 'string',
  workerAccountIBAN: 'string',
}) {}

export class WorkerAccountLinkResponse extends /* @__PURE__ */ record({
  employerCodeToDelink: 'string',
  employerCodeToLink: 'string',
  message: 'string',
  operation: 'string',
  shortCIFWorker: 'string',
  workerAccountIBAN: 'string',
  workerAccountNumber: 'string',
}) {}

export class SponsorRequestStatus extends /* @__PURE__ */ record({
  siebleNumber: 'string',
  sponsor: 'string',
  status: 'string',
}) {}
