/*
 * Asks for the amount of the advance and checks it against two upper bounds: what is available on
 * the card, and the most that one advance may be. The second bound is worked out from the selected
 * card at once, while the available amount comes with the details that the page loads. A valid
 * form sends `summary`, on which the flow goes forward.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { cardLoad } from '#shared/cards/card-load';
import { numberRule } from '#shared/forms/field-rule';
import { amountOf, covers } from '#shared/money/money';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { privateCashAdvance } from '../../credit-cards.flow-names';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CashAdvanceDraft, CashAdvanceFacade, maxAdvanceOn, MOST_CASH_ADVANCE } from '../cash-advance.facade';

class CashAdvanceSelectAmountFormModel extends QuiFormModel {
  readonly amount: QuiNumberFieldModel;

  constructor(draft: CashAdvanceDraft, maxAmount: number) {
    super();
    // The two bounds are separate rules, so that each has its own message. With 2,000 available
    // and a maximum of 3,000, an entry of 2,500 breaks only the first. That rule reads
    // `draft.details` each time it runs, because the form is built before the details have loaded.
    this.amount = new QuiNumberFieldModel({
      label: translated('private.cashAdvance.summary.amount'),
      currency: translated('common.units.riyal'),
      decimals: 2,
      validators: [
        QuiValidators.required,
        QuiValidators.greaterThan(0),
        numberRule('amountAvailBalance', 'private.cashAdvance.selectAmount.checkBalance', (value) =>
          covers(draft.details?.availableCashAdvance, value),
        ),
        numberRule('amountMaxNumber', 'private.cashAdvance.selectAmount.checkMaxAmount', (value) =>
          covers(maxAmount, value),
        ),
      ],
    });
    // Must come after `amount` is assigned: `super()` has run before the field exists.
    this.init();
  }
}

/**
 * Going back sends `selectAccount`, because the flow ends on its back event in this step.
 * Cancelling is what sends `back` here.
 */
@Component({
  selector: 'app-cash-advance-select-amount',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, DetailRowsComponent, PageComponent, QuiNumberFieldModule, TranslatePipe],
  template: `
    <app-page
      canCancel
      [backEvent]="() => send('selectAccount')"
      cancelEvent="back"
      heading="private.cashAdvance.selectAmount.title"
      failedText="private.creditCards.details.failed"
      nextText="private.cashAdvance.common.buttons.next"
      [load]="details"
      [form]="form"
      (next)="send('summary')"
    >
      <app-credit-card-summary [card]="card" />
      <app-detail-rows
        [rows]="[
          { label: 'private.cashAdvance.selectAmount.textViewerLabel', value: details.value()?.availableCashAdvance },
        ]"
      />
      <qui-number-field thousandSeparator data-test="advance-amount" [model]="form.amount" />
      @if (covers(details.value()?.availableCashAdvance, maxAmount)) {
        <p>
          @if (isCapped) {
            {{ 'private.cashAdvance.selectAmount.fiveThousandMaxLabel' | translate }}
          } @else {
            {{ 'private.cashAdvance.selectAmount.thirtyPercentMaxLabel_1' | translate }} {{ maxAmount.display }}
            {{ 'private.cashAdvance.selectAmount.thirtyPercentMaxLabel_2' | translate }}
          }
        </p>
      }
    </app-page>
  `,
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class CashAdvanceSelectAmountComponent {
  private readonly facade = inject(CashAdvanceFacade);

  /**
   * A template reaches only the members of its component, so the imported function is made one.
   */
  protected readonly covers = covers;
  protected readonly send = eventSender(privateCashAdvance);
  /**
   * Read once, when the page is created. Fields are filled in the order they are written, so this
   * has to stand above `maxAmount` and `form`, which are worked out from it.
   */
  protected readonly card = this.facade.selectedCard;
  /** Told only where it is less than what is available. */
  protected readonly maxAmount = amountOf(maxAdvanceOn(this.card));
  /**
   * Chooses between the text with the fixed cap and the one that names the amount. A card limit of
   * 10,000 gives a maximum of 3,000, which is below the cap, so the amount is named.
   */
  protected readonly isCapped = this.maxAmount.value === MOST_CASH_ADVANCE;
  protected readonly details = cardLoad(() => this.facade.loadDetails());
  protected readonly form = new CashAdvanceSelectAmountFormModel(this.facade.draft, maxAdvanceOn(this.card)).keepIn(
    this.facade.draft.entry,
  );
}
