/*
 * Loads the customer's loans, keeps the home loans and adds the totals and progress that the pages
 * show. The chosen one is held in a per-customer state until another is selected or the state is
 * reset.
 */
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import { type LoanAccount, LoanAccountEnums } from '#api/records/personal-finance/loans';
import { amountOf, sumOf } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { LoanPrivateApi } from './api/loan-private.api';

/** A home loan with the figures that follow from it. */
export interface DetailedLoan {
  readonly loan: LoanAccount;
  readonly totalAmount: Amount;
  readonly progressPercentage: number;
  readonly isFullyPaid: boolean;
}

function detailed(loan: LoanAccount): DetailedLoan {
  // Paid plus outstanding: 30,000 paid and 70,000 left give a total of 100,000 and a progress of
  // 30. A total of 0 counts as 100, which avoids dividing by zero. A loan without a balance is not
  // fully paid, as undefined is not 0.
  const total = sumOf([loan.alreadyPaidAmount, loan.balance]);
  return {
    loan,
    totalAmount: amountOf(total, loan.balance?.currency),
    progressPercentage: total ? (100 * sumOf([loan.alreadyPaidAmount])) / total : 100,
    isFullyPaid: loan.balance?.value === 0,
  };
}

class ResidentialFinanceState {
  readonly selected = signal<DetailedLoan | undefined>(undefined);
}

/** The customer's home loans, and the one that they are working on. */
@Injectable({ providedIn: 'root' })
export class ResidentialFinanceFacade extends CustomerFacade<ResidentialFinanceState> {
  private readonly loanApi = inject(LoanPrivateApi);

  constructor() {
    super(() => new ResidentialFinanceState());
  }

  get selectedLoanDetails(): DetailedLoan | undefined {
    return this.state.selected();
  }

  /** Nothing of the loan before stays. */
  selectLoan(loan: DetailedLoan): void {
    // Must come before the set, or it would clear the new choice too.
    this.reset();
    this.state.selected.set(loan);
  }

  loadLoanList(): Observable<DetailedLoan[]> {
    const isHomeLoan = ({ loanType }: LoanAccount) => loanType === LoanAccountEnums.LoanType.RESIDENTIAL_FINANCE;
    return this.loanApi
      .getLoans({ query: { getHidden: false } })
      .pipe(map((loans) => loans.filter(isHomeLoan).map(detailed)));
  }
}
