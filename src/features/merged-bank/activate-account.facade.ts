/*
 * Opens the first account of a customer, from the answers given on the way to the final request.
 * mayLeave checks the risk before the customer goes on, and completeApplication then sends the tax
 * answers, the account creation, the PEP details and the salary certificate in turn. The creation
 * first brings the customer record up to date and then asks for the account, whose status depends
 * on the answers. The created account is kept in the state, where a further try finds it and the
 * choice of the last page reads it.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { catchError, concatMap, filter, forkJoin, map, Observable, of, tap } from 'rxjs';

import { TermsRequest } from '#api/records/common/terms';
import { DepositAccountCreationRequest } from '#api/records/deposits/deposit-accounts';
import { SingleRequests } from '#core/records/single-requests';
import {
  ADDITIONAL_INCOMES,
  flagsFor,
  type KycChanges,
  NO_ADDITIONAL_INCOME,
  withChanges,
} from '#features/personal-info/kyc/kyc-record.types';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { OnlineAccountOpeningV1PublicApi } from '#shared/reference/api/online-account-opening-v1-public.api';
import { TermsPublicApi } from '#shared/reference/api/terms-public.api';
import { TermsPurpose } from '#shared/reference/terms-purpose';

import { DepositAccountCreationAuthApi } from './api/deposit-account-creation.api';
import { HasORLAProductsPrivateApi } from './api/has-orla-products-private.api';
import { privateActivateAccount } from './merged-bank.flow-names';
import { ActivationFacade, ActivationState, inTurn } from './questions/activation.facade';
import { type Draft, hasEmployer } from './questions/answers';
import { type ActivationStep, depositRoad } from './questions/roads';

const { steps } = privateActivateAccount;

/** The bank's code for somebody without an occupation. */
const NO_OCCUPATION = '64';

class ActivateAccountFacadeState extends ActivationState {
  readonly details: Draft<
    | 'employmentStatus'
    | 'employerName'
    | 'occupation'
    | 'primarySourceIncome'
    | 'primaryIncomeAmount'
    | 'paymentMethod'
    | 'additionalIncome'
    | 'additionalIncomeInfo'
    | 'proofOfAdditionalIncome'
    | 'homeCountry'
    | 'homeCountryAddress'
    | 'homeCountryTelephone'
    | 'purposeOfAccount'
  > = {};
  /**
   * Unset until the bank has answered the creation or the lookup has found an account.
   */
  account?: DepositAccountCreationRequest;
}

/** The first account of a customer who has none. */
@Injectable({ providedIn: 'root' })
export class ActivateAccountFacade extends ActivationFacade<ActivateAccountFacadeState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly creationApi = inject(DepositAccountCreationAuthApi);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly openingApi = inject(OnlineAccountOpeningV1PublicApi);
  private readonly productsApi = inject(HasORLAProductsPrivateApi);
  private readonly requests = inject(SingleRequests);
  private readonly termsApi = inject(TermsPublicApi);

  constructor() {
    super(() => new ActivateAccountFacadeState());
  }

  get road(): ActivationStep[] {
    return depositRoad(this.answers);
  }
  get fieldsActivateAccount() {
    return this.state.details;
  }
  get depositAccountInfo(): DepositAccountCreationRequest | undefined {
    return this.state.account;
  }

  /** Whether the customer has an account in use. Without an answer the first one is offered: the bank checks again. */
  getIsAccountActivated(): Observable<boolean> {
    // Only a literal true counts as a yes; any other JSON value gives false.
    return this.productsApi.getHasORLAProductsPrivate().pipe(
      map((answer) => answer === true),
      catchError((failure: unknown) => {
        // The failure is reported here because the false that follows hides it from the caller.
        this.errorHandler.handleError(failure);
        return of(false);
      }),
    );
  }

  protected mayLeave(step: string): Observable<boolean> {
    // Steps other than details and pep can always be left. At pep, with PEP disabled and a tax
    // residency declared, the result is false; with no such declaration it is true.
    if (step !== steps.details) return of(step !== steps.pep || this.isPepEnabled || !this.needsReview);
    // A missing occupation is sent as '64'. The high risk flag is read only after the reply, as
    // the request has to come first.
    return this.postHighRiskUserPrivate(this.state.details.occupation ?? NO_OCCUPATION).pipe(
      map(() => this.isPepEnabled || !this.answers.isHighRiskUserFromLogic),
    );
  }

  protected completeApplication(): Observable<ActivationStep> {
    // The account is read in the final map, once the creation has run. Any status other than
    // 'ACTIVE', or no account at all, leads to the pending page.
    const { state } = this;
    return inTurn(
      this.saveCustomerFATCA(),
      this.depositAccountCreation(),
      this.savePepDetails(),
      this.uploadSalaryCertificate(),
    ).pipe(map(() => (state.account?.status === 'ACTIVE' ? steps.success : steps.pendingActivation)));
  }

  /**
   * One yes is enough. The same test decides whether the pep step can be left and which status the
   * account is requested with, so a change here affects both.
   */
  private get needsReview(): boolean {
    const { isTaxResidency, isPepIndividual, isPepRelated } = this.answers;
    return isTaxResidency || isPepIndividual || isPepRelated;
  }

  /** The record follows the answers at every try; the account is created once. */
  private depositAccountCreation(): Observable<unknown> {
    // The body, the changes and the status are taken when the method is called, so they belong
    // together even if the answers change while requests are running.
    const { applicant: body, state } = this;
    const changes = this.recordChanges();
    const status = this.needsReview ? 'PENDING' : 'ACTIVE';
    // The four requests run side by side, and only the record is used further. forkJoin waits for
    // them all, so a failure of any one stops the chain before the record is updated or an account
    // is requested.
    const creation$ = forkJoin([
      this.customerApi.getKycUpdateCustomerKYCinfoData(),
      this.openingApi.postSaveApplication({ body }),
      this.termsApi.postTermsPublic({ body: new TermsRequest({ purpose: TermsPurpose.ONLINE_ACCOUNT_OPENING }) }),
      this.openingApi.postBlacklist({ body }),
    ]).pipe(
      concatMap(([record]) =>
        this.customerApi.postKycUpdateCustomerKYCinfoUpdate({ body: withChanges(record, changes) }),
      ),
      concatMap(({ cif, idType, personalInformation }) => {
        // On a further try the record has been updated again by this point, but the known account
        // is passed on and no second one is requested.
        if (state.account) return of(state.account);
        const { onlineAccountOpeningId } = body;
        const request = new DepositAccountCreationRequest({
          cif,
          idType,
          natiionality: personalInformation?.nationality,
          onlineAccountOpeningId,
          status,
        });
        // The kind and the subject together name the request. send and find are functions, so
        // neither the creation nor the lookup is started by building this object.
        return this.requests.send({
          kind: 'first-account',
          subject: onlineAccountOpeningId ?? '',
          send: () => this.creationApi.postDepositAccountCreationV2Private({ body: request }),
          find: () => this.findAccount(),
        });
      }),
      tap((account) => (state.account = account)),
    );
    return this.once('account', changes, creation$);
  }

  /** An account that is under review is not in the list yet. */
  private findAccount(): Observable<DepositAccountCreationRequest> {
    // Emits nothing unless the bank confirms products. With products and a listed account, the
    // first one is returned as ACTIVE with its number and IBAN; with products and an empty list,
    // the result is PENDING and has neither.
    return forkJoin([this.productsApi.getHasORLAProductsPrivate(), this.accountsFacade.getAccounts()]).pipe(
      filter(([hasProducts]) => hasProducts === true),
      map(([, [account]]) => {
        const { iban, number: accountId } = account ?? {};
        const status = account ? 'ACTIVE' : 'PENDING';
        return new DepositAccountCreationRequest({ accountId, emailSent: true, iban, status });
      }),
    );
  }

  private recordChanges(): KycChanges {
    const { answers, details } = this.state;
    // False both for an unanswered question and for the code that says there is none. In either
    // case the proof and the amount below are sent blank and none is 'Y', even if the draft still
    // holds older entries.
    const hasMoreIncome = !!details.additionalIncome && details.additionalIncome !== NO_ADDITIONAL_INCOME;
    // Built for everybody but sent only for customers who are not Saudi.
    const home = {
      homeCountry: details.homeCountry,
      street: details.homeCountryAddress,
      homeTelephone: details.homeCountryTelephone,
    };
    // wealthChanges is spread first, so the income fields named after it win if both set the same
    // key. The employer's name is sent as null when the employment status has no employer,
    // whatever the draft still contains.
    return {
      educationAndWork: {
        employerStatus: details.employmentStatus,
        employerName: hasEmployer(details.employmentStatus) ? details.employerName : null,
        occupationCode: details.occupation,
        occupationDesc: answers.textOf('occupation', details.occupation),
      },
      financialDetails: {
        ...this.wealthChanges,
        sourceOfMainRevenue: details.primarySourceIncome,
        sourceOfMainRevenueDesc: answers.textOf('incomeSource', details.primarySourceIncome),
        mainRevenueInfo: details.primaryIncomeAmount,
        mainRevenueInfoDesc: answers.textOf('income', details.primaryIncomeAmount),
        paymentMethod: details.paymentMethod,
        paymentMethodDesc: answers.textOf('payment', details.paymentMethod),
        proofOfAdditionalIncome: hasMoreIncome ? details.proofOfAdditionalIncome : '',
        none: hasMoreIncome ? 'N' : 'Y',
        additionalIncomeSource: {
          ...flagsFor(ADDITIONAL_INCOMES, details.additionalIncome),
          additionalIncomeInfo: hasMoreIncome ? details.additionalIncomeInfo : '',
          additionalIncomeInfoDesc: hasMoreIncome ? answers.textOf('moreIncome', details.additionalIncomeInfo) : '',
        },
      },
      homeCountryAddress: this.loginFacade.isNonSaudiCustomer ? home : undefined,
    };
  }
}
