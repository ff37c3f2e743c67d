import { OverlayRef } from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { inject, Injectable, Injector } from '@angular/core';
import { BehaviorSubject, Observable, Subscription, takeWhile } from 'rxjs';

import { QuiBackPressService } from '../../services/back-press.service';
import { createLayer, isNewestLayer } from '../overlay-layer';
import { QuiLoaderBackdropComponent } from './loader.components';

/** Counts running work, and keeps the whole app from being touched while there is any. */
@Injectable({ providedIn: 'root' })
export class QuiLoaderService {
  private readonly injector = inject(Injector);
  private readonly loading = new BehaviorSubject(false);
  private running: readonly Subscription[] = [];
  private backdrop?: OverlayRef;

  readonly isLoading$ = this.loading.asObservable();

  constructor() {
    // A sheet that the work has opened, such as the one for a code, takes the press itself.
    inject(QuiBackPressService).addHandler(() => !!this.backdrop && isNewestLayer(this.backdrop));
  }

  /** Loading until the subscription ends, however it ends. */
  waitFor(subscription: Subscription): void {
    if (!(subscription instanceof Subscription)) {
      throw new Error(`${Object(subscription).constructor.name} isn't subscription type`);
    }
    this.setRunning([...this.running, subscription]);
    subscription.add(() => {
      const index = this.running.indexOf(subscription);
      this.setRunning(this.running.filter((_work, place) => place !== index));
    });
  }

  /** Loading until the stream first says false. */
  waitForIsLoading(isLoading$: Observable<boolean>): void {
    this.waitFor(isLoading$.pipe(takeWhile((isLoading) => isLoading)).subscribe());
  }

  private setRunning(running: readonly Subscription[]): void {
    this.running = running;
    if (running.length) {
      this.backdrop ??= this.openBackdrop();
    } else {
      this.backdrop?.dispose();
      this.backdrop = undefined;
    }
    this.loading.next(running.length > 0);
  }

  private openBackdrop(): OverlayRef {
    const overlay = createLayer(this.injector, { hasBackdrop: true, backdropClass: 'qui-loader__backDrop' });
    overlay.attach(new ComponentPortal(QuiLoaderBackdropComponent, null, this.injector));
    return overlay;
  }
}
