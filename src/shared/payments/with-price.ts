import { type TranslateService } from '@ngx-translate/core';
import { catchError, type MonoTypeOperatorFunction, pipe, tap, throwError } from 'rxjs';

import { IncompleteAnswer, ToldFailure } from '#core/http/response';

import { knownPrice, type Sum } from '../money/money';

/**
 * For what a button asks the bank. There is no page yet that could show that the price is missing, so a notice says it,
 * and the next tap asks again.
 */
export function withPrice<T>(
  priceOf: (answer: T) => Sum,
  translate: TranslateService,
  notice = 'components.payments.noAmount',
): MonoTypeOperatorFunction<T> {
  const told = (failure: unknown) =>
    failure instanceof IncompleteAnswer ? new ToldFailure(translate.instant(notice) as string) : failure;
  return pipe(
    tap((answer: T) => void knownPrice(priceOf(answer))),
    catchError((failure: unknown) => throwError(() => told(failure))),
  );
}
