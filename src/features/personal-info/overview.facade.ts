/*
 * Collects the values of the main page from several independent requests. load waits for the
 * user's details first, then starts the requests side by side, each wrapped by forEntries, which
 * skips what the menu does not offer and turns a failure into undefined. A reader of the result
 * therefore can't tell a failed value from one that was never requested.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { catchError, concatMap, forkJoin, Observable, of, take } from 'rxjs';

import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { endsSession } from '#shared/page/failures';

import { EKYCInfoDataFacade } from './kyc/ekyc-info-data.facade';
import { type Overview } from './overview';
import { PersonalInfoFacade } from './personal-info.facade';
import { privatePersonalInfoEkyc, privatePersonalInfoManage } from './personal-info.flow-names';
import { personalInfoMenuOptions } from './personal-info.options';
import { PersonalInfoTaxResidencyFacade } from './tax-residency.facade';

const { steps, events } = privatePersonalInfoManage;

/** Gathers today's values for the entries that the customer's roles allow. */
@Injectable({ providedIn: 'root' })
export class PersonalOverviewFacade {
  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(PersonalInfoFacade);
  private readonly kycFacade = inject(EKYCInfoDataFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly taxFacade = inject(PersonalInfoTaxResidencyFacade);

  /**
   * Both load and the main page ask this, so that what is requested and what is listed follow one
   * rule.
   */
  offers(id: string): boolean {
    return this.menuOptions.getEnabledFeatures(personalInfoMenuOptions, id);
  }

  /** One failure leaves the other entries usable. The roles come with the user, whom a link may outrun. */
  load(): Observable<Overview & { userName?: string }> {
    const kyc = privatePersonalInfoEkyc.flowName;
    // take(1) limits the load to one round: a later change of the user's details would otherwise
    // queue all the requests again.
    return this.facade.getUserDetails$.pipe(
      take(1),
      concatMap(({ userName }) =>
        forkJoin({
          userName: of(userName),
          record: this.forEntries(
            [steps.email, events.mobile, kyc],
            () => this.kycFacade.loadKycidDataInformation(),
            true,
          ),
          mail: this.forEntries([steps.emailVerify], () => this.facade.mailVerificationInfo(), true),
          isUpdatable: this.forEntries([kyc], () => this.kycFacade.loadIsUpdatable(), true),
          isHighRisk: this.forEntries([kyc], () => this.kycFacade.loadIsPEPAndHighRiskCustomer()),
          id: this.forEntries([steps.nationalId, kyc], () => this.facade.getKycidInformation$()),
          nationalAddress: this.forEntries([steps.nationalAddress], () => this.facade.loadNationalAddress()),
          tax: this.forEntries([steps.taxResidency], () => this.taxFacade.loadTaxResidency()),
          deliveryAddress: this.forEntries([deliveryAddressEdit.steps.deliveryAddress], () =>
            this.deliveryAddressFacade.findDeliveryAddress(),
          ),
        }),
      ),
    );
  }

  /**
   * A request may serve several entries and is sent if at least one of them is offered: with
   * mobile alone allowed, the record is still loaded.
   */
  private forEntries<T>(ids: string[], request: () => Observable<T>, tellsFailure = false): Observable<T | undefined> {
    // The request comes as a function, so it is not even created when skipped. A value has to be
    // emitted all the same, since forkJoin gives no result if one source completes empty.
    if (!ids.some((id) => this.offers(id))) return of(undefined);
    return request().pipe(
      catchError((failure: unknown) => {
        // A failure that ends the session is reported for every request, any other only where the
        // caller asked for it.
        if (tellsFailure || endsSession(failure)) this.errorHandler.handleError(failure);
        return of(undefined);
      }),
    );
  }
}
