import { inject, Injectable } from '@angular/core';
import { defer, map, type Observable, of, switchMap, tap } from 'rxjs';

import { AppStoreService } from '#app/labels/app-store.service';
import { FlowEvents } from '#core/flows/flow-events';
import { loaded } from '#core/records/load-into';
import { DashboardFacade } from '#features/accounts/dashboard.facade';
import { privateDashboard } from '#features/accounts/dashboard.flow-names';
import { PushNotificationUtil } from '#features/settings/push/push-notification.facade';

import { publicInactiveAccount } from '../errors/errors.flow-names';
import { OnBoardingFacade } from '../onboarding/onboarding.facade';
import { publicAuth } from './auth.flow-names';
import { LoginFacade } from './login.facade';

/** How the customer logs in: with a user name, as one whom this phone remembers, or with a card. */
export type LoginKind = 'full' | 'return' | 'fast';

/** What every login does between the second factor and the next page. Each road ends with the event for the flow. */
@Injectable({ providedIn: 'root' })
export class AfterLogin {
  private readonly dashboardFacade = inject(DashboardFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly pushNotifications = inject(PushNotificationUtil);
  private readonly store = inject(AppStoreService);

  /** Ends without an event when something failed. */
  findWay(kind: LoginKind): Observable<string> {
    return defer(() => {
      this.loginFacade.getUsersData(); // the menus of the private area follow from the customer's roles
      if (kind === 'full') return this.afterFullLogin();
      this.dashboardFacade.getCheckTundraStep();
      this.pushNotifications.serverRegisterPushNotifications();
      if (kind === 'fast') return of(FlowEvents.Confirm);
      // Whether new terms wait stands in the customer's data.
      return loaded(this.loginFacade.userDataResponse).pipe(map(() => publicAuth.steps.terms));
    });
  }

  private afterFullLogin(): Observable<string> {
    this.store.setItem('onboarding-complete-true', null);
    return this.onboardingFacade
      .getIsUserDormant()
      .pipe(switchMap((isDormant) => (isDormant ? this.wakeAccount() : this.checkMergedBank())));
  }

  /** The accounts sleep: the login ends, and the journey that wakes them knows whose they are. */
  private wakeAccount(): Observable<string> {
    return loaded(this.loginFacade.userDataResponse).pipe(
      tap(({ userName }) => {
        this.loginFacade.clearLoginData();
        this.onboardingFacade.setIsDormantUser(true);
        this.onboardingFacade.dormantUsername = userName;
      }),
      map(() => publicInactiveAccount.flowName),
    );
  }

  private checkMergedBank(): Observable<string> {
    this.dashboardFacade.getCheckTundraStep();
    return loaded(this.dashboardFacade.oaoTundraStepRestResponse).pipe(
      map(({ tundraCustomer, tundraOrlaCustomer }) => {
        if (tundraCustomer || tundraOrlaCustomer) {
          this.pushNotifications.serverRegisterPushNotifications();
          return privateDashboard.flowName;
        }
        this.loginFacade.clearLoginData();
        return publicAuth.steps.downloadVeltraMobile;
      }),
    );
  }
}
