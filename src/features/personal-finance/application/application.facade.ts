import { inject } from '@angular/core';
import { concat, filter, finalize, forkJoin, ignoreElements, map, type Observable, of, switchMap, tap } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import type { GenerateDocument } from '#api/records/common/documents';
import { PersonalFinanceApplicationLmp, PricingDetailsLmp } from '#api/records/personal-finance/applications';
import { LoanCalculatorInputLmp, LoanDocumentsLmp } from '#api/records/personal-finance/offers';
import { acceptIfDone, SingleRequests } from '#core/records/single-requests';
import { State } from '#core/records/state';
import { isUnsettled } from '#core/records/transaction-failure';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AppFileService } from '#core/ui/app-file.service';
import type { MonthlyExpenses } from '#features/lending/lending.types';
import { covers } from '#shared/money/money';
import { ApplicationName } from '#shared/reference/application-name';
import { CustomerFacade } from '#shared/session/customer-facade';

import { LmpPrivateApi } from '../api/lmp-private.api';
import type { NewTopupApi, TopupApi } from '../api/topup.api';
import { PersonalFinanceFacade } from '../personal-finance.facade';
import { ApplicationStatus, LONGEST_TENOR, MINIMUM_AMOUNT } from '../personal-finance.types';
import {
  type ApplicationState,
  type CalculatorValues,
  type PageCounts,
  RENTED_HOME,
  type TermsDraft,
} from './application.types';
import type { ApplicationEvents } from './application-events';
import { mergeValues, requestAmount, toBreakdown } from './application-values';
import type { Words } from './words';

/** What the application for a new finance and the top-up have in common: pricing, submitting, signing, cancelling. */
export abstract class FinanceApplicationFacade<
  Held extends ApplicationState = ApplicationState,
> extends CustomerFacade<Held> {
  private readonly files = inject(AppFileService);
  private readonly requests = inject(SingleRequests);
  private readonly transactions = inject(TransactionalUtil);
  protected readonly api = inject(LmpPrivateApi);
  protected readonly finances = inject(PersonalFinanceFacade);

  protected abstract readonly applicationApi: NewTopupApi | TopupApi;
  abstract readonly type: ApplicationName.NEW_PF | ApplicationName.PF_TOPUP;
  abstract readonly words: Words;
  abstract readonly events: ApplicationEvents;
  abstract readonly pageCounts: PageCounts;

  /** A page keeps the one that it was made with: the facade has the next by the time that the page slides away. */
  get application(): Held {
    return this.state;
  }

  get isTopUp(): boolean {
    return this.type === ApplicationName.PF_TOPUP;
  }

  /** Whether the customer is asked if they want to send a salary certificate. */
  get hasSalaryChoice(): boolean {
    return this.finances.isNoCertEligible();
  }

  get applicationNumber(): string | undefined {
    return this.state.filed?.applicationNumber ?? this.state.calculatorData.applicationNumber;
  }

  /** The least that can be asked for. */
  protected get minimumAmount(): Amount {
    return requestAmount(MINIMUM_AMOUNT);
  }

  /** Continues an application that the bank has. After a decline, another try gets a number of its own. */
  updateDataNewPfPushNotification(filed: PersonalFinanceApplicationLmp): void {
    this.reset();
    const { state } = this;
    const {
      amount,
      tenor,
      salary,
      numberOfDependents,
      typeOfResidency,
      housingRent,
      loanPurpose,
      purposeOther,
      gracePeriod,
    } = filed;
    state.calculatorData = new LoanCalculatorInputLmp({
      amount,
      tenor,
      salary,
      numberOfDependents,
      typeOfResidency,
      housingRent,
      minimumAmount: this.minimumAmount,
      installmentAmount: amount?.value ? requestAmount(amount.value / (tenor || LONGEST_TENOR)) : undefined,
    });
    // A missing sum is no refusal: the next pricing tells.
    state.pricing = new PricingDetailsLmp({ ...filed, eligible: filed.eligibleAmount?.value !== 0 });
    state.knownSalary = salary;
    state.withSalary = false;
    Object.assign(state.terms, { loanPurpose, purposeOther, gracePeriod: gracePeriod?.toString() });
    if (filed.applicationStatus === ApplicationStatus.declined) return;
    state.filed = filed;
    state.isResumed = true;
  }

  /** Adds the values to the request and has it priced. */
  doPostLoansCalculate(values: CalculatorValues = {}): Observable<PricingDetailsLmp> {
    const { state } = this;
    const body = new LoanCalculatorInputLmp({
      ...state.calculatorData,
      ...values,
      ...this.ownValues(),
      applicationType: this.type,
    });
    Object.assign(state, { calculatorData: body, pricing: undefined, pricedTerms: undefined });
    return this.api.postLoansCalculate({ body }).pipe(
      tap((pricing) => {
        state.calculatorData.applicationNumber = pricing.applicationNumber ?? body.applicationNumber;
        if (!body.salary) state.knownSalary = pricing.salary;
        if (state.calculatorData === body) state.pricing = pricing;
      }),
    );
  }

  /** After a failed calculation it repeats that one. */
  getPricing(): Observable<PricingDetailsLmp> {
    return this.state.pricing ? of(this.state.pricing) : this.doPostLoansCalculate();
  }

  doPostLoansCalculateAboutYou(): Observable<PricingDetailsLmp> {
    const { withSalary, aboutYou, knownSalary } = this.state;
    const { salary, numberOfDependents, typeOfResidency, housingRent } = aboutYou;
    const [certificate, letter] = withSalary ? [aboutYou.salaryCertificate, aboutYou.commitmentLetter] : [];
    return forkJoin([this.asBase64(certificate), this.asBase64(letter)]).pipe(
      switchMap(([salaryCertificate, commitmentLetter]) =>
        this.doPostLoansCalculate({
          salaryCertificate,
          commitmentLetter,
          numberOfDependents,
          typeOfResidency,
          salaryCertificateFileName: certificate?.name,
          commitmentLetterFileName: letter?.name,
          salary: withSalary ? requestAmount(salary ?? 0) : knownSalary,
          housingRent: typeOfResidency === RENTED_HOME && housingRent ? requestAmount(housingRent) : undefined,
        }),
      ),
    );
  }

  /** An amount above the eligible one is lowered to it and priced again, so that the figures belong to what is sent. */
  doPostLoansCalculateEligibility(terms: TermsDraft, vendor: string | undefined): Observable<PricingDetailsLmp> {
    const { state } = this;
    const { commodityType, loanPurpose, purposeOther } = terms;
    const amount = requestAmount(terms.amount ?? 0);
    return this.doPostLoansCalculate({
      amount,
      commodityType,
      loanPurpose,
      purposeOther,
      vendor,
      tenor: Number(terms.tenor),
      gracePeriod: Number(terms.gracePeriod),
    }).pipe(
      switchMap((pricing) =>
        pricing.eligible && pricing.eligibleAmount && !covers(pricing.eligibleAmount, amount)
          ? this.doPostLoansCalculate({ amount: pricing.eligibleAmount })
          : of(pricing),
      ),
      tap(
        ({ eligible }) =>
          (state.pricedTerms = eligible ? { ...terms, amount: state.calculatorData.amount?.value } : undefined),
      ),
    );
  }

  /** They count from the next calculation. */
  setExpenses(expenses: MonthlyExpenses | undefined): void {
    this.state.calculatorData = new LoanCalculatorInputLmp({
      ...this.state.calculatorData,
      responsibleLendingInput: expenses && toBreakdown(expenses),
    });
    this.state.pricedTerms = undefined;
  }

  /** What the review shows, and what is sent. The salary of a certificate counts more than what the bank has priced with. */
  toRequest(): PersonalFinanceApplicationLmp {
    const { calculatorData: input, pricing, withSalary } = this.state;
    const certified = withSalary && !this.isTopUp ? { salary: input.salary } : {};
    const expenses = input.responsibleLendingInput;
    return new PersonalFinanceApplicationLmp(
      mergeValues({ alreadyExecuted: false }, this.ownAccounts(), input, expenses, pricing, certified),
    );
  }

  submit(): Observable<{ isSuccessMfa: boolean }> {
    const { state } = this;
    const body = this.toRequest();
    const isDirect = this.finances.isNoCertEligible() && !state.withSalary;
    const result$: Observable<{ isSuccessMfa: boolean; record: PersonalFinanceApplicationLmp }> = isDirect
      ? this.submitDirectly(body).pipe(map((record) => ({ isSuccessMfa: true, record })))
      : this.transactions.run({
          ...(this.isTopUp ? this.api.topUps : this.api.newFinances),
          body,
          store: state.submission,
        });
    return result$.pipe(
      tap({
        next: ({ isSuccessMfa, record }) => (state.filed = isSuccessMfa ? record : undefined),
        error: (failure) => (state.mayBeFiled ||= isUnsettled(failure)),
      }),
    );
  }

  /** The application's own documents: those that are held, else those that the bank has under its number. */
  loadDocuments(): Observable<readonly GenerateDocument[]> {
    const { state } = this;
    const held = state.documents.length ? state.documents : (!state.isResumed && state.filed?.documents) || [];
    const documents$ = held.length
      ? of(held)
      : this.finances.loadLoansDocumentsByAppNumberResponse(this.applicationNumber);
    return documents$.pipe(tap((documents) => (state.documents = documents)));
  }

  /** A signature that is confirmed already serves again when the signing broke off. */
  doLoanSignDocuments(): Observable<{ isSuccessMfa: boolean }> {
    const { documents, signature: store } = this.state;
    if (store.value?.state === State.SUCCESS) return of({ isSuccessMfa: true });
    const body = new LoanDocumentsLmp({
      alreadyExecuted: false,
      applicationNumber: this.applicationNumber,
      applicationType: this.type,
      documents,
    });
    return this.transactions.run({ ...this.api.signatures, body, store });
  }

  /** Signs what is not signed yet, one by one. Emits the position of each document as its turn comes. */
  signDocuments(): Observable<number> {
    const { applicationNumber, state } = this;
    const id = state.signature.value?.id ?? '';
    const findSigned = ({ dmsReferenceId, documentCode }: GenerateDocument) =>
      this.finances
        .loadLoansDocumentsByAppNumberResponse(applicationNumber)
        .pipe(
          filter((documents) =>
            documents.some(
              (one) => one.signed && one.documentCode === documentCode && one.dmsReferenceId === dmsReferenceId,
            ),
          ),
        );
    const sign = (index: number) =>
      this.api.getLoansDocumentsSignatureSignDocumentByIdAndIndex({ params: { id, index } }).pipe(
        acceptIfDone<unknown>(() => findSigned(state.documents[index])),
        tap(() => (state.documents[index].signed = true)),
        ignoreElements(),
      );
    state.isSigning = true;
    return concat(...state.documents.flatMap(({ signed }, index) => (signed ? [] : [of(index), sign(index)]))).pipe(
      finalize(() => (state.isSigning = false)),
    );
  }

  /** Without a number the bank knows nothing of it. */
  doCancelPersonalFinanceApplication(): Observable<unknown> {
    const appNumber = this.applicationNumber;
    if (!appNumber) return of(undefined);
    return this.applicationApi
      .postApplicationCancelApplicationByAppNumber({ params: { appNumber } })
      .pipe(acceptIfDone<unknown>(() => this.findCancelled(appNumber)));
  }

  /** What this kind of application adds to every calculation. */
  protected ownValues(): CalculatorValues {
    return {};
  }

  /** The accounts that this kind of application names when it is submitted. */
  protected ownAccounts(): object {
    return {};
  }

  private submitDirectly(body: PersonalFinanceApplicationLmp): Observable<PersonalFinanceApplicationLmp> {
    const { applicationNumber = '' } = body;
    return this.requests.send({
      kind: this.type,
      subject: applicationNumber,
      send: () => (this.isTopUp ? this.api.postLoansTopupSubmit({ body }) : this.api.postLoansNewPfSubmit({ body })),
      find: () =>
        this.finances
          .loadPendingPersonalFinanceApplication()
          .pipe(
            filter(
              (newest) =>
                newest.applicationNumber === applicationNumber &&
                newest.applicationStatus !== ApplicationStatus.declined,
            ),
          ),
    });
  }

  /** A draft that is still there would be what a new start begins with. */
  private findCancelled(appNumber: string): Observable<unknown> {
    const { calculatorData, filed } = this.state;
    const { loanAccountIndex } = calculatorData;
    const draft = new LoanCalculatorInputLmp(this.isTopUp ? { applicationType: this.type, loanAccountIndex } : {});
    const left$: Observable<{ applicationNumber?: string }> = filed
      ? this.finances.loadPendingPersonalFinanceApplication()
      : this.api.postLoansInitialize({ body: draft });
    return left$.pipe(filter(({ applicationNumber }) => applicationNumber !== appNumber));
  }

  private asBase64(file: File | null | undefined): Observable<string | undefined> {
    return file
      ? this.files.readFile(file).pipe(map(({ fileContent }) => fileContent.slice(fileContent.indexOf(',') + 1)))
      : of(undefined);
  }
}
