import { inject, Injectable } from '@angular/core';
import { catchError, type Observable, of, tap, throwError } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { LoanSettlementEntry } from '#api/records/personal-finance/early-settlement';
import { LoanAccount, LoanAccountEnums } from '#api/records/personal-finance/loans';
import { LoanCalculatorInputLmp } from '#api/records/personal-finance/offers';
import { isRefusal } from '#core/http/response';
import { covers } from '#shared/money/money';
import { endsSession } from '#shared/page/failures';
import { ApplicationName } from '#shared/reference/application-name';

import { TopupApi } from '../api/topup.api';
import { FinanceApplicationFacade } from '../application/application.facade';
import { ApplicationState, type CalculatorValues, type PageCounts } from '../application/application.types';
import { topUpEvents } from '../application/application-events';
import { topUpWords } from '../application/words';
import { TOP_UP_FLOWS } from '../personal-finance.flow-names';
import type { Finance } from '../personal-finance.types';

class TopUpState extends ApplicationState {
  finance?: Finance;
  /** Whether the top-up settles running finance, or comes on top of it. */
  settles = false;
  /** What a bundle settles beside the finance itself. */
  others: readonly Finance[] = [];
}

/** Borrows more on a running finance. */
@Injectable({ providedIn: 'root' })
export class TopUpFacade extends FinanceApplicationFacade<TopUpState> {
  protected readonly applicationApi = inject(TopupApi);
  readonly type = ApplicationName.PF_TOPUP;
  readonly words = topUpWords;
  readonly events = topUpEvents;

  constructor() {
    super(() => new TopUpState());
  }

  get isBundleSettlement(): boolean {
    return this.state.settles && this.state.finance?.account.topupType === 'BUNDLE';
  }

  get maySettle(): boolean {
    return ['SETTLEMENT', 'BUNDLE'].includes(this.state.finance?.account.topupType ?? '');
  }

  /** The step that follows the kind of top-up and, in a bundle, the choice of what is settled. */
  get firstStepAboutYou() {
    return this.hasSalaryChoice ? TOP_UP_FLOWS.steps.aboutYouPanel : TOP_UP_FLOWS.steps.aboutYou;
  }

  get pageCounts(): PageCounts {
    if (this.isBundleSettlement) return { bundle: 2, salary: 3, aboutYou: 4, terms: 7, review: 8, documents: 9, to: 9 };
    if (!this.state.settles && !this.hasSalaryChoice) return { aboutYou: 1, terms: 4, review: 5, to: 5 };
    return { salary: 1, aboutYou: 2, terms: 5, review: 6, documents: 7, to: 7 };
  }

  get isExpensesHigh(): boolean {
    const { calculatorData: input, pricing } = this.state;
    return covers(input.responsibleLendingInput?.totalMonthlyExpenses, pricing?.salary ?? input.salary);
  }

  /** Hands over the finance to top up, right before the flow starts. */
  begin(finance: Finance): void {
    this.reset();
    Object.assign(this.state, {
      finance,
      isHandedOver: true,
      calculatorData: new LoanCalculatorInputLmp({ minimumAmount: this.minimumAmount }),
    });
    this.state.settles = this.maySettle;
    this.state.withSalary = !this.hasSalaryChoice;
  }

  /** Goes on from the draft that the customer saved for this finance, if any. After a refusal the top-up starts afresh. */
  loadDraft(): Observable<unknown> {
    const { state, type: applicationType } = this;
    if (state.calculatorData.amount) return of(true); // it is under way
    const loanAccountIndex = state.finance?.loanAccountIndex;
    const body = new LoanCalculatorInputLmp({ applicationType, loanAccountIndex });
    return this.api.postLoansInitialize({ body }).pipe(
      tap((draft) => {
        const { amount, tenor, applicationNumber } = draft;
        if (draft.applicationType === applicationType && draft.loanAccountIndex === loanAccountIndex)
          Object.assign(state.calculatorData, { amount, tenor, applicationNumber });
      }),
      catchError((failure) => (isRefusal(failure) && !endsSession(failure) ? of(true) : throwError(() => failure))),
    );
  }

  /** Another try after a decline is for the same finance, and settles the same ones. */
  loadFinancesOf({ loanAccountIndex, settlements = [] }: PersonalFinanceApplicationLmp): Observable<unknown> {
    const { state } = this;
    return this.finances.loadLoansAccounts().pipe(
      tap((all) => {
        state.finance = all.find((one) => one.loanAccountIndex === loanAccountIndex);
        state.settles = settlements.length > 0;
        state.others = all.filter(
          (one) => one !== state.finance && settlements.some(({ id }) => id === one.loanAccountIndex),
        );
      }),
    );
  }

  protected override get minimumAmount(): Amount {
    return this.finances.loansInitializeResponse?.minimumAmount ?? super.minimumAmount;
  }

  protected override ownValues(): CalculatorValues {
    const { finance, others, settles } = this.state;
    const settled = finance && settles ? [finance, ...(this.isBundleSettlement ? others : [])] : [];
    return { loanAccountIndex: finance?.loanAccountIndex, settlements: settled.map(toSettlement) };
  }

  protected override ownAccounts(): object {
    const account = this.state.finance?.account.json();
    return { account, repaymentAccount: account };
  }
}

/** The bank puts its own figure in the place of the amount once financed. */
const toSettlement = ({ account, loanAccountIndex }: Finance) =>
  new LoanSettlementEntry({
    id: loanAccountIndex,
    accountNumber: account.number,
    title: account.nickName,
    description: 'description',
    settlementAmount: account.loanAmount,
    settlementAccount: new LoanAccount({ ...account.json(), loanType: LoanAccountEnums.LoanType.PERSONAL_FINANCE }),
  });
