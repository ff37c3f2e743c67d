import { BehaviorSubject, Observable, Subscription } from 'rxjs';

/** Tracks whether work is in progress. */
export class Loader {
  readonly isLoading$ = new BehaviorSubject(false);
  private readonly pending: Subscription[] = [];

  /** Busy until this subscription has ended, in whatever way. */
  waitFor(subscription: Subscription): void {
    if (!(subscription instanceof Subscription)) throw new TypeError(`${typeof subscription} isn't subscription type`);
    this.pending.push(subscription);
    this.refreshIsLoading();
    subscription.add(() => this.removeLoading(subscription));
  }

  /** The same stream, for a caller who waits for it: busy from its first moment to its end. */
  during<T>(work$: Observable<T>): Observable<T> {
    return new Observable((caller) => {
      const work = work$.subscribe(caller);
      this.waitFor(work);
      return work;
    });
  }

  removeLoading(subscription: Subscription): void {
    const index = this.pending.indexOf(subscription);
    if (index >= 0) this.pending.splice(index, 1);
    this.refreshIsLoading();
  }

  refreshIsLoading(): void {
    this.isLoading$.next(this.pending.length > 0);
  }
}
