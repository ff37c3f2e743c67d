import { BehaviorSubject, filter, type Observable, Subscription } from 'rxjs';

/** The last value and the last error of one request. Absent is not null: null is a value. */
export class ResponseStore<T> {
  protected readonly values = new BehaviorSubject<T | undefined>(undefined);
  protected readonly errors = new BehaviorSubject<unknown>(undefined);

  /** The value and every later one, null included; an absent value is skipped. */
  readonly value$ = this.values.pipe(filter((value): value is T => value !== undefined));
  readonly valueNotNull$ = this.value$.pipe(filter((value): value is NonNullable<T> => value !== null));
  readonly error$ = this.errors.pipe(filter((error) => error !== undefined));
  readonly errorNotNull$ = this.error$.pipe(filter((error) => error !== null));

  get value(): T | undefined {
    return this.values.getValue();
  }

  /** With `isLast` the streams of the value end after it. */
  set(value: T, isLast = false): void {
    this.values.next(value);
    if (isLast) this.values.complete();
  }

  /** Forgets the value and the error. */
  clear(): void {
    if (this.value !== undefined) this.values.next(undefined);
    this.clearError();
  }

  /** Fails the streams of the value, for good. */
  responseError(error: unknown): void {
    this.values.error(error);
  }

  setError(error: unknown): void {
    this.errors.next(error);
  }

  clearError(): void {
    if (this.errors.getValue() !== undefined) this.errors.next(undefined);
  }
}

/** What a facade shows of a store: screens read it, only the facade fills it. */
export type SecureResponse<T> = Pick<
  FacadeStore<T>,
  'value' | 'value$' | 'valueNotNull$' | 'error$' | 'errorNotNull$' | 'current$' | 'currentError$' | 'clear'
>;

/** The store that facades keep. */
export class FacadeStore<T> extends ResponseStore<T> {
  /** The request in progress, so that a newer one can cancel it. */
  question = Subscription.EMPTY;

  /** The value as it is now, also when there is none (any more). Made for `toSignal`. */
  readonly current$: Observable<T | undefined> = this.values.asObservable();
  /** The error as it is now, absent as soon as the next try begins. */
  readonly currentError$: Observable<unknown> = this.errors.asObservable();

  toSecureResponse(): SecureResponse<T> {
    return this;
  }
}
