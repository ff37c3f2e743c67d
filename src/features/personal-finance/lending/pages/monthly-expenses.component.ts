/*
 * Shows a monthly total, either the stored declaration or the sum of the entries being edited, and
 * asks the bank for an assessment of it. The applicant held by MonthlyExpensesFacade decides which
 * texts and tracking tokens apply. Control runs from assess through the facade to show, which
 * opens either the hub with the eligible amount or the refusal. The form works on the facade's own
 * entries, so these are shared with the other steps that use the facade.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { Attribution } from '#shared/application/attribution';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { AmountComponent } from '#shared/money/amount.component';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { TotalComponent } from '#shared/payments/total.component';
import { ApplicationName } from '#shared/reference/application-name';

import { NotEligibleComponent } from '../../parts/not-eligible.component';
import { PfNumberIncrementalFieldComponent } from '../../parts/number-incremental-field.component';
import { attributionTokens } from '../../personal-finance.options';
import { type Applicant, type Assessment, type ExpenseKind, expenseKinds } from '../lending.types';
import { limitCounter } from '../limit-counter';
import { MonthlyExpensesFacade, totalOf } from '../monthly-expenses.facade';
import { EligibleAmountComponent } from './eligible-amount.component';
import { MonthlyExpensesForm } from './monthly-expenses-form.model';

/**
 * An applicant without an entry here leaves refusalText undefined.
 */
const refusalTexts: Partial<Record<Applicant['name'], string>> = {
  [ApplicationName.APPLY_CREDIT_CARD]: 'private.monthlyExpenses.refused.card',
  [ApplicationName.CARD_LIMIT]: 'private.monthlyExpenses.refused.limit',
};

/** The customer declares what they spend in a month, and learns what the bank would lend. */
@Component({
  selector: 'app-monthly-expenses',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    EligibleAmountComponent,
    ExplanationComponent,
    GenericHubContainerComponent,
    NotEligibleComponent,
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
  private readonly attribution = inject(Attribution);
  private readonly facade = inject(MonthlyExpensesFacade);
  private readonly eligible = viewChild.required<GenericHubContainerComponent>('eligible');
  private readonly notEligible = viewChild.required(NotEligibleComponent);
  /**
   * Read once, when the component is created, so begin must have been called on the facade before.
   * The fields below that depend on the name must stay after this one, since field initialisers
   * run in order.
   */
  private readonly name = this.facade.applicant?.name;
  /**
   * The two finance applications have token sets of their own. For the card applications this
   * stays undefined, and the tracking that depends on it is skipped.
   */
  private readonly tokens =
    this.name === ApplicationName.NEW_PF || this.name === ApplicationName.PF_TOPUP
      ? attributionTokens[this.name]
      : undefined;

  protected readonly amountOf = amountOf;
  protected readonly kinds = expenseKinds;
  protected readonly counter = limitCounter('expenses');
  protected readonly refusalText = this.name && refusalTexts[this.name];
  protected readonly isTopUp = this.name === ApplicationName.PF_TOPUP;
  protected readonly form = new MonthlyExpensesForm().keepIn(this.facade.entries);
  protected readonly storedTotal = pageLoad(() => this.facade.loadStoredTotal());
  /**
   * Entries kept from an earlier visit open the page in editing mode. With nothing entered the
   * total is 0, and the stored declaration can be shown.
   */
  protected readonly isEditing = signal(totalOf(this.facade.entries) > 0);
  protected readonly openKind = signal<ExpenseKind | undefined>(undefined);
  protected readonly assessment = signal<Assessment | undefined>(undefined);

  /**
   * Undefined while editing, while the stored total is still loading, and when there is none. In
   * all three cases the total comes from the form.
   */
  private readonly shownStoredTotal = computed(() => (this.isEditing() ? undefined : this.storedTotal.value()));
  protected readonly isViewing = computed(() => this.shownStoredTotal() !== undefined);
  /**
   * With 6000 stored and no entries the page shows 6000. Once isEditing is true, the stored total
   * drops out and the empty form gives 0. The ?? keeps a stored total of 0 as a declaration.
   */
  protected readonly total = computed(() => amountOf(this.shownStoredTotal() ?? totalOf(this.form.getValues())));

  protected readonly assess = pageAction(
    () => {
      if (this.tokens) this.attribution.track(this.tokens.eligibilityRequested);
      if (this.name === ApplicationName.CARD_LIMIT) this.attribution.track(attributionTokens.cardLimitEligibility);
      // Sends the stored total when that is what the customer sees. Undefined makes the facade add
      // up the entries instead, so the bank is asked about the same figure that is on the page.
      return this.facade.assess(this.shownStoredTotal());
    },
    { next: (assessment) => this.show(assessment) },
  );

  constructor() {
    if (this.tokens) this.attribution.track(this.tokens.expensesOpened);
  }

  private show(assessment: Assessment): void {
    this.assessment.set(assessment);
    // A missing or zero eligible amount counts as a refusal, and nothing is tracked for it.
    if (!assessment.eligibleAmount) return this.notEligible().open();
    this.eligible().openHub();
    this.attribution.track(this.isTopUp ? attributionTokens.PF_TOPUP.eligibleShown : attributionTokens.eligibleShown);
  }
}
