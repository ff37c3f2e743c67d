import { inject, Injectable, signal } from '@angular/core';
import {
  catchError,
  forkJoin,
  map,
  type MonoTypeOperatorFunction,
  type Observable,
  of,
  switchMap,
  tap,
  throwError,
} from 'rxjs';

import type { GenerateDocument } from '#api/records/common/documents';
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import type { LoanAccountDetailLmp } from '#api/records/personal-finance/loans';
import { LoanCalculatorInputLmp, type LoanOfferLmp } from '#api/records/personal-finance/offers';
import { errorBody, isRefusal } from '#core/http/response';
import { QuiLanguageService } from '#kit/services/language.service';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { endsSession, failureText } from '#shared/page/failures';
import { CustomerFacade } from '#shared/session/customer-facade';

import { LmpPrivateApi } from './api/lmp-private.api';
import { personalFinanceDashboardMenuOptions } from './personal-finance.options';
import { type Finance, isPending, toFinance } from './personal-finance.types';

type ChoiceList = 'commodityTypes' | 'gracePeriods' | 'purposes' | 'residencyTypes' | 'tenors' | 'vendors';

class PersonalFinanceState {
  readonly application = signal<PersonalFinanceApplicationLmp | undefined>(undefined);
  readonly initialization = signal<LoanCalculatorInputLmp | undefined>(undefined);
  /** By language and list. */
  readonly choices = new Map<string, KeyDescriptionResponse[]>();
  isNoCertEligible = false;
  selected?: Finance;
  hasSeenCallback = false;
}

/** The customer's personal finances, their newest application, and whether they may make another. */
@Injectable({ providedIn: 'root' })
export class PersonalFinanceFacade extends CustomerFacade<PersonalFinanceState> {
  private readonly api = inject(LmpPrivateApi);
  private readonly languages = inject(QuiLanguageService);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly askChoices = {
    commodityTypes: () => this.api.getLoansCommodityTypes(),
    gracePeriods: () => this.api.getLoansGracePeriods(),
    purposes: () => this.api.getLoansPurposes(),
    residencyTypes: () => this.api.getLoansResidencyOptions(),
    tenors: () => this.api.getLoansTenors(),
    vendors: () => this.api.getLoansVendors(),
  };

  constructor() {
    super(() => new PersonalFinanceState());
  }

  get selectedLoanAccount(): Finance | undefined {
    return this.state.selected;
  }

  set selectedLoanAccount(finance: Finance | undefined) {
    this.state.selected = finance;
  }

  /** The application that the bank has not decided yet. */
  get pendingPersonalFinanceApplication(): PersonalFinanceApplicationLmp | undefined {
    const application = this.state.application();
    return isPending(application) ? application : undefined;
  }

  /** There while the customer may apply: the draft that they saved, and the least amount. */
  get loansInitializeResponse(): LoanCalculatorInputLmp | undefined {
    return this.state.initialization();
  }

  /** Whether the state of the bank's calls has been shown since the login. */
  get hasSeenCallback(): boolean {
    return this.state.hasSeenCallback;
  }

  set hasSeenCallback(hasSeen: boolean) {
    this.state.hasSeenCallback = hasSeen;
  }

  isNoCertEligible(): boolean {
    return this.state.isNoCertEligible;
  }

  offers(optionId: string): boolean {
    return this.menuOptions.getEnabledFeatures(personalFinanceDashboardMenuOptions, optionId);
  }

  /**
   * All that the finance tab shows. `obstacle` says why the customer can't apply now. Whatever fails around them, the
   * finances show all the same.
   */
  loadOverview() {
    return forkJoin({
      finances: this.loadLoansAccounts(),
      offers: this.api.getLoansOffers().pipe(unlessFailed<LoanOfferLmp[]>([])),
      isNoCertEligible: this.checkRisk().pipe(unlessFailed(false)),
      obstacle: this.checkMayApply(),
    });
  }

  loadLoansAccounts(): Observable<Finance[]> {
    return this.api.getLoans().pipe(map(toFinances));
  }

  loadArchivedLoansAccount(): Observable<Finance[]> {
    return this.api.getLoansArchived().pipe(map(toFinances));
  }

  loadLoanDetailsById(id: number): Observable<Finance> {
    const { state } = this;
    return this.api.getLoansById({ params: { id } }).pipe(
      map((account) => toFinance(account, id)),
      tap((newest) => {
        if (state.selected?.loanAccountIndex === id) state.selected = newest;
      }),
    );
  }

  /** The newest application, also a decided one; without any, an empty record. */
  loadPendingPersonalFinanceApplication(): Observable<PersonalFinanceApplicationLmp> {
    const { application } = this.state;
    return this.api.getLoansGetPendingApplication().pipe(tap((newest) => application.set(newest)));
  }

  checkRisk(): Observable<boolean> {
    const { state } = this;
    return this.api
      .postLoansRisk({ body: new LoanCalculatorInputLmp() })
      .pipe(tap((answer) => (state.isNoCertEligible = answer)));
  }

  /** A list is fetched once for each login and language. */
  loadChoices(list: ChoiceList): Observable<KeyDescriptionResponse[]> {
    const { choices } = this.state;
    const key = `${this.languages.currentLanguageCode} ${list}`;
    const known = choices.get(key);
    return known ? of(known) : this.askChoices[list]().pipe(tap((entries) => choices.set(key, entries)));
  }

  loadLoansDocuments({ loanAccountIndex: id }: Finance): Observable<GenerateDocument[]> {
    return this.api.getLoansDocumentsById({ params: { id } });
  }

  loadLoansDocumentsByAppNumberResponse(applicationNumber: string | undefined): Observable<GenerateDocument[]> {
    return applicationNumber
      ? this.api.getLoansApplicationDocumentsByApplicationNumber({ params: { applicationNumber } })
      : of([]);
  }

  loadLoanDocumentPdf({
    documentCode: code = '',
    dmsReferenceId: referenceId = '',
  }: GenerateDocument): Observable<Blob> {
    return this.api.getLoansDocumentsDownloadByCodeAndReferenceId({ params: { code, referenceId } });
  }

  /** The documents of the newest application. */
  loadAllLoanDocumentsZip(): Observable<Blob> {
    return this.api.getLoansDocumentsZip();
  }

  /** Loads the newest application and, unless it is pending, the draft. Answers why the customer can't apply, if so. */
  checkMayApply(): Observable<string | undefined> {
    const { initialization } = this.state;
    return this.loadPendingPersonalFinanceApplication().pipe(
      switchMap((newest) =>
        isPending(newest) ? of(undefined) : this.api.postLoansInitialize({ body: new LoanCalculatorInputLmp() }),
      ),
      tap({ next: (answer) => initialization.set(answer), error: () => initialization.set(undefined) }),
      map(() => undefined),
      catchError((failure) => (endsSession(failure) ? throwError(() => failure) : of(reasonOf(failure)))),
    );
  }
}

const unlessFailed = <T>(otherwise: T): MonoTypeOperatorFunction<T> =>
  catchError((failure) => (endsSession(failure) ? throwError(() => failure) : of(otherwise)));

const toFinances = (accounts: LoanAccountDetailLmp[]) =>
  accounts.map((account, position) => toFinance(account, account.id ?? position));

const reasonOf = (failure: unknown): string =>
  (isRefusal(failure) && errorBody(failure).details?.[0]?.message) || failureText(failure);
