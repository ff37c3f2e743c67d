/*
 * Gathers what an ownership transfer needs and submits it. The draft holds the needed documents,
 * the chosen files and, after a successful transfer, the confirmed record. First
 * loadNeededDocuments settles which documents to ask for; loadOwnershipPreload fetches the bank's
 * request with its fees; doOwnershipTransfer completes that request with files and address and
 * runs it as a transaction. The receipt comes last, as it takes its id from the confirmed record.
 */
import { inject, Injectable, signal } from '@angular/core';
import { concatMap, map, type Observable, of, tap } from 'rxjs';

import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { ComplaintUpdate } from '#api/records/incidents/registration';
import { FeesResponse } from '#api/records/leases/settlement';
import { FeesDto, OwnTransRest } from '#api/records/vehicles/ownership-transfer';
import { type MfaCheckResult } from '#core/records/mfa.service';
import { TransactionalUtil } from '#core/records/transactional-util';
import { FileModel } from '#core/ui/file-model';
import { AutoLeasingsPrivateApi } from '#features/leases/api/auto-leasings-private.api';
import { OwnershipTransferPrivateApi } from '#features/leases/api/ownership-transfer-private.api';
import { AutoLeaseFacade } from '#features/leases/leases.facade';
import { OwnershipTransferFacade } from '#features/leases/ownership-transfer.facade';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { knownPrice } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { attachmentsOf } from '../parts/attachments';

export type OwnershipDocument = 'frontsideLabel' | 'insuranceCertificate' | 'periodicCheck' | 'paymentReceipt';

class OwnershipDraft {
  /** In the order in which the bank expects them. */
  readonly neededDocuments = signal<readonly OwnershipDocument[]>([]);
  /**
   * Replace the whole object when a file is added or removed: a signal compares by reference, so
   * changing it in place would notify nobody.
   */
  readonly files = signal<Partial<Record<OwnershipDocument, FileModel>>>({});
  readonly isDeliveryChosen = signal(false);
  /**
   * Set only by a transfer that passed the MFA check.
   */
  confirmed?: OwnTransRest;
}

/** One application for the selected lease's car. `OwnershipTransferFacade` tells whether there may be one. */
@Injectable({ providedIn: 'root' })
export class OwnershipRequestFacade extends CustomerFacade<OwnershipDraft> {
  private readonly accounts = inject(AccountsFacade);
  private readonly leases = inject(AutoLeaseFacade);
  private readonly leasingsApi = inject(AutoLeasingsPrivateApi);
  private readonly ownershipTransfer = inject(OwnershipTransferFacade);
  private readonly ownershipTransferApi = inject(OwnershipTransferPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new OwnershipDraft());
  }

  get draft(): OwnershipDraft {
    return this.state;
  }

  /** Customers without an account pay elsewhere, and prove it: only they have to know the fee. */
  loadNeededDocuments(): Observable<FeesResponse | undefined> {
    // Taken before the request, so a late answer fills the draft that asked for it, even if the
    // state has been replaced meanwhile.
    const { neededDocuments } = this.state;
    // Without a check response this is undefined, and no inspection document is asked for.
    const needsInspection = this.ownershipTransfer.checkResponse?.hasPeriodicCheckValidation;
    return this.accounts.getAccounts(false).pipe(
      tap((accounts) => {
        // Two documents are needed in every case. A customer whose car needs an inspection and who
        // has no account gets four, ending with the payment receipt; with an account and no
        // inspection it stays at two.
        const documents: OwnershipDocument[] = ['frontsideLabel', 'insuranceCertificate'];
        if (needsInspection) documents.push('periodicCheck');
        if (!accounts.length) documents.push('paymentReceipt');
        neededDocuments.set(documents);
      }),
      concatMap((accounts) =>
        accounts.length
          ? of(undefined)
          : this.loadOwnershipFees().pipe(tap(({ ownerShipTransferFees }) => knownPrice(ownerShipTransferFees))),
      ),
    );
  }

  loadOwnershipFees(): Observable<FeesResponse> {
    return this.leasingsApi.getFeesByAccountIndex({ params: { accountIndex: this.leases.accountIndex } });
  }

  /** The bank's own draft of the request, with the fees. */
  loadOwnershipPreload(): Observable<OwnTransRest> {
    // The preload is requested only after the fees have arrived. In the merged record feesDto
    // comes after the spread, so the loaded fees replace any that the preload carries.
    const params = { accountIndex: this.leases.accountIndex };
    return this.loadOwnershipFees().pipe(
      concatMap((fees) =>
        this.ownershipTransferApi
          .getPreloadByAccountIndex({ params })
          .pipe(map((preload) => new OwnTransRest({ ...preload.json(), feesDto: new FeesDto(fees.json()) }))),
      ),
    );
  }

  doOwnershipTransfer(preload: OwnTransRest, deliveryAddress: DeliveryAddress): Observable<MfaCheckResult> {
    // Held in a local so that the files are read from, and the confirmation written to, the same
    // draft.
    const { state } = this;
    // Goes by the list of needed documents, not by the order of upload, so the bank's order is
    // kept and a file for a document no longer needed is left out. A needed document without a
    // file is passed on as undefined.
    const filesBase64 = attachmentsOf(state.neededDocuments().map((name) => state.files()[name]));
    const complaintUpdateRequest = new ComplaintUpdate({ comments: '', complaintNumber: '', filesBase64 });
    const body = new OwnTransRest({ ...preload.json(), complaintUpdateRequest, deliveryAddress });
    return this.transactions
      .run({ ...this.ownershipTransferApi.transfers, body })
      .pipe(tap(({ isSuccessMfa, record }) => (state.confirmed = isSuccessMfa ? record : undefined)));
  }

  getPdfTransaction(): Observable<Blob> {
    // Call this after a successful transfer; before that, the id is undefined.
    return this.ownershipTransferApi.transfers.receipt(this.state.confirmed?.id);
  }
}
