/*
 * Keeps the draft of one registration request and turns it into bank calls for fees, address,
 * order data and payment. Pages fill the draft, prepareOrder and getFees supply the rest, and
 * patchIstemaraV2PrivateById joins them in one request body. The outcome goes back into the draft,
 * where the information page reads it. The service is provided in root and outlives a flow, so
 * reset has to run before another request begins; the flow's start does that.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of, tap } from 'rxjs';

import { ComplaintsRequestTransaction } from '#api/records/incidents/registration';
import { NationalAddressODS } from '#api/records/personal-info/addresses';
import { IstemaraRest } from '#api/records/vehicles/registration';
import { VehicleDetails } from '#api/records/vehicles/vehicle';
import { answered } from '#core/records/load-into';
import { type MfaCheckResult } from '#core/records/mfa.service';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AutoLeasingsPrivateApi } from '#features/leases/api/auto-leasings-private.api';
import { AutoLeaseManagementFacade } from '#features/leases/lease-management.facade';
import { AutoLeaseFacade } from '#features/leases/leases.facade';
import { PersonalInfoFacade } from '#features/personal-info/personal-info.facade';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { CustomerFacade } from '#shared/session/customer-facade';

import { IstemaraV2PrivateApi } from '../api/istemara-v2-private.api';
import { RegistrationDraft } from './registration-draft';
import { type RegistrationFees, registrationFees } from './registration-fees';

/** What a request needs from the bank beside the fees. */
export interface RegistrationOrder {
  /**
   * The first vehicle of the lease. Without one, canPay in the checkout stays false.
   */
  readonly vehicle?: VehicleDetails;
  readonly complaint?: ComplaintsRequestTransaction;
  readonly deliveryMethod?: string;
}

/** Renews the registration of the selected lease's car, or replaces its lost card. */
@Injectable({ providedIn: 'root' })
export class CarRegistrationFacade extends CustomerFacade<RegistrationDraft> {
  private readonly addresses = inject(DeliveryAddressFacade);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly istemaraApi = inject(IstemaraV2PrivateApi);
  private readonly leases = inject(AutoLeaseFacade);
  private readonly leasingsApi = inject(AutoLeasingsPrivateApi);
  private readonly management = inject(AutoLeaseManagementFacade);
  /**
   * Holds the address as the customer edited it, shared with the address flow; findAddress prefers
   * it to a new request.
   */
  private readonly personalInfo = inject(PersonalInfoFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new RegistrationDraft());
  }

  /**
   * Reads the current state on each access, whereas a page that stores the result in a field keeps
   * that one draft.
   */
  get draft(): RegistrationDraft {
    return this.state;
  }

  /** An address that was changed for this card must not get the next one. */
  override reset(): void {
    super.reset();
    this.personalInfo.nationalAddressODS = undefined;
  }

  /**
   * Delivery is read when the method is called, not when the fees arrive, so a later change of the
   * draft needs a new call.
   */
  getFees({ isOrder = false } = {}): Observable<RegistrationFees> {
    const { isDelivered } = this.state;
    return this.leasingsApi
      .getFeesByAccountIndex({ params: { accountIndex: this.leases.accountIndex } })
      .pipe(map((fees) => registrationFees(fees, isDelivered, isOrder)));
  }

  /** The national address, with what the customer has changed for this delivery. */
  findAddress(): Observable<NationalAddressODS> {
    // An address already held is returned without a request, and addressOnFile is then left as it
    // is.
    if (this.personalInfo.nationalAddressODS) return of(this.personalInfo.nationalAddressODS);
    // Captured now, so that a late answer is written to the draft that asked for it.
    const { state } = this;
    this.addresses.getNationalAddressOds();
    return answered(this.addresses.nationalAddressOdsReponse).pipe(
      tap((address) => (this.personalInfo.nationalAddressODS = state.addressOnFile = address)),
    );
  }

  /** The bank takes a request without its preload or a delivery method, so their failures are only reported. */
  prepareOrder(): Observable<RegistrationOrder> {
    // Turns a failure into a reported error and one undefined value. That value matters: forkJoin
    // gives no result if one of its sources ends without emitting.
    const optional = <T>(response$: Observable<T>) =>
      response$.pipe(catchError((failure: unknown) => of(void this.errorHandler.handleError(failure))));
    // All three run side by side. The lease details are not wrapped in optional, so their failure
    // fails the whole order. The delivery method is matched regardless of case but passed on as
    // the bank wrote it: a key 'Wassel' matches and stays 'Wassel', while a list without it gives
    // undefined.
    return forkJoin([
      this.management.findLeaseAccountDetails(),
      optional(this.istemaraApi.getPreloadByAccountIndex({ params: { accountIndex: this.leases.accountIndex } })),
      optional(this.istemaraApi.getPreloadRetrieveDeliveryMethods()),
    ]).pipe(
      map(([details, preload, methods]) => ({
        vehicle: details?.vehicles?.[0],
        complaint: preload?.complaint,
        deliveryMethod: methods?.find(({ key }) => key?.toLowerCase() === 'wassel')?.key,
      })),
    );
  }

  /** The whole transaction: it creates the request, too. */
  patchIstemaraV2PrivateById(
    fees: RegistrationFees,
    { complaint, deliveryMethod, vehicle }: RegistrationOrder,
  ): Observable<MfaCheckResult> {
    const { state } = this;
    // The amount is the total of the fees handed in, so the caller has to pass the ones the
    // customer was shown. The address goes along for a delivery and is left undefined otherwise.
    const body = new IstemaraRest({
      accountIndex: state.payer.account()?.id,
      accountNumber: state.payer.account()?.number,
      alreadyExecuted: false,
      amount: fees.total,
      complaint,
      complaintUpdateRequest: state.statusReport,
      deliveryAddress: state.isDelivered ? state.deliveryAddress : undefined,
      deliveryMethod,
      plateNumber: vehicle?.plateNumber,
    });
    // The registrations endpoint is copied and given this body, then run as a transaction.
    return this.transactions.run({ ...this.istemaraApi.registrations, body }).pipe(
      tap(({ isSuccessMfa, record }) => {
        // Both results are set as soon as the answer arrives, for the information page to read. An
        // error skips this step and leaves them as they were.
        state.isSuccessProcess = isSuccessMfa;
        state.paid = { amount: fees.total, reference: record?.siebelReference };
      }),
    );
  }

  getCarRegistrationForm(): Observable<Blob> {
    // Needs a selected lease: the cast satisfies the compiler but does not supply a missing
    // number.
    const loanAccountNumber = this.leases.selectedLeaseAccount?.number as string;
    return this.istemaraApi.getLostSelfServicePdfByLoanAccountNumber({ params: { loanAccountNumber } });
  }
}
