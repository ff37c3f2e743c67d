import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';

import { FlowEvents } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { MfaService } from '#core/records/mfa.service';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { MfaAuthComponent } from './mfa-auth.component';
import { MfaAuthService } from './mfa-auth.service';

/**
 * The sheet that asks for the second factor of a transaction. One stands in the private area, and opens and closes as
 * `MfaService` says.
 */
@Component({
  selector: 'app-mfa',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, MfaAuthComponent],
  template: `
    <app-generic-hub-container [disableClose]="true" [top]="5">
      @for (transaction of pending(); track transaction) {
        <app-mfa-auth />
      }
    </app-generic-hub-container>
  `,
})
export class MfaComponent {
  private readonly flowManager = inject(FlowManager);
  private readonly mfaAuth = inject(MfaAuthService);
  private readonly mfaService = inject(MfaService);
  private readonly hub = viewChild.required(GenericHubContainerComponent);
  private readonly codeEntry = viewChild(MfaAuthComponent);

  /** At most one. Each gets an entry of its own, so that no code and no timer of one reaches the next. */
  protected readonly pending = signal<readonly object[]>([]);

  constructor() {
    const destroyRef = inject(DestroyRef);
    afterNextRender(() => {
      this.mfaService.isMfaHubShown$
        .pipe(takeUntilDestroyed(destroyRef))
        .subscribe((isShown) => (isShown ? this.open() : this.close()));
    });
    const hook = this.flowManager.addHook(FlowEvents.Back, 'pre', () => this.askInsteadOfGoingBack());
    destroyRef.onDestroy(() => {
      this.flowManager.removeHook(hook);
      // A check that began as the session ended must not wait for the next customer.
      this.mfaService.cancelMfa();
    });
  }

  private open(): void {
    this.pending.set([{}]);
    // The page below may change; the sheet stays until the customer enters a code or gives up.
    this.hub().openHub({ closeOnNavigation: false });
  }

  private close(): void {
    this.hub().closeHub();
    this.pending.set([]);
    this.mfaService.stopCountdown();
    this.mfaAuth.mfaResponse.clear();
  }

  /** A truthy result keeps the "back" event from reaching the flow. */
  private askInsteadOfGoingBack(): boolean {
    this.codeEntry()?.askToCancel();
    return this.hub().isOpen();
  }
}
