/*
 * Asks for a national ID in a sheet, checks it with the bank and sends the customer to the
 * sign-up, to the flow for inactive accounts, or nowhere. The sheet receives the check as an
 * input; the answer goes through goOn, which either names the next flow or shows why there is
 * none. A failed request is left to the shared record of failed attempts. The onboarding facade
 * learns the ID and whether the customer is dormant, whichever way the answer goes.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { concatMap, type Observable } from 'rxjs';

import type { RegisterCheckIdResponse } from '#api/records/public/registration';
import { NotificationService } from '#core/ui/notification.service';
import { pageAction } from '#shared/page/page-action';
import { CommonFacade } from '#shared/reference/common.facade';
import { LoginFacade } from '#shared/session/login.facade';

import { publicInactiveAccount } from '../errors/errors.flow-names';
import { FailedAttempt } from '../errors/failed-attempt';
import { OnBoardingFacade } from '../onboarding/onboarding.facade';
import { publicSignup } from '../signup/signup.flow-names';
import { NationalIdSheetComponent } from './national-id-sheet.component';

/** Asks a customer without a user name for the ID, and leads to the sign-up or says why not. */
@Component({
  selector: 'app-sign-up-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NationalIdSheetComponent, TranslatePipe],
  template: `
    <app-national-id-sheet heading="public.signup.signUp.nationalId.title" [check]="verifyNationalId">
      {{ 'public.signup.signUp.nationalId.subtitle' | translate }}
    </app-national-id-sheet>
  `,
})
export class SignUpSheetComponent {
  private readonly commonFacade = inject(CommonFacade);
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly loginFacade = inject(LoginFacade);
  private readonly notifications = inject(NotificationService);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly translate = inject(TranslateService);
  private readonly sheet = viewChild.required(NationalIdSheetComponent);

  /**
   * The flow list holds the two flows whose names goOn can return, so a new destination there
   * belongs in this list too.
   */
  protected readonly verifyNationalId = pageAction((id: string) => this.check(id), {
    flow: [publicInactiveAccount, publicSignup],
    next: (answer) => this.goOn(answer),
    failed: (failure) => this.failedAttempt.tell(failure),
  });

  open(): void {
    this.sheet().open();
  }

  private check(id: string): Observable<RegisterCheckIdResponse> {
    // The reference itself is not used here, but the ID check starts only after it has arrived.
    // The loader covers both requests, since it wraps the combined stream.
    const check$ = this.commonFacade.getNewReference$().pipe(concatMap(() => this.commonFacade.checkNationalId(id)));
    return this.loginFacade.loaderDoesNationalIdHaveCif.during(check$);
  }

  private goOn({ alreadyRegistered, dormant, openCif }: RegisterCheckIdResponse) {
    // Done before any branch and while the sheet is still open, so the facade gets the ID of a
    // refused customer as well. A missing dormant flag is passed as false.
    this.onboardingFacade.setIsDormantUser(!!dormant, this.sheet().nationalId);
    // Dormant wins over the other flags: dormant with alreadyRegistered still leads to the
    // inactive account flow. Without it, alreadyRegistered or openCif stops the customer and the
    // sheet stays open. With neither, the sign-up follows.
    if (!dormant && (alreadyRegistered || openCif)) {
      const reason =
        alreadyRegistered === false
          ? 'public.auth.common.errors.youDoesNotHaveAccount'
          : 'public.auth.common.errors.alreadyRegistered';
      return this.notifications.danger({ description: this.translate.instant(reason) });
    }
    this.sheet().close();
    return { name: (dormant ? publicInactiveAccount : publicSignup).flowName };
  }
}
