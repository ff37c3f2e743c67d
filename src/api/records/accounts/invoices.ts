import { record } from '#core/records/record';

export class InvoicesDetails extends /* @__PURE__ */ record({
  invoiceDate: 'string',
  invoiceNumber: 'string',
  month: 'string',
  monthDesc: 'string',
  year: 'string',
}) {}
