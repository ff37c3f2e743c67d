import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { OtpComponent } from './otp.component';
import type { OtpJourney, OtpMode } from './otp-journey';

/**
 * The sheet that asks for a one-time code before the login and during it:
 *
 *     <app-otp-sheet mode="signUp" [journey]="signUpFacade" (doMfa)="commit()" />
 *
 * `openOtp()` opens it; it closes by itself before it reports. Only the customer's answer closes it.
 */
@Component({
  selector: 'app-otp-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, OtpComponent],
  template: `
    <app-generic-hub-container [disableClose]="true" [top]="5" (close)="openings.set([])">
      @for (opening of openings(); track opening) {
        <app-otp-component
          [mode]="mode()"
          [journey]="journey()"
          [phoneNumber]="phoneNumber()"
          (doMfa)="close(); doMfa.emit()"
          (cancelOTP)="close(); cancelOTP.emit()"
        />
      }
    </app-generic-hub-container>
  `,
})
export class OtpSheetComponent {
  readonly mode = input.required<OtpMode>();
  /** The facade of the journey that needs the code; the login itself needs none. */
  readonly journey = input<OtpJourney>();
  /** Where the code goes in onboarding: country code and number, without a plus. */
  readonly phoneNumber = input('');

  /** The code was right. */
  readonly doMfa = output();
  /** The customer gave up, or the bank takes no more codes. */
  readonly cancelOTP = output();

  /** At most one. Each gets an entry of its own, so that no code of one reaches the next. */
  protected readonly openings = signal<readonly object[]>([]);
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  private readonly entry = viewChild(OtpComponent);

  constructor() {
    const flowManager = inject(FlowManager);
    const hook = flowManager.addHook(FlowEvents.Back, 'pre', () => this.askInsteadOfGoingBack());
    inject(DestroyRef).onDestroy(() => flowManager.removeHook(hook));
  }

  openOtp(): void {
    if (this.hub().isOpen()) return;
    this.openings.set([{}]);
    // The browser's back button is a navigation, too; a page that really goes takes its sheet along.
    this.hub().openHub({ closeOnNavigation: false });
  }

  protected close(): void {
    this.hub().closeHub();
  }

  /** A truthy result keeps the "back" event from reaching the flow. */
  private askInsteadOfGoingBack(): boolean {
    this.entry()?.askToCancel();
    return this.hub().isOpen();
  }
}
