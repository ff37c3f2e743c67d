/*
 * Runs the sheet on which the bank phones the customer about a token. The first call is requested
 * once the sheet has rendered; each answer goes through awaitCall, which counts it, shows the
 * number and starts a countdown. Signals hold that state, and the rows and the call button are
 * computed from them. Finishing reloads the tokens and either emits activated or shows a
 * notification, leaving the sheet open for another try.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  output,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { take, timer } from 'rxjs';

import { CommonsActivationCallbackRequest } from '#api/records/common/call-backs';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { calledNumber } from '#shared/second-factor/phone-number';
import { minutesAndSeconds } from '#shared/wording/minutes-and-seconds';

import { VeltraTokenFacade } from '../veltra-token.facade';

/** The call that is asked for when the sheet opens, and one more. */
const MOST_CALLS = 2;

/** Has the bank call the customer, and checks afterwards whether the token is active. */
@Component({
  selector: 'app-eservice-veltra-callback',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, QuiButtonModule, TranslatePipe],
  template: `
    <div class="column">
      <p class="note">{{ 'private.e_service_veltra.callback.description' | translate }}</p>
      <app-detail-rows plain [rows]="rows()" />
      <qui-button
        type="full"
        typeStyle="primary"
        data-test="token-finish"
        [text]="'private.e_service_veltra.callback.finish' | translate"
        (execute)="checkActivation.run()"
      />
      <qui-button
        type="full"
        typeStyle="secondary"
        data-test="token-call"
        [disabled]="!canMakeCallback()"
        [text]="'private.e_service_veltra.callback.call_me_now' | translate"
        (execute)="callMeNow.run()"
      />
    </div>
  `,
  styleUrl: '../../rows.scss',
})
export class EserviceVeltraCallbackComponent {
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(VeltraTokenFacade);
  private readonly notifications = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);

  readonly activated = output();

  /**
   * Read once, when the component is created, so the facade must have loaded the tokens before
   * this sheet is built. A later loadTokens doesn't change it.
   */
  private readonly serialNumber = this.facade.token?.serialNumber ?? '';
  /**
   * Goes up in awaitCall, when an answer arrives, and not when the button is pressed.
   */
  private readonly calls = signal(0);
  private readonly calledNumber = signal<string | undefined>(undefined);
  private readonly secondsLeft = signal(0);

  protected readonly callMeNow = pageAction(() => this.facade.doActivationCallback(this.serialNumber), {
    next: (answer) => this.awaitCall(answer),
  });
  protected readonly checkActivation = pageAction(() => this.facade.loadTokens(), {
    next: ({ hasActiveToken }) => (hasActiveToken ? this.activated.emit() : this.tellNotActive()),
  });

  /**
   * Three things block the button: a request under way, a countdown above zero, and two answered
   * calls. After the first answer calls is 1, so the button returns when the countdown reaches 0;
   * after the second it is 2 and the button stays disabled.
   */
  protected readonly canMakeCallback = computed(
    () => !this.callMeNow.isRunning() && !this.secondsLeft() && this.calls() < MOST_CALLS,
  );
  /**
   * The waiting time has a value only while another call is still possible. After the second
   * answer it is undefined, though the countdown itself goes on.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.e_service_veltra.callback.phoneNumber', value: this.calledNumber() },
    {
      label: 'private.e_service_veltra.callback.call_again',
      value: this.secondsLeft() && this.calls() < MOST_CALLS ? minutesAndSeconds(this.secondsLeft()) : undefined,
    },
  ]);

  constructor() {
    afterNextRender(() => this.callMeNow.run());
  }

  private awaitCall({ mobileNumber, reloadCallTime }: CommonsActivationCallbackRequest): void {
    // Without a waiting time this is 0: take(0) completes at once and the button isn't held back
    // by a countdown.
    const seconds = reloadCallTime ?? 0;
    this.calls.update((calls) => calls + 1);
    // The bare calledNumber is the imported function; the signal of the same name is reached
    // through this.
    this.calledNumber.set(calledNumber(mobileNumber));
    this.secondsLeft.set(seconds);
    // Ticks count from 0 and the first comes after a second, hence the extra minus 1. With 60
    // seconds, tick 0 sets 59 and tick 59 sets 0, after which take ends the timer. Closing the
    // sheet earlier ends it through destroyRef.
    timer(1000, 1000)
      .pipe(take(seconds), takeUntilDestroyed(this.destroyRef))
      .subscribe((tick) => this.secondsLeft.set(seconds - tick - 1));
  }

  private tellNotActive(): void {
    this.notifications.danger({
      title: this.translate.instant('private.e_service_veltra.callback.token_not_activated'),
    });
  }
}
