/*
 * Requests the confirming call, shows how long to wait and checks whether the activation has gone
 * through. When a request for a call ends, `calls` emits, which makes `secondsLeft` follow the
 * facade's countdown afresh, and `rows` shows the time. The check yields a boolean, and a negative
 * answer brings up a notice. A failed request for a call opens the error question instead.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize, startWith, Subject, switchMap } from 'rxjs';

import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { QuestionComponent } from '#shared/results/question.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { calledNumber } from '#shared/second-factor/phone-number';
import { LoginFacade } from '#shared/session/login.facade';
import { minutesAndSeconds } from '#shared/wording/minutes-and-seconds';

import { TundraActivateBeneficiariesFacade } from '../../tundra-activate-beneficiaries.facade';

/** Asks for the bank's call, in which the customer confirms the chosen beneficiaries. */
@Component({
  selector: 'app-tundra-activate-beneficiaries-call-me-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericResultPageComponent,
    PageComponent,
    QuestionComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  templateUrl: './call-me.component.html',
})
export class TundraActivateBeneficiariesCallMeViewComponent {
  private readonly notifications = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  /**
   * Read once when the page is created; without login data it stays undefined, and `calledNumber`
   * is given that.
   */
  private readonly phone = inject(LoginFacade).loginData?.smsOtpPhoneMasked;
  protected readonly send = eventSender(privateSettingsDashboard);
  private readonly errorHub = viewChild.required(QuestionComponent);
  private readonly calls = new Subject<void>();
  protected readonly facade = inject(TundraActivateBeneficiariesFacade);

  /**
   * `startWith` subscribes as soon as the page opens, so a countdown already running in the facade
   * is shown without a new call. Later emissions make `switchMap` drop the old countdown and read
   * `countdown$` again. Until a number arrives, the signal holds 0.
   */
  protected readonly secondsLeft = toSignal(
    this.calls.pipe(
      startWith(null),
      switchMap(() => this.facade.countdown$),
    ),
    { initialValue: 0 },
  );
  /**
   * Rebuilt whenever `secondsLeft` changes. At 0 the value is null and the formatter is not
   * called; at 75 it is given 75 to put into words.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.tundraActivateBeneficiaries.call_me.recieve_call_on', value: calledNumber(this.phone) },
    {
      label: this.facade.isCallComing
        ? 'private.tundraActivateBeneficiaries.call_me.we_will_be_calling_you_in'
        : 'private.tundraActivateBeneficiaries.call_me.try_again_in',
      value: this.secondsLeft() ? minutesAndSeconds(this.secondsLeft()) : null,
    },
  ]);
  /**
   * `finalize` runs after success and after failure alike, so the countdown is also picked up when
   * the request fails and the customer has to wait before trying again.
   */
  protected readonly call = pageAction(
    () => this.facade.bulkActivationCallback().pipe(finalize(() => this.calls.next())),
    { failed: () => this.errorHub().open() },
  );
  /**
   * A check that completes is not yet an activation: the request can succeed and still answer
   * false, which is why the notice hangs on the value and not on an error.
   */
  protected readonly finish = pageAction(() => this.facade.checkActivation(), {
    next: (areActive) => (areActive ? undefined : this.askForPatience()),
  });

  protected toCustomerCare(): void {
    this.send('settingsDashboard');
  }

  private askForPatience(): void {
    this.notifications.info({
      description: this.translate.instant('private.tundraActivateBeneficiaries.call_me.not_yet'),
      level: QuiNotificationLevel.Long,
    });
  }
}
