/*
 * Shows either a total that the bank has stored or the fields for a new declaration, and has the
 * result assessed. The facade keeps the applicant and the typed entries, so begin has to have run
 * before this component is created. The signals for editing and the stored total decide together
 * which figure is displayed, and the same figure is sent to the assessment. Its answer then opens
 * one of two hubs.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PfNumberIncrementalFieldComponent } from '#shared/forms/number-incremental-field.component';
import { AmountComponent } from '#shared/money/amount.component';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { TotalComponent } from '#shared/payments/total.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { type Assessment, type ExpenseKind, expenseKinds } from '../lending.types';
import { MonthlyExpensesFacade, totalOf } from '../monthly-expenses.facade';
import { stepCounter } from '../step-counter';
import { EligibleAmountComponent } from './eligible-amount.component';
import { MonthlyExpensesForm } from './monthly-expenses-form.model';

/** The customer declares what they spend in a month, and learns what the bank would lend. */
@Component({
  selector: 'app-monthly-expenses',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    EligibleAmountComponent,
    ExplanationComponent,
    GenericHubContainerComponent,
    MissingContentComponent,
    PageComponent,
    PfNumberIncrementalFieldComponent,
    QuiButtonModule,
    QuiTextModule,
    TotalComponent,
    TranslatePipe,
  ],
  templateUrl: './monthly-expenses.component.html',
  styleUrl: './monthly-expenses.component.scss',
})
export class MonthlyExpensesComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(MonthlyExpensesFacade);
  /**
   * Required view children throw when read before the view exists, so both hubs are read only in
   * show, after an assessment.
   */
  private readonly eligible = viewChild.required<GenericHubContainerComponent>('eligible');
  private readonly notEligible = viewChild.required<GenericHubContainerComponent>('notEligible');

  protected readonly amountOf = amountOf;
  protected readonly kinds = expenseKinds;
  protected readonly counter = stepCounter('expenses');
  protected readonly refused = this.facade.applicant?.texts.refused ?? '';
  protected readonly form = new MonthlyExpensesForm().keepIn(this.facade.entries);
  protected readonly storedTotal = pageLoad(() => this.facade.loadStoredTotal());
  /**
   * Entries left from earlier start the page in editing, so that a stored total does not cover
   * them up.
   */
  protected readonly isEditing = signal(totalOf(this.facade.entries) > 0);
  protected readonly openKind = signal<ExpenseKind | undefined>(undefined);
  protected readonly assessment = signal<Assessment | undefined>(undefined);

  /**
   * A stored 6,000 counts until editing begins; after that this is undefined and the typed fields
   * take over.
   */
  private readonly shownStoredTotal = computed(() => (this.isEditing() ? undefined : this.storedTotal.value()));
  /**
   * Compares with undefined because a stored total of 0 is still a declaration to view.
   */
  protected readonly isViewing = computed(() => this.shownStoredTotal() !== undefined);
  protected readonly total = computed(() => amountOf(this.shownStoredTotal() ?? totalOf(this.form.getValues())));

  protected readonly assess = pageAction(
    () => {
      this.facade.track('eligibilityRequested');
      // While editing, the argument is undefined, which makes the facade add up the entries.
      // Otherwise the stored total is declared, with 0 for each kind.
      return this.facade.assess(this.shownStoredTotal());
    },
    { next: (assessment) => this.show(assessment) },
  );

  constructor() {
    this.facade.track('expensesOpened');
  }

  protected openCustomerCare(): void {
    // The flow knows this event by the name of the settings flow and opens the settings.
    this.activeFlow.sendEvent({ name: privateSettingsDashboard.flowName });
  }

  private show(assessment: Assessment): void {
    // Set before either hub opens, so the content has its assessment to show.
    this.assessment.set(assessment);
    // Only a missing eligibleAmount is a refusal. An empty object means that the sum is open, and
    // it goes on to the eligible hub.
    if (!assessment.eligibleAmount) return this.notEligible().openHub();
    this.eligible().openHub();
    // Placed after the early return, so a refusal is not reported as an eligible amount.
    this.facade.track('eligibleShown');
  }
}
