import { inject, Injectable } from '@angular/core';
import { catchError, EMPTY, exhaustMap, filter, interval, mergeAll, type Observable, take } from 'rxjs';

import { ActivationCallbackTransRequest } from '#api/records/common/call-backs';
import {
  BeneficiaryListOperationRequest,
  BeneficiaryUpdateNickNameRequest,
} from '#api/records/transfers/beneficiaries';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { Limit } from '#api/records/transfers/limits';
import { type MfaCheckResult } from '#core/records/mfa.service';
import { TransactionalUtil } from '#core/records/transactional-util';
import { BeneficiariesPrivateApi } from '#shared/accounts/api/beneficiaries-private.api';

import { LimitsPrivateApi } from '../api/limits-private.api';
import { ACTIVE, isOtherBeneficiary, numberOf } from '../beneficiary-facts';

const POLLING_MS = 5000;
/** Five minutes: longer than a call takes. Every look keeps the session open, so there must be a last one. */
const MOST_LOOKS = 60;

/** The customer's beneficiaries: their lists and limits, and how one is renamed, removed or activated. */
@Injectable({ providedIn: 'root' })
export class BeneficiariesFacade {
  private readonly beneficiariesApi = inject(BeneficiariesPrivateApi);
  private readonly limitsApi = inject(LimitsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  getBeneficiaries(type: string, query?: { cacheable: boolean }): Observable<Beneficiary[]> {
    return this.beneficiariesApi.getBeneficiariesPrivateByType({ params: { type }, query });
  }

  loadLimit(type: string): Observable<Limit> {
    return this.limitsApi.getLimitsPrivateByType({ params: { type } });
  }

  getBeneficiaryBankLogo(bankId: string): Observable<Blob> {
    return this.beneficiariesApi.getBankLogoByBankId({ params: { bankId } });
  }

  updateNickname({ id, type }: Beneficiary, newNickName: string): Observable<MfaCheckResult> {
    const body = new BeneficiaryUpdateNickNameRequest({
      alreadyExecuted: false,
      beneficiaryIndex: id,
      beneficiaryType: type,
      newNickName,
      type: 'UPDATE_BENEFICIARY_NICKNAME',
    });
    return this.transactions.run({ ...this.beneficiariesApi.nicknameUpdates, body });
  }

  removeBeneficiary({ id, type }: Beneficiary): Observable<MfaCheckResult> {
    const body = new BeneficiaryListOperationRequest({
      alreadyExecuted: false,
      beneficiaryType: type,
      indexBeneficiaries: [id as number],
    });
    return this.transactions.run({ ...this.beneficiariesApi.deletions, body });
  }

  /** Has the bank phone the customer, who activates the beneficiary during the call. */
  requestActivationCall({ id, type }: Beneficiary): Observable<ActivationCallbackTransRequest> {
    const body = new ActivationCallbackTransRequest({ autoRequest: true, beneficiaryIndex: id, type });
    return this.beneficiariesApi.postActivationCallback({ body });
  }

  /**
   * Emits the fresh record once it is active, and ends without one when the call has come to nothing. A look that fails
   * is simply repeated: a phone call may cut the data.
   */
  whenActive(known: Beneficiary): Observable<Beneficiary> {
    const isKnown = (one: Beneficiary) =>
      !isOtherBeneficiary(one, known) && (one.id === known.id || numberOf(one) === numberOf(known));
    return interval(POLLING_MS).pipe(
      take(MOST_LOOKS),
      exhaustMap(() => this.getBeneficiaries(known.type ?? '', { cacheable: false }).pipe(catchError(() => EMPTY))),
      mergeAll(),
      filter((beneficiary) => isKnown(beneficiary) && beneficiary.status === ACTIVE),
      take(1),
    );
  }
}
