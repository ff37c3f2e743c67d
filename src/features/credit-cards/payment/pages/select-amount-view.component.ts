/*
 * Lets the customer choose how much to pay: a sum from the card's details or a typed number. Both
 * ways meet in the computed amount, which opens Next and is copied into the draft when the
 * customer goes on. The chosen kind lives in the draft, not in the page, so other steps leave it
 * alone and it is there on return.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Amount } from '#api/records/common/amount';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { PayingAccount } from '#shared/accounts/paying-account';
import { cardLoad } from '#shared/cards/card-load';
import { numberRule } from '#shared/forms/field-rule';
import { amountOf, covers } from '#shared/money/money';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CardPaymentFacade, type PaymentType } from '../card-payment.facade';

/**
 * Each field names the property of the loaded details that holds the sum, and type is what the
 * draft remembers. The const assertion keeps the literal names, which lets the template index the
 * details with preset.field. OTHER has no entry here, and the computed amount relies on that.
 */
const presets = [
  { type: 'MINIMUM', field: 'minimumDue', text: 'private.creditCardPayment.selectAmountView.zivPanel.minimumDue' },
  {
    type: 'STATEMENT',
    field: 'statementBalance',
    text: 'private.creditCardPayment.selectAmountView.zivPanel.lastStatementDue',
  },
  {
    type: 'BALANCE',
    field: 'balance',
    text: 'private.creditCardPayment.selectAmountView.zivPanel.fullOutstandingAmount',
  },
] as const;

class SelectAmountFormModel extends QuiFormModel {
  readonly otherAmount: QuiNumberFieldModel;

  constructor(payer: PayingAccount) {
    super();
    // One account must hold the whole value, as balances are not added up: with 300 and 500, a
    // value of 400 is held but 700 is not. Missing or empty accounts give false.
    const isHeld = (value: number) => !!payer.accounts()?.some(({ balance }) => covers(balance, value));
    this.otherAmount = new QuiNumberFieldModel({
      label: translated('private.creditCardPayment.selectAmountView.otherAmount'),
      currency: translated('common.units.riyal'),
      decimals: 2,
      validators: [
        QuiValidators.greaterThan(0),
        numberRule('noFunds', 'private.creditCardPayment.selectAmountView.noFunds', isHeld),
      ],
    });
    // Comes last because super() runs before otherAmount exists, so the base constructor could not
    // have set the field up.
    this.init();
  }
}

/** How much to pay: one of the sums that the bank names, or another. */
@Component({
  selector: 'app-credit-card-payment-select-amount-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChoicePanelComponent,
    CreditCardSummaryComponent,
    MoneyPipe,
    PageComponent,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      canGoBack="false"
      heading="private.creditCardPayment.selectAmountView.title"
      failedText="private.creditCards.details.failed"
      nextText="common.buttons.next"
      [load]="details"
      [form]="form"
      [canGoOn]="!!amount()"
      (next)="next()"
    >
      <app-credit-card-summary [card]="card" />
      @for (preset of presets; track preset.type) {
        @let sum = details.value()?.[preset.field];
        <app-choice-panel
          group="payment-type"
          [attr.data-test]="'pay-' + preset.type"
          [heading]="(sum | money) || '-'"
          [isDisabled]="!isPayable(sum)"
          [isChosen]="draft.selectedPaymentMethod() === preset.type"
          (chosen)="choose(preset.type)"
        >
          <p>{{ preset.text | translate }}</p>
        </app-choice-panel>
      }
      <qui-number-field
        thousandSeparator
        data-test="pay-OTHER"
        [model]="form.otherAmount"
        (focusin)="draft.selectedPaymentMethod.set('OTHER')"
      />
    </app-page>
  `,
})
export class CreditCardPaymentSelectAmountViewComponent {
  private readonly facade = inject(CardPaymentFacade);
  private readonly send = eventSender();

  protected readonly presets = presets;
  protected readonly card = this.facade.selectedCard;
  protected readonly draft = this.facade.draft;
  protected readonly details = cardLoad(() => this.facade.loadPaymentDetails());
  /**
   * Field initialisers run in order, so draft has to stand above this line.
   */
  protected readonly form = new SelectAmountFormModel(this.draft.payer).keepIn(this.draft.other);
  /**
   * A preset wins over a typed number. With STATEMENT chosen and a statementBalance of 1200, the
   * result is 1200; with OTHER and 50 typed, it is amountOf(50). An empty field, a typed 0 or
   * details that have not arrived give undefined, which keeps Next closed.
   */
  protected readonly amount = computed(() => {
    const preset = presets.find(({ type }) => type === this.draft.selectedPaymentMethod());
    const typed = this.form.otherAmount.value;
    return preset ? this.details.value()?.[preset.field] : typed ? amountOf(typed) : undefined;
  });

  /**
   * A missing sum counts as 0, so its panel is disabled, and so is a negative one: 0 and -20 both
   * give false.
   */
  protected isPayable(sum: Amount | undefined): boolean {
    return (sum?.value ?? 0) > 0;
  }

  /**
   * Choosing a panel resets the typed number, while focusing the field sets OTHER in the template,
   * so one way of paying replaces the other.
   */
  protected choose(type: PaymentType): void {
    this.form.resetFields();
    this.draft.selectedPaymentMethod.set(type);
  }

  protected next(): void {
    // Stored before the event goes out, because the next page reads paymentAmount while it is
    // being created.
    this.draft.paymentAmount = this.amount();
    this.send(FlowEvents.Next);
  }
}
