import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  output,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiOtpFieldComponent, QuiOtpFieldModule } from '#kit/forms/code-fields/otp-field.component';
import { QuiSkeletonModule } from '#kit/overlays/skeleton/skeleton-container.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { minutesAndSeconds } from '#shared/wording/minutes-and-seconds';

import { GenericHeaderWithTitleComponent } from '../containers/generic-header-with-title.component';
import { holdLinks } from '../links/link-pause';
import { GenericInfoModalComponent } from '../results/generic-info-modal.component';
import type { MfaFormModel } from './mfa-form.model';

/** What the code field shows of the last check, for a moment. */
export type CodeMark = 'right' | 'wrong' | undefined;

/**
 * The inside of a sheet that asks for a one-time code. It shows and reports; whoever places it talks to the bank:
 * the second-factor hub for transactions, the login for itself.
 */
@Component({
  selector: 'app-code-entry',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHeaderWithTitleComponent,
    GenericInfoModalComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiOtpFieldModule,
    QuiSkeletonModule,
    TranslatePipe,
  ],
  templateUrl: './code-entry.component.html',
  styleUrl: './code-entry.component.scss',
})
export class CodeEntryComponent {
  readonly form = input.required<MfaFormModel>();
  /** "TOKEN" asks for the six digits of the token app, anything else for the four of an SMS. */
  readonly method = input<string>();
  /** Whether there is something to enter a code for; until then only the way out shows. */
  readonly isReady = input(true);
  readonly busyIndicator = input<BusyIndicatorService>();
  readonly mark = input<CodeMark>();
  /** What the bank said about the last code. */
  readonly wrongMessage = input<string>();
  /** Why no code was sent, or why the last one was not checked. */
  readonly problem = input<string>();
  /** Whether the last SMS that was asked for is on its way. */
  readonly isSent = input(true);
  /** Where the SMS went, as it is shown. */
  readonly phoneNumber = input<string>();
  /** Until another SMS can be requested; unset before the first one. */
  readonly secondsLeft = input<number>();
  readonly canUseSms = input(true);
  readonly canUseToken = input(false);

  /** All digits are there. */
  readonly complete = output();
  readonly resend = output();
  readonly useSms = output();
  readonly useToken = output();
  /** The customer gave up, and meant it. */
  readonly giveUp = output();

  protected readonly isToken = computed(() => this.method() === 'TOKEN');
  protected readonly isBusy = computed(() => this.busyIndicator()?.isBusy() ?? false);
  protected readonly timeLeft = computed(() => minutesAndSeconds(this.secondsLeft() ?? 0));

  private readonly question = viewChild.required(GenericInfoModalComponent);
  private readonly field = viewChild(QuiOtpFieldComponent);

  constructor() {
    holdLinks();
    // Whoever has to enter a code can type at once. A code that stands in the field must not be touched.
    afterRenderEffect(() => {
      const field = this.field();
      if (field && !this.isBusy() && !this.mark() && !untracked(() => field.model().value)) field.focus();
    });
  }

  askToCancel(): void {
    this.question().open();
  }

  protected stay(): void {
    this.question().close();
  }
  protected cancel(): void {
    this.question().close();
    this.giveUp.emit();
  }
}
