import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { defer, map, type Observable, of, switchMap, tap } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { ToldFailure } from '#core/http/response';
import { loaded } from '#core/records/load-into';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { MergedBankProgressFacade } from '#features/merged-bank/merged-bank-progress.facade';
import { PushNotificationUtil } from '#features/settings/push/push-notification.facade';
import { LoginFacade } from '#shared/session/login.facade';
import { AppStoreService } from '#shared/storage/app-store.service';

import { publicInactiveAccount } from '../errors/errors.flow-names';
import { OnBoardingFacade } from '../onboarding/onboarding.facade';
import { publicAuth } from './auth.flow-names';

/** How the customer logs in: with a user name, as one whom this phone remembers, or with a card. */
export type LoginKind = 'full' | 'return' | 'fast';

/** What every login does between the second factor and the next page. Each road ends with the event for the flow. */
@Injectable({ providedIn: 'root' })
export class AfterLogin {
  private readonly progressFacade = inject(MergedBankProgressFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly pushNotifications = inject(PushNotificationUtil);
  private readonly store = inject(AppStoreService);
  private readonly translate = inject(TranslateService);

  /** Ends without an event when something failed. */
  findWay(kind: LoginKind): Observable<string> {
    return defer(() => {
      this.store.setItem('onboarding-complete-true', null);
      this.loginFacade.getUsersData();
      if (kind === 'fast') return this.enterAtOnce(FlowEvents.Confirm);
      return this.onboardingFacade.getIsUserDormant().pipe(
        switchMap((isDormant) => {
          if (isDormant) return this.wakeAccount();
          return kind === 'full' ? this.checkMergedBank() : this.enterAtOnce(publicAuth.steps.terms);
        }),
      );
    });
  }

  /** The accounts sleep: the login ends, and the journey that wakes them knows whose they are. */
  private wakeAccount(): Observable<string> {
    return loaded(this.loginFacade.userDataResponse).pipe(
      tap(({ nationalIdNumber, userName }) => {
        this.loginFacade.breakOffLogin();
        this.onboardingFacade.setIsDormantUser(true, nationalIdNumber);
        this.onboardingFacade.dormantUsername = userName;
      }),
      map(() => publicInactiveAccount.flowName),
    );
  }

  private checkMergedBank(): Observable<string> {
    this.progressFacade.getCheckTundraStep();
    return loaded(this.progressFacade.oaoTundraStepRestResponse).pipe(
      switchMap(({ tundraCustomer, tundraOrlaCustomer }) => {
        if (tundraCustomer || tundraOrlaCustomer) return this.enter(privateDashboard.flowName);
        this.loginFacade.breakOffLogin();
        return of(publicAuth.steps.downloadVeltraMobile);
      }),
    );
  }

  /** The dashboard waits itself for what the bank says about merged customers. */
  private enterAtOnce(event: string): Observable<string> {
    this.progressFacade.getCheckTundraStep();
    return this.enter(event);
  }

  /** Nobody gets in without their data: the roles say what the private area offers, and whether new terms wait. */
  private enter(event: string): Observable<string> {
    return loaded(this.loginFacade.userDataResponse).pipe(
      map(() => {
        if (!this.loginFacade.hasSufficientPermissionsNative) {
          throw new ToldFailure(this.translate.instant('public.auth.pages.login.errors.insuficient_permissions'));
        }
        this.pushNotifications.serverRegisterPushNotifications();
        return event;
      }),
    );
  }
}
