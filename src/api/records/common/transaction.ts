import { transaction } from '#core/records/record';

export class Transaction extends /* @__PURE__ */ transaction({}) {}
