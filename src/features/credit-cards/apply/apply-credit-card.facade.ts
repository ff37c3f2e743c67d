/*
 * Holds the state of one card application and makes the bank calls that fill, check and submit it.
 * The calls depend on each other: the paying account comes first, because the products are loaded
 * for it, then the checks and the final transaction send what the draft has gathered. The response
 * of that transaction lands in a store, from which the receipt takes its id. Declared expenses and
 * the resulting limit are not kept here but read from `MonthlyExpensesFacade`.
 */
import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import {
  CardApplication,
  CardApplicationLogo,
  CreditCardLendingProgram,
  RejectErrorInformation,
} from '#api/records/credit-cards/applications';
import { KeySheltraResponse } from '#api/records/credit-cards/card-details';
import { CardPaymentMethods } from '#api/records/credit-cards/payments';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { MonthlyExpensesFacade } from '#features/lending/monthly-expenses.facade';
import { CustomerPrivateApi } from '#features/personal-info/api/customer-private.api';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { amountOf } from '#shared/money/money';
import { OccupationsPublicApi } from '#shared/reference/api/reference-lists.api';
import type { KeyDescription } from '#shared/reference/reference-lists';
import { CustomerFacade } from '#shared/session/customer-facade';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { hasTooManyCards } from '../card-rules';
import { CreditCardsFacade } from '../credit-cards.facade';
import { ApplicationDraft } from './application-draft';
import { rejectionOf } from './card-applicant';

/** By code units, so capitals come first. */
export const byDescription = ({ description: one = '' }: KeyDescription, { description: other = '' }: KeyDescription) =>
  Number(one > other) - Number(one < other);

/**
 * Whatever belongs to a single application sits in this object, so that it can be replaced as a
 * whole. The facade passes a factory for it to its base class, not an instance.
 */
class ApplyCreditCardState {
  readonly draft = new ApplicationDraft();
  readonly application = new FacadeStore<CardApplication>();
}

/** The application for a new credit card. */
@Injectable({ providedIn: 'root' })
export class ApplyCreditCardFacade extends CustomerFacade<ApplyCreditCardState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly creditCards = inject(CreditCardsFacade);
  private readonly customerApi = inject(CustomerPrivateApi);
  private readonly expensesFacade = inject(MonthlyExpensesFacade);
  private readonly occupationsApi = inject(OccupationsPublicApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new ApplyCreditCardState());
  }

  get draft(): ApplicationDraft {
    // Read from the current state on each access. A caller that keeps the result holds on to that
    // one draft, even if the state is replaced later.
    return this.state.draft;
  }

  get applicationResponse(): CardApplication | undefined {
    return this.state.application.value;
  }

  /** The limit that the declared expenses allow. */
  get approvedLimit(): Amount | undefined {
    const { eligibleAmount } = this.expensesFacade;
    // The comparison with undefined keeps a limit of 0 as an amount; a plain truth test would turn
    // it into "not known".
    return eligibleAmount === undefined ? undefined : amountOf(eligibleAmount);
  }

  loadAccounts(): Observable<Account[]> {
    return this.draft.payer.load(this.accountsFacade.getAccounts(false));
  }

  /** The products for the chosen account. What the bank knows of the customer comes with them. */
  loadProducts(): Observable<CardApplicationLogo[]> {
    const { draft } = this;
    // Needs a chosen account. With none, the template string would turn the missing id into the
    // text 'undefined'.
    const options = { params: { accountIndex: `${draft.payer.account()?.id}` } };
    // `forkJoin` emits once both requests have completed and fails if either fails, so the
    // products don't appear before the stored details are in the draft.
    return forkJoin([
      this.api.getApplicationsLogosByAccountIndex(options),
      this.api.getApplicationsDetailsByAccountIndex(options),
    ]).pipe(
      map(([products, details]) => {
        draft.cardApplicationDetails = details;
        // `??=` protects what the customer has typed when the products are loaded again. With 2 in
        // the form and 3 in the details, the form stays at 2; an empty form takes the 3, or 0 if
        // the bank has no number.
        draft.informationForm.dependantsNumber ??= details.dependents ?? 0;
        return products;
      }),
    );
  }

  loadOccupations(): Observable<KeyDescription[]> {
    // `sort` works in place, so it gets a copy and the list that the API delivered keeps its
    // order.
    return this.occupationsApi.getOccupationsPublic().pipe(map((list) => [...list].sort(byDescription)));
  }

  getSheltraTypes(): Observable<KeySheltraResponse[]> {
    return this.api.getSheltraTypes();
  }

  getPaymentMethods(): Observable<CardPaymentMethods[]> {
    return this.api.getPaymentMethods();
  }

  getResponsibleLendingDetails(): Observable<CreditCardLendingProgram | null> {
    return this.api.getGetResponsibleLendingDetails();
  }

  checkApplicationStep(step: 'BACHK' | 'SIMAH' | 'RLEND', declaredCoreExpenses?: Amount): Observable<CardApplication> {
    return this.api.postApplicationsApplicationStep({ body: this.draft.toCheck(step, declaredCoreExpenses) });
  }

  /** Whether the customer can have another card. Only an answer refuses: a request that fails makes this stream fail. */
  getIsAllowedToApplyCreditCard(): Observable<boolean> {
    // Either reason is enough to refuse: too many cards, or customer information that is due for
    // an update. With few cards but `updatable` true the result is false.
    return forkJoin([
      this.creditCards.getCreditCards(),
      this.customerApi.getKycUpdateCustomerKYCinfoCheckUpdatable(),
    ]).pipe(map(([cards, { updatable }]) => !hasTooManyCards(cards) && !updatable));
  }

  /** What the bank wants put right before it goes on with the application, if anything. */
  getObjection(): Observable<RejectErrorInformation | undefined> {
    return this.checkApplicationStep('BACHK').pipe(map(rejectionOf));
  }

  newCreditCardTransaction(): Observable<TransactionResult<CardApplication>> {
    // If no expenses response is there, the application goes out with a total of 0.
    const body = this.draft.toApplication(this.expensesFacade.monthlyExpensesResponse?.total ?? 0);
    // The store passed along is the one that `applicationResponse` reads, which links the
    // submission to the receipt.
    return this.transactions.run({ ...this.api.applications, body, store: this.state.application });
  }

  getReceiptPDF(): Observable<Blob> {
    // Makes sense after `newCreditCardTransaction` has filled the store; before that the id is
    // undefined.
    return this.api.applications.receipt(this.applicationResponse?.id);
  }
}
