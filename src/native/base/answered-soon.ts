import { type MonoTypeOperatorFunction, throwError, timeout } from 'rxjs';

import { notSupported } from './feature-result';

/** So long a phone may take for an answer that needs nobody's help. The start and the login wait for some of them. */
const PATIENCE_MS = 5000;

/** A plugin that keeps silent counts as a missing one. Not for what the customer is asked, such as a permission. */
export const answeredSoon = <Answer>(): MonoTypeOperatorFunction<Answer> =>
  timeout({ first: PATIENCE_MS, with: () => throwError(notSupported) });
