import { signal, untracked, WritableSignal } from '@angular/core';
import { isObservable, Observable, Subject, takeUntil } from 'rxjs';

/** A value, or a stream that is followed until the model is disposed. */
export type Followed<V> = V | Observable<V>;

/** Names what changed; most changes carry nothing. */
export type QuiModelChange = Record<string, unknown>;

/** Tells views and listeners what changes in it. */
export abstract class AnnouncingModel {
  private readonly disposed = new Subject<void>();
  private readonly modelChanges = new Subject<QuiModelChange | undefined>();
  /** Counts the changes of what is kept outside signals. */
  private readonly revision = signal(0);

  readonly dispose$ = this.disposed.asObservable();
  readonly modelChange$ = this.modelChanges.asObservable();

  modelIsChanged(change?: QuiModelChange): void {
    this.refreshViews();
    this.modelChanges.next(change);
  }

  /** Ends every stream that was given as a parameter. */
  dispose(): void {
    this.disposed.next();
    this.disposed.complete();
  }

  protected change<V>(state: WritableSignal<V>, value: V, change?: QuiModelChange): void {
    state.set(value);
    this.modelIsChanged(change);
  }

  /** Takes a parameter over: a value once, a stream with everything that it emits. */
  protected follow<V>(param: Followed<V> | undefined, state: WritableSignal<V>): void {
    if (isObservable(param)) {
      param.pipe(takeUntil(this.disposed)).subscribe((value) => this.change(state, value));
    } else if (param !== undefined) {
      state.set(param);
    }
  }

  /** Makes the view that reads here follow `refreshViews`. */
  protected trackViews(): void {
    this.revision();
  }

  protected refreshViews(): void {
    untracked(() => this.revision.update((count) => count + 1));
  }
}
