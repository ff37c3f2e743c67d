import { OverlayRef } from '@angular/cdk/overlay';
import { signal } from '@angular/core';
import { Subject } from 'rxjs';

/** The handle of an open picker. The picker finds in it for whom it picks. */
export class QuiPickerRef<T = unknown> {
  private readonly closes = new Subject<void>();
  private readonly shown = signal(true);
  /** Tells once that the picker closes. */
  readonly closed$ = this.closes.asObservable();
  /** False from the moment when the picker begins to leave. */
  readonly isShown = this.shown.asReadonly();

  constructor(
    readonly owner: T,
    readonly overlayRef: OverlayRef,
    private readonly leavingTime: number,
  ) {}

  /** Lets the picker leave, then removes it. The page can be used at once. */
  close(): void {
    if (!this.shown()) return;
    this.shown.set(false);
    this.closes.next();
    this.closes.complete();
    this.overlayRef.detachBackdrop();
    setTimeout(() => this.overlayRef.dispose(), this.leavingTime);
  }

  isVisible(): boolean {
    return this.shown() && !!this.overlayRef.overlayElement;
  }
}
