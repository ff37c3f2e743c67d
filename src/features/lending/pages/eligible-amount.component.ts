/*
 * Presents the outcome of an assessment and takes the customer's final word on it. The assessment
 * comes in as an input, while the applicant from the facade decides whether a limit slider or a
 * plain sentence is shown. Confirming needs both declarations; it then reports the event, hands
 * over the chosen limit and sends the flow onwards, in that order.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, OnInit } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { translated } from '#kit/forms/models/translated';
import { LimitSliderComponent } from '#shared/cards/limit-slider.component';
import { type Declaration, DeclarationsComponent } from '#shared/forms/declarations.component';
import { AmountComponent } from '#shared/money/amount.component';
import { amountOf, sumOf } from '#shared/money/money';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { privateMonthlyExpenses } from '../lending.flow-names';
import type { Assessment } from '../lending.types';
import { MonthlyExpensesFacade } from '../monthly-expenses.facade';

const declarations: readonly Declaration[] = [
  {
    text: 'private.monthlyExpenses.expenses_is_accurate',
    title: 'private.monthlyExpenses.accurate.title',
    explanation: 'private.monthlyExpenses.accurate.text',
    testId: 'declare-1',
  },
  {
    text: 'private.monthlyExpenses.expenses_represent_lifestyle',
    title: 'private.monthlyExpenses.lifestyle.title',
    explanation: 'private.monthlyExpenses.lifestyle.text',
    testId: 'declare-2',
  },
];

/** What the bank would lend, the choice of a new limit, and the two declarations that lead on. */
@Component({
  selector: 'app-eligible-amount',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, DeclarationsComponent, LimitSliderComponent, MoneyPipe, QuiButtonModule, TranslatePipe],
  template: `
    @if (assessment().eligibleAmount?.display) {
      <div>
        <p>
          {{
            (choice ? 'private.creditCardLimit.eligibility.title' : 'private.monthlyExpenses.you_are_eligible')
              | translate
          }}
        </p>
        <p class="figure"><app-amount [amount]="assessment().eligibleAmount" /></p>
      </div>
    }
    @if (choice) {
      @if (difference(); as more) {
        <p class="quiet">
          {{ 'private.creditCardLimit.eligibility.subtitle_1' | translate }} {{ more | money }}
          {{ 'private.creditCardLimit.eligibility.subtitle_2' | translate }}
        </p>
      }
      <app-limit-slider [model]="limit" [currency]="choice.current?.currency" />
    } @else if (subtitle(); as text) {
      <p class="quiet">{{ text | translate }}</p>
    }
    <app-declarations #boxes linkText="private.monthlyExpenses.learn_more" [declarations]="declarations" />
    <div class="qui-page--layout-action">
      <qui-button
        type="full"
        typeStyle="primary"
        data-test="expenses-confirm"
        [text]="'common.buttons.continue' | translate"
        [disabled]="!boxes.areAccepted()"
        (execute)="confirm()"
      />
    </div>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    .figure {
      font-size: var(--text-2xl);
      font-weight: 500;
      letter-spacing: -0.01em;
    }

    .quiet {
      color: var(--ink-600);
    }
  `,
})
export class EligibleAmountComponent implements OnInit {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(MonthlyExpensesFacade);
  private readonly applicant = this.facade.applicant;
  /**
   * Never goes back to false, so one instance of the component confirms at most once.
   */
  private isConfirmed = false;

  readonly assessment = input.required<Assessment>();

  protected readonly declarations = declarations;
  protected readonly choice = this.applicant?.limit;
  /**
   * The text about the amount wins only while a sum is displayed. If the bank leaves the sum open,
   * or the applicant has no such text, the general one is used, and with neither the paragraph is
   * left out.
   */
  protected readonly subtitle = computed(() => {
    const { amount, eligible } = this.applicant?.texts ?? {};
    return (this.assessment().eligibleAmount?.display && amount) || eligible;
  });
  /**
   * The bounds are missing here because they depend on the assessment, and a required input cannot
   * be read while the fields are being initialised.
   */
  protected readonly limit = new QuiSliderFieldModel({
    step: 100,
    label: translated('private.creditCardLimit.eligibility.card_limit_label'),
  });
  /**
   * How much more than the current limit is possible: 30,000 eligible and 20,000 current give
   * 10,000. At zero or below the result is undefined, which hides the sentence about the increase.
   */
  protected readonly difference = computed(() => {
    const more = sumOf([this.assessment().eligibleAmount?.value, -(this.choice?.current?.value ?? 0)]);
    return more > 0 ? this.inCurrency(more) : undefined;
  });

  ngOnInit(): void {
    const { eligibleAmount, minimum: min = 0 } = this.assessment();
    // When the sum is open, the top falls back to the minimum and the slider has a single
    // position.
    const max = eligibleAmount?.value ?? min;
    // The slider starts at the current limit, held within the bounds. Between 1,000 and 30,000, a
    // current limit of 20,000 stays, 40,000 becomes 30,000, and no current limit starts at 1,000.
    Object.assign(this.limit, { min, max, value: Math.min(max, Math.max(min, this.choice?.current?.value ?? min)) });
  }

  /**
   * Uses the currency of the current limit, so that the difference is shown in the same one.
   */
  protected inCurrency(value: number): Amount {
    return amountOf(value, this.choice?.current?.currency);
  }

  protected confirm(): void {
    if (this.isConfirmed) return; // a second tap would reach the application below
    // Set before anything is reported or sent, so a repeated call finds it already true.
    this.isConfirmed = true;
    this.facade.track('expensesConfirmed');
    // Comes before the event, so the application has the limit by the time its flow takes over
    // again.
    this.choice?.choose(this.limit.value);
    // An applicant with returnTo gets its own flow reopened; for the others the flow finishes as
    // confirmed.
    this.activeFlow.sendEvent({
      name: this.applicant?.returnTo ? privateMonthlyExpenses.events.credit_card_limit_next : FlowEvents.Confirm,
    });
  }
}
