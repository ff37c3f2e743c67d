import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, concatMap, map, type Observable, of, tap, throwError } from 'rxjs';

import { AbroadFeePayment, AuthDriveRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions } from '#core/http/json-request';
import { type MfaCheckResult } from '#core/records/mfa.service';
import { State } from '#core/records/state';
import { endsSession, isNotFound, UnsettledTransaction, wasRefused } from '#core/records/transaction-failure';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AutoLeaseFacade } from '#features/leases/leases.facade';

import { AutovaPrivateApi } from '../api/autova-private.api';
import { AbroadDraft, Submission } from './abroad-draft';
import { authorisationRequest, insuranceRequest, salaryRequest } from './non-gcc-requests';

/**
 * A request for a country outside the GCC: create it, second factor, fee, confirm it, upload the certificates.
 * The draft remembers what is done, so that another try goes on where this one stopped.
 */
@Injectable({ providedIn: 'root' })
export class NonGccAuthorisationFacade {
  private readonly autovaApi = inject(AutovaPrivateApi);
  private readonly leases = inject(AutoLeaseFacade);
  private readonly transactions = inject(TransactionalUtil);
  private readonly translate = inject(TranslateService);

  newIssueDriveAbroadAuth(draft: AbroadDraft): Observable<Pick<MfaCheckResult, 'isSuccessMfa'>> {
    const confirmed$: Observable<{ isSuccessMfa: boolean }> = draft.confirmedId()
      ? of({ isSuccessMfa: true })
      : this.newIssueAuthAutova(draft);
    return confirmed$.pipe(
      concatMap((result) =>
        result.isSuccessMfa ? this.uploadCertificates(draft).pipe(map(() => result)) : of(result),
      ),
    );
  }

  private newIssueAuthAutova(draft: AbroadDraft): Observable<MfaCheckResult> {
    const { authorisations } = this.autovaApi;
    const { fee, record } = draft.submission;
    const patch = (options: ApiCallOptions) => {
      const request = options.body as AuthDriveRest;
      const isReady$ = request.state === State.CANCELLED ? of(undefined) : this.payFee(draft, request);
      // eslint-disable-next-line no-restricted-syntax -- a wrapper that only TransactionalUtil calls
      return isReady$.pipe(concatMap(() => authorisations.patch(options)));
    };
    const result$ =
      record && fee() !== 'unpaid'
        ? this.payFee(draft, record).pipe(
            concatMap(() => this.transactions.confirm({ ...authorisations, record, secondFactor: 'given' })),
          )
        : this.transactions.run({ ...authorisations, patch, body: authorisationRequest(draft) });
    return result$.pipe(tap((result) => result.isSuccessMfa && draft.confirmedId.set(result.record.id)));
  }

  /** The bank takes the fee as often as it is asked, so a payment without a response is only ever looked up. */
  private payFee(draft: AbroadDraft, request: AuthDriveRest): Observable<unknown> {
    const { fee, record } = draft.submission;
    draft.submission.record = request;
    if (!draft.payer.account() || fee() === 'paid') return of(undefined);
    if (fee() === 'unknown') return this.lookUpFee(draft.submission);
    // The bank has refused the fee of this very request, and could not cancel it: it may have taken the fee all the same.
    const isPaid$ = record?.id === request.id ? this.isFeePaid(request) : of(false);
    return isPaid$.pipe(concatMap((isPaid) => (isPaid ? of(fee.set('paid')) : this.postFee(draft))));
  }

  private postFee(draft: AbroadDraft): Observable<unknown> {
    const { fee } = draft.submission;
    fee.set('unknown');
    const body = new AbroadFeePayment({
      accountNumber: draft.selectedAutoLeaseAccount?.accountNumber,
      amount: draft.quote?.total,
    });
    return this.autovaApi
      .postNonGccPayLoanByAccountIndex({ params: { accountIndex: this.leases.accountIndex }, body })
      .pipe(
        tap(() => fee.set('paid')),
        catchError((failure: unknown) => this.lookUpFee(draft.submission, failure)),
      );
  }

  /** A refusal is told once the bank has said that no fee was taken: it may be that of a repeat. */
  private lookUpFee(submission: Submission, failure = submission.refusal): Observable<unknown> {
    const { fee, record } = submission;
    if (wasRefused(failure)) submission.refusal = failure;
    return this.isFeePaid(record).pipe(
      catchError(() => of(undefined)),
      tap((isPaid) => {
        if (isPaid) return fee.set('paid');
        if (!endsSession(failure) && !(isPaid === false && wasRefused(failure)))
          throw new UnsettledTransaction(this.translate.instant('common.error_message.unsettled_transaction'));
        submission.refusal = undefined;
        fee.set('unpaid');
        throw failure;
      }),
    );
  }

  private isFeePaid(record: AuthDriveRest | undefined): Observable<boolean> {
    const found$ = this.autovaApi.authorisations.read?.({ params: { id: record?.id as string } });
    return (found$ ?? of(new AuthDriveRest())).pipe(
      map(({ feeJournalId }) => !!feeJournalId),
      catchError((failure: unknown) => (isNotFound(failure) ? of(false) : throwError(() => failure))),
    );
  }

  private uploadCertificates(draft: AbroadDraft): Observable<unknown> {
    const { uploaded } = draft.submission;
    const once = (name: 'insurance' | 'salary', upload: () => Observable<unknown>) =>
      uploaded.has(name) ? of(undefined) : upload().pipe(tap(() => uploaded.add(name)));
    const salary = () => this.autovaApi.postUploadSalaryCertificate({ body: salaryRequest(draft) });
    return once('insurance', () =>
      this.autovaApi.postUploadInsuranceCertificate({ body: insuranceRequest(draft) }),
    ).pipe(concatMap(() => (draft.isSaudi ? of(undefined) : once('salary', salary))));
  }
}
