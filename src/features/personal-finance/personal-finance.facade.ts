import { inject, Injectable, signal } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of, switchMap, tap, throwError } from 'rxjs';

import type { GenerateDocument } from '#api/records/common/documents';
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import type { LoanAccountDetailLmp } from '#api/records/personal-finance/loans';
import { LoanCalculatorInputLmp } from '#api/records/personal-finance/offers';
import { errorBody, isRefusal } from '#core/http/response';
import { QuiLanguageService } from '#kit/services/language.service';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { endsSession, failureText } from '#shared/page/failures';
import { CustomerFacade } from '#shared/session/customer-facade';

import { LmpPrivateApi } from './api/lmp-private.api';
import { personalFinanceDashboardMenuOptions } from './personal-finance.options';
import { type Finance, isPending, toFinance } from './personal-finance.types';

type ChoiceList = 'commodityTypes' | 'gracePeriods' | 'purposes' | 'residencyTypes' | 'tenors' | 'vendors';

/** Whether the customer may apply: with the draft they may, with a refusal they may not. With neither nobody knows. */
interface Permission {
  readonly draft?: LoanCalculatorInputLmp;
  readonly refusal?: string;
}

/** An answer, or else why there is none. */
interface Outcome<T> {
  readonly value?: T;
  readonly failure?: unknown;
}

class PersonalFinanceState {
  readonly application = signal<PersonalFinanceApplicationLmp | undefined>(undefined);
  readonly permission = signal<Permission>({});
  /** The number of the application in whose place the customer makes another. */
  readonly givenUp = signal<string | undefined>(undefined);
  /** By language and list. */
  readonly choices = new Map<string, KeyDescriptionResponse[]>();
  /** Absent until the bank has answered. */
  isNoCertEligible?: boolean;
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
    return this.isUnderWay(application) ? application : undefined;
  }

  /** There while the customer may apply: the draft that they saved, and the least amount. */
  get loansInitializeResponse(): LoanCalculatorInputLmp | undefined {
    return this.state.permission().draft;
  }

  /** Why the bank takes no application now, if it has said so. */
  get refusal(): string | undefined {
    return this.state.permission().refusal;
  }

  /** Whether the state of the bank's calls has been shown since the login. */
  get hasSeenCallback(): boolean {
    return this.state.hasSeenCallback;
  }

  set hasSeenCallback(hasSeen: boolean) {
    this.state.hasSeenCallback = hasSeen;
  }

  /** After the bank's last call an application no longer counts as pending, also while the bank still lists it. */
  giveUp({ applicationNumber }: PersonalFinanceApplicationLmp): void {
    this.state.givenUp.set(applicationNumber);
  }

  isNoCertEligible(): boolean {
    return !!this.state.isNoCertEligible;
  }

  offers(optionId: string): boolean {
    return this.menuOptions.getEnabledFeatures(personalFinanceDashboardMenuOptions, optionId);
  }

  /**
   * All that the finance tab shows. Whatever fails around them, the finances show all the same. A risk check without an
   * answer is made again when an application starts.
   */
  loadOverview() {
    return forkJoin({
      finances: this.loadLoansAccounts(),
      offers: outcomeOf(this.api.getLoansOffers()),
      permission: outcomeOf(this.checkMayApply()),
      risk: outcomeOf(this.checkRisk()),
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

  /** The answer of the risk check. It is asked for only while there is none. After a refusal a certificate is needed. */
  findRisk(): Observable<boolean> {
    const { isNoCertEligible } = this.state;
    if (isNoCertEligible !== undefined) return of(isNoCertEligible);
    return this.checkRisk().pipe(
      catchError((failure) => (isRefusal(failure) && !endsSession(failure) ? of(false) : throwError(() => failure))),
    );
  }

  /** A list is fetched once for each login and language. */
  loadChoices(list: ChoiceList): Observable<KeyDescriptionResponse[]> {
    const { choices } = this.state;
    const key = `${this.languages.currentLanguageCode} ${list}`;
    const known = choices.get(key);
    return known?.length ? of(known) : this.askChoices[list]().pipe(tap((entries) => choices.set(key, entries)));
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

  /**
   * Loads the newest application and, unless it is pending, the draft. Only the bank's own no is a refusal. A page that
   * tells a failure of the first request alone hands that request over.
   */
  checkMayApply(newest$ = this.loadPendingPersonalFinanceApplication()): Observable<Permission> {
    const { givenUp, permission } = this.state;
    return newest$.pipe(
      switchMap((newest) => (this.isUnderWay(newest) ? of({}) : this.askPermission())),
      tap({
        next: (answer: Permission) => {
          permission.set(answer);
          // Without another in its place, the customer must not lose sight of the one that they gave up.
          if (answer.refusal) givenUp.set(undefined);
        },
        error: () => permission.set({}),
      }),
    );
  }

  private isUnderWay(application: PersonalFinanceApplicationLmp | undefined): boolean {
    return isPending(application) && application?.applicationNumber !== this.state.givenUp();
  }

  private askPermission(): Observable<Permission> {
    return this.api.postLoansInitialize({ body: new LoanCalculatorInputLmp() }).pipe(
      map((draft) => ({ draft })),
      catchError((failure) =>
        isRefusal(failure) && !endsSession(failure) ? of({ refusal: reasonOf(failure) }) : throwError(() => failure),
      ),
    );
  }
}

/** Lets the requests beside it go on after a failure. */
const outcomeOf = <T>(request$: Observable<T>): Observable<Outcome<T>> =>
  request$.pipe(
    map((value) => ({ value })),
    catchError((failure) => (endsSession(failure) ? throwError(() => failure) : of({ failure }))),
  );

const toFinances = (accounts: LoanAccountDetailLmp[]) =>
  accounts.map((account, position) => toFinance(account, account.id ?? position));

const reasonOf = (failure: unknown): string => errorBody(failure).details?.[0]?.message || failureText(failure);
