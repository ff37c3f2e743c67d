/*
 * Sends a verification mail as soon as the address is loaded and allows another one when a
 * countdown has run out. The effect passes the loaded address to sendEmail, whose answer in
 * seconds goes into waits; the countdown started from it feeds timeLeft, which holds the button
 * back. Without an email address the customer is led to the page that changes it, and a failed
 * load leads to the error flow.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Subject, switchMap, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { countdown } from '#core/records/countdown';
import { somethingWentWrong } from '#features/public/errors/errors.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { CommonFacade } from '#shared/reference/common.facade';
import { emailAddress } from '#shared/wording/email-address';
import { minutesAndSeconds } from '#shared/wording/minutes-and-seconds';

import { type EmailInfo, PersonalInfoFacade } from '../personal-info.facade';
import { privatePersonalInfoManage } from '../personal-info.flow-names';

/** Sends the verification mail, and another one when the wait is over. */
@Component({
  selector: 'app-personal-info-manage-email-verify',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-page heading="private.personalInfoManage.email_verify.title" [load]="address">
      @if (address.value(); as address) {
        <p lead>
          {{
            (sendEmail.failure()
              ? 'private.personalInfoManage.email_verify.not_sent'
              : 'private.personalInfoManage.email_verify.description'
            ) | translate: { email: emailAddress(address.email) }
          }}
        </p>
      }
      <qui-button
        action
        type="full"
        typeStyle="primary"
        data-test="resend"
        [disabled]="!!timeLeft() || sendEmail.isRunning()"
        [text]="
          (timeLeft()
            ? 'private.personalInfoManage.email_verify.timeLeft'
            : 'private.personalInfoManage.email_verify.resend_mail'
          ) | translate: { countdownTime: timeLeft() }
        "
        (execute)="sendEmail.run(address.value()!)"
      />
      <qui-button
        action
        type="full"
        typeStyle="secondary"
        [text]="'private.personalInfoManage.email_verify.change_email' | translate"
        (execute)="changeEmail()"
      />
    </app-page>
  `,
  styles: 'p { overflow-wrap: anywhere; }',
})
export class PersonalInfoManageEmailVerifyComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly facade = inject(PersonalInfoFacade);
  /**
   * Each value is the length of a new wait in seconds.
   */
  private readonly waits = new Subject<number>();
  /**
   * switchMap drops a countdown still running when a new wait arrives, so two of them never write
   * in turn. toSignal subscribes at once, which is needed because a Subject does not keep values
   * for late subscribers.
   */
  private readonly secondsLeft = toSignal(this.waits.pipe(switchMap(countdown)), { initialValue: 0 });

  protected readonly emailAddress = emailAddress;
  /**
   * At the end this is the number 0 and not a text, so the template's tests of timeLeft fail and
   * the button offers to resend.
   */
  protected readonly timeLeft = computed(() => this.secondsLeft() && minutesAndSeconds(this.secondsLeft()));
  /**
   * tap only looks on: the failure still reaches pageLoad after showError has sent its event.
   */
  protected readonly address = pageLoad(() =>
    this.facade.getEmail().pipe(tap({ error: (failure) => this.showError(failure) })),
  );
  protected readonly sendEmail = pageAction((address: EmailInfo) => this.facade.sendVerificationMail(address), {
    next: (seconds) => this.waits.next(seconds),
  });

  constructor() {
    effect(() => {
      const address = this.address.value();
      // untracked keeps signals read while sending from becoming dependencies of the effect.
      // Otherwise a change in the state of the sending could run it again and send a further mail.
      if (address) untracked(() => (address.email ? this.sendEmail.run(address) : this.changeEmail()));
    });
  }

  protected changeEmail(): void {
    this.activeFlow.sendEvent({ name: privatePersonalInfoManage.steps.email });
  }

  private showError(failure: unknown): void {
    // Stored before the event is sent, so the failure is in place when the error flow starts.
    this.commonFacade.setEnrollmentReferenceError(failure);
    this.activeFlow.sendEvent({ name: somethingWentWrong.flowName });
  }
}
