import { errorBody, isRefusal } from '#core/http/response';
import { endsSession } from '#core/records/transaction-failure';

export { endsSession };

const statusOf = (failure: unknown) => (Object(failure) as { status?: unknown }).status;

export const gotNoResponse = (failure: unknown): boolean => statusOf(failure) === 0;

/** A request that was refused or got no response, as opposed to a fault in the app. */
export const isBankFailure = (failure: unknown): boolean =>
  typeof statusOf(failure) === 'number' || !!errorBody(failure).message;

/** Whether a screen that tells its failures itself has to pass this one on: the end of the session, or a fault in the app. */
export const isForErrorHandler = (failure: unknown): boolean => endsSession(failure) || !isBankFailure(failure);

/** What the bank said when it refused a request, or else the text or key given. */
export const refusalText = (failure: unknown, otherwise: string): string =>
  (isRefusal(failure) && errorBody(failure).message) || otherwise;

/** What the bank said when it refused a request, or else the key of a sentence that says what to do. */
export function failureText(failure: unknown): string {
  if (gotNoResponse(failure)) return 'common.page.offline';
  const { message } = errorBody(failure);
  return message && (isRefusal(failure) || statusOf(failure) === undefined) ? message : 'common.page.later';
}
