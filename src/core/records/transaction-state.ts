import type { RecordBase, RecordClass } from './record-base';
import { State } from './state';
import type { TransactionRecord } from './transaction-call';

/** After this long without a response, a confirmation counts as lost. */
export const PATCH_PATIENCE_MS = 30_000;

/** Whether a record in this state still waits for its confirmation. */
export const isOpen = (state?: string): boolean => state === State.MFA || state === State.READY;

export const hasFailed = (record?: TransactionRecord): boolean =>
  record?.state === State.FAILED || record?.state === State.CANCELLED;

/** Whether the bank knows the record and has not carried it out. */
export const isUndone = (record?: TransactionRecord): boolean => isOpen(record?.state) || hasFailed(record);

/** A copy with those of the changes that are not null. */
export function copyOf<R extends RecordBase>(record: R, changes: object = {}): R {
  const given = Object.entries(changes).filter(([, value]) => value !== null);
  return new (record.constructor as RecordClass<R>)({ ...record.json(), ...Object.fromEntries(given) });
}
