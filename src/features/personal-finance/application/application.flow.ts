import { inject } from '@angular/core';
import { catchError, firstValueFrom, forkJoin, type Observable, of, throwError } from 'rxjs';

import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { endsSession } from '#core/records/transaction-failure';
import { DashboardFacade } from '#features/dashboard/dashboard.facade';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { privateSimahCheck } from '#features/lending/lending.flow-names';
import { MonthlyExpensesFacade } from '#features/lending/monthly-expenses.facade';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

import { PersonalFinanceFacade } from '../personal-finance.facade';
import { ApplicationStatus } from '../personal-finance.types';
import type { FinanceApplicationFacade } from './application.facade';
import type { Outcome } from './application.types';
import { financeApplicant } from './finance-applicant';

const { landings } = privateDashboard;

/** What the flows of both applications do alike, on every page. */
export abstract class ApplicationFlow extends FlowBase {
  private readonly dashboard = inject(DashboardFacade);
  private readonly expenses = inject(MonthlyExpensesFacade);
  private readonly finances = inject(PersonalFinanceFacade);
  protected abstract readonly facade: FinanceApplicationFacade;
  /** The step that follows confirmed expenses. */
  protected abstract readonly termsStep: string;

  /** A link can name any step, so without a hand-over only the application at the bank says where to begin. */
  override async start(): Promise<FlowAnswer> {
    const { application } = this.facade;
    this.expenses.reset();
    if (application.isHandedOver) {
      application.isHandedOver = false;
      return { name: this.firstStep() };
    }
    const filed = await firstValueFrom(this.finances.loadPendingPersonalFinanceApplication());
    const name = filed.applicationNumber && filed.applicationType === this.facade.type && this.stepOf(filed);
    if (!name) {
      this.dashboard.land({ step: landings.financeDashboard });
      return FLOW_REFUSED;
    }
    this.facade.updateDataNewPfPushNotification(filed);
    if (filed.applicationStatus === ApplicationStatus.approved) this.facade.application.outcome = 'approved';
    if (filed.applicationStatus === ApplicationStatus.declined) {
      this.facade.application.outcome = 'declined';
      // The answer only spares another application its certificate.
      const risk$ = this.finances
        .checkRisk()
        .pipe(catchError((failure: unknown) => (endsSession(failure) ? throwError(() => failure) : of(false))));
      await firstValueFrom(forkJoin([risk$, this.prepareAnotherTry(filed)]));
    }
    return { name };
  }

  override async resume({ expensesConfirmed }: FlowData): Promise<FlowAnswer> {
    if (!expensesConfirmed) return FLOW_NOOP;
    this.facade.setExpenses(this.expenses.monthlyExpensesResponse);
    return { name: this.termsStep };
  }

  override async finish(): Promise<FlowAnswer> {
    this.facade.reset();
    this.expenses.reset();
    return FLOW_NOOP;
  }

  override processEvent(event: FlowEvent): Promise<unknown> {
    if (this.facade.application.isSigning && event.name !== this.facade.events.signingFailed) return Promise.resolve();
    if (event.name === FlowEvents.Cancel) this.endFlow();
    if (event.name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard);
    if (event.name === landings.pfCalculatorHub) {
      this.dashboard.land({ step: event.name });
      this.endFlow();
    }
    return super.processEvent(event);
  }

  protected abstract firstStep(): string;

  /** Nothing, where the finance tab tells all there is to tell. */
  protected abstract stepOf(filed: PersonalFinanceApplicationLmp): string | undefined;

  protected prepareAnotherTry(_declined: PersonalFinanceApplicationLmp): Observable<unknown> {
    return of(undefined);
  }

  protected startSharedSteps(): void {
    this.expenses.begin(financeApplicant(this.facade));
    this.openFlow(privateSimahCheck);
  }

  /** The figures of an application that may be filed must not change: the finance tab tells whether it is. */
  protected leaveReview(): void {
    if (this.facade.application.mayBeFiled) this.endFlow();
    else this.goBack(this.termsStep);
  }

  protected showOutcome(step: string, outcome: Outcome): void {
    this.facade.application.outcome = outcome;
    this.goForward(step);
  }

  /** A second tap on the page before the review says "next" too, so the bank must have the application. */
  protected isSubmitted(name: string): boolean {
    return (name === FlowEvents.Success || name === FlowEvents.Next) && !!this.facade.application.filed;
  }

  protected get hasDocumentsToSign(): boolean {
    return !!this.facade.application.filed?.documents?.length;
  }
}
