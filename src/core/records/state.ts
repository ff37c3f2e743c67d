/** The state of a two-phase transaction, the same for every record that goes through one. */
export const State = {
  /** Set by the bank only, as are `PENDING` and `FAILED`. */
  INITIATE: 'INITIATE',
  /** Created; the customer must give a second factor. */
  MFA: 'MFA',
  PENDING: 'PENDING',
  /** Created; no second factor needed. */
  READY: 'READY',
  /** Sent back to the bank, this confirms the transaction. */
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  /** Sent back to the bank, this drops the transaction. */
  CANCELLED: 'CANCELLED',
} as const;
export type State = (typeof State)[keyof typeof State];
