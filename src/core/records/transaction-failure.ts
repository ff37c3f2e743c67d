import { isRefusal, ToldFailure } from '../http/response';

/** Nobody knows whether the bank carried the transaction out. Never call it failed; trying again is safe. */
export class UnsettledTransaction extends ToldFailure {}

/** The bank has responded, and says that it did not carry the transaction out. */
export class FailedTransaction extends ToldFailure {}

/** Whether a transaction that ended with this failure may have gone through. After any other failure it has not. */
export function isUnsettled(failure: unknown): failure is UnsettledTransaction {
  return failure instanceof UnsettledTransaction;
}

/**
 * Whether the bank has said no. That need not mean that nothing happened: a browser repeats a request by itself when its
 * connection dies, and the bank may refuse the repeat because it has carried out the first one.
 */
export function wasRefused(failure: unknown): boolean {
  return failure instanceof FailedTransaction || isRefusal(failure);
}

/** The bank has nothing at the address, or no such operation. */
export function isNotFound(failure: unknown): boolean {
  return [404, 405].includes(statusOf(failure));
}

/** The bank no longer knows a record that it has refused or cancelled. Looking for it may also count as a bad request. */
export function isOver(failure: unknown): boolean {
  return isNotFound(failure) || statusOf(failure) === 400;
}

/** The bank no longer knows the session, and has carried out nothing. Only the app's error handler can deal with that. */
export function endsSession(failure: unknown): boolean {
  return statusOf(failure) === 401;
}

const statusOf = (failure: unknown): number => (Object(failure) as { status?: number }).status ?? 0;
