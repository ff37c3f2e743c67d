/*
 * Opens a sheet for a national ID, checks the ID with the bank and passes a registered customer on
 * to the next step of the active flow. The sheet gets the check as an input, and its answer either
 * stores the ID and leaves or shows an error over the open sheet. A link in the text leaves for
 * the fast login instead, but only while the card login is on. Both ways out close the sheet
 * before they send their event.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { concatMap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { NotificationService } from '#core/ui/notification.service';
import { QuiTextModule } from '#kit/display/text/text.component';
import { ApplicationFacade } from '#shared/application/application.facade';
import { pageAction } from '#shared/page/page-action';
import { CommonFacade } from '#shared/reference/common.facade';

import { ForgotCredentialsFacade } from '../../../forgot-credentials/forgot-credentials.facade';
import { publicAuth } from '../../auth.flow-names';
import { isCardLoginOff } from '../../card-login';
import { NationalIdSheetComponent } from '../../national-id-sheet.component';

/** Asks whose password is to be replaced, and leads there. */
@Component({
  selector: 'app-forgot-password-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NationalIdSheetComponent, QuiTextModule, TranslatePipe],
  template: `
    <app-national-id-sheet heading="public.auth.forgot_hub.title" [check]="verifyCredentials">
      @if (!isCardLoginOff()) {
        {{ 'public.auth.forgot_hub.description.paragraph' | translate }}
        <qui-text type="link" (click)="leave(fastLogin)">
          {{ 'public.auth.forgot_hub.description.fast_login_link' | translate }}
        </qui-text>
      } @else {
        {{ 'public.auth.forgot_hub.description.paragraph_without_link' | translate }}
      }
    </app-national-id-sheet>
  `,
})
export class ForgotPasswordSheetComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly application = inject(ApplicationFacade);
  private readonly commonFacade = inject(CommonFacade);
  private readonly facade = inject(ForgotCredentialsFacade);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly sheet = viewChild.required(NationalIdSheetComponent);

  protected readonly fastLogin = publicAuth.steps.fastLogin;
  /**
   * Inside the arrow function the name means the imported function, not this field. As a computed
   * value it follows the signals that the function reads, and the template shows the text with or
   * without the link accordingly.
   */
  protected readonly isCardLoginOff = computed(() => isCardLoginOff(this.application));
  /**
   * Each check first fetches a new reference, because checkNationalId needs its
   * enrollmentReference beside the ID; concatMap keeps that order. An answer with
   * alreadyRegistered true goes on, and any other answer only notifies, so the customer can
   * correct the ID in the sheet.
   */
  protected readonly verifyCredentials = pageAction(
    (id: string) =>
      this.commonFacade
        .getNewReference$()
        .pipe(concatMap(({ enrollmentReference }) => this.facade.checkNationalId(id, enrollmentReference))),
    { next: ({ alreadyRegistered }) => (alreadyRegistered ? this.goOn() : this.tellUnknown()) },
  );

  open(): void {
    this.sheet().open();
  }

  protected leave(name: string): void {
    this.sheet().close();
    this.activeFlow.sendEvent({ name });
  }

  /**
   * The ID is read from the sheet and stored before leave closes the sheet and sends the event, so
   * the next step finds it in the facade.
   */
  private goOn(): void {
    this.facade.setNationalId(this.sheet().nationalId);
    this.leave(FlowEvents.Confirm);
  }

  private tellUnknown(): void {
    const description = this.translate.instant('public.auth.common.errors.alreadyNotRegistered');
    this.notifications.danger({ description });
  }
}
