import { isRefusal, ToldFailure } from '../http/response';

/** Nobody knows whether the bank carried the transaction out. Never call it failed; trying again is safe. */
export class UnsettledTransaction extends ToldFailure {}

/** The bank has responded, and says that it did not carry the transaction out. */
export class FailedTransaction extends ToldFailure {}

/** Whether a transaction that ended with this failure may have gone through. After any other failure it has not. */
export function isUnsettled(failure: unknown): failure is UnsettledTransaction {
  return failure instanceof UnsettledTransaction;
}

/** Whether the bank has said no. After any other failure the same request may be sent again. */
export function wasRefused(failure: unknown): boolean {
  return failure instanceof FailedTransaction || isRefusal(failure);
}
