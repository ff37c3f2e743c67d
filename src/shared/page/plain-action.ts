import { DestroyRef, ErrorHandler, inject, type Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { defer, finalize, type Observable, take } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import type { FlowEvent } from '#core/flows/flow-events';
import type { EventOf, FlowNames } from '#core/flows/journey';
import { isUnsettled, wasRefused } from '#core/records/transaction-failure';

import type { ActionCover } from './action-cover';
import { endsSession } from './failures';

/** The name of the event to send, or a function that does what is needed and may return an event to send. */
type Outcome<T, Event extends string> = Event | ((result: T) => FlowEvent<Event> | void);

export interface PageActionOptions<T, Flow extends FlowNames = never> {
  /** The names of the page's flow, or several, for outcomes that not every flow knows. Only the type check reads them. */
  readonly flow?: Flow | readonly Flow[];
  /** After a success. */
  readonly next?: Outcome<T, EventOf<Flow>>;
  /** After the customer gave up at the second factor. Without it the page stays as it is. */
  readonly cancelled?: Outcome<T, EventOf<Flow>>;
  /** After a failure. Without it the app's error handler shows the bank's message and the page stays as it is. */
  readonly failed?: Outcome<unknown, EventOf<Flow>>;
  /** The same, but only after the bank has said no. After any other failure the same request may be sent again. */
  readonly refused?: Outcome<unknown, EventOf<Flow>>;
  /**
   * After a transaction that may have gone through, which never counts as `failed`. Without it a notice says so, the
   * page stays, and the next run settles that transaction.
   */
  readonly unsettled?: Outcome<unknown, EventOf<Flow>>;
}

/** What a button of a page asks the bank to do. */
export interface PageAction<Args extends unknown[] = []> {
  readonly isRunning: Signal<boolean>;
  /** Why the last run failed. */
  readonly failure: Signal<unknown>;
  run(...args: Args): void;
}

/** The work of `pageAction`, apart from the code of its overlays, which the app's start does without. */
export function plainAction<T, Args extends unknown[] = [], Flow extends FlowNames = never>(
  request: (...args: Args) => Observable<T>,
  { next, cancelled, failed, refused, unsettled }: PageActionOptions<NoInfer<T>, Flow>,
  cover: Pick<ActionCover, 'hideNotices' | 'waitFor'> & Partial<ActionCover>,
): PageAction<Args> {
  const activeFlow = inject(ActiveFlow);
  const destroyRef = inject(DestroyRef);
  const errorHandler = inject(ErrorHandler);
  const isRunning = signal(false);
  const failure = signal<unknown>(undefined);
  let successEvent: FlowEvent | undefined;

  function follow<Result>(outcome: Outcome<Result, string> | undefined, result: Result): FlowEvent | undefined {
    const event = typeof outcome === 'string' ? { name: outcome } : outcome?.(result);
    if (!event || typeof event.name !== 'string') return undefined;
    activeFlow.sendEvent(event);
    return event;
  }

  function run(...args: Args): void {
    if (isRunning()) return;
    if (successEvent) return activeFlow.sendEvent(successEvent);
    isRunning.set(true);
    failure.set(undefined);
    cover.hideNotices(); // they belong to the previous attempt
    const work = defer(() => request(...args))
      .pipe(
        take(1),
        takeUntilDestroyed(destroyRef),
        finalize(() => isRunning.set(false)),
      )
      .subscribe({
        next: (result) => {
          if (wasGivenUp(result)) follow(cancelled, result);
          else successEvent = follow(next, result);
        },
        error: (error: unknown) => {
          failure.set(error);
          const outcome = isUnsettled(error) ? unsettled : (failed ?? (wasRefused(error) ? refused : undefined));
          if (outcome && !endsSession(error)) return void follow(outcome, error);
          cover.reportSilence?.(error);
          errorHandler.handleError(error);
        },
      });
    cover.waitFor(work);
  }

  return { isRunning: isRunning.asReadonly(), failure: failure.asReadonly(), run };
}

const wasGivenUp = (result: unknown) => (Object(result) as { isSuccessMfa?: boolean }).isSuccessMfa === false;
