import { errorBody } from '#core/http/response';

/** What the bank's codes for a refused person mean, the more exact one first. */
const reasons = Object.entries({
  NATIONAL_ADDRESS_FOUND: 'public.onboarding.userError.nationalAddressFoundError',
  ERROR_CIF_FOUND: 'public.onboarding.userError.cifFoundError',
});

/** What the bank said about a failed identity check: a code that the app knows, or else its message. */
export function identityError(failure: unknown): string {
  const { code, message = '' } = errorBody(failure);
  return reasons.find(([name]) => `${code} ${message}`.includes(name))?.[0] ?? message;
}

/** The same for the customer: a text key, or the bank's own words. */
export const identityProblem = (error: string): string =>
  reasons.find(([name]) => error.includes(name))?.[1] ?? (error || 'public.onboarding.userError.description');
