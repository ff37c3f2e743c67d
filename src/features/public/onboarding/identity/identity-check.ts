import { inject, Injectable } from '@angular/core';
import { concatMap, map, type Observable, take } from 'rxjs';

import type { OnlineAccountOpening } from '#api/records/public/account-opening';
import { InAppBrowserService, InAppBrowserTarget } from '#native/browsers/in-app-browser.service';
import { CommonFacade } from '#shared/reference/common.facade';

import { SamlSignRequestPublic } from '../api/saml-sign-request-public.api';
import { OnBoardingFacade } from '../onboarding.facade';

/** Sends people to Nafath, the national identity service, and asks the bank afterwards whom it has confirmed. */
@Injectable({ providedIn: 'root' })
export class IdentityCheck {
  private readonly browser = inject(InAppBrowserService);
  private readonly commonFacade = inject(CommonFacade);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly signRequestApi = inject(SamlSignRequestPublic);

  /** Fails when the person was not confirmed, whatever the reason. */
  run(): Observable<OnlineAccountOpening> {
    return this.commonFacade.getReference$().pipe(
      concatMap(({ enrollmentReference = '' }) =>
        this.signRequestApi.getSamlSignRequestV2PublicByEnrollmentReference({ params: { enrollmentReference } }).pipe(
          concatMap(({ url }) => this.visit(url)),
          concatMap(() => this.onboardingFacade.getOnlineAccountOpeningDetails(enrollmentReference)),
        ),
      ),
    );
  }

  /** Emits when the customer has closed the page. What happened there only the bank can tell. */
  private visit(address = ''): Observable<void> {
    if (!address) throw new Error('The bank has named no page of the identity service');
    return this.browser.open(address, InAppBrowserTarget.BLANK).pipe(
      concatMap(({ data: page }) => this.browser.addEventListener(page, 'exit')),
      take(1),
      map(() => undefined),
    );
  }
}
