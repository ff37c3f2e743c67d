/*
 * Asks for the paying account and the amount of a top-up, and sends it. The chosen account lives
 * in the facade's payer, the typed number in the form; amount joins the two, and the button text,
 * the check that the account covers the sum and the request all read from it. The currency of the
 * account in turn sets the unit shown in the number field.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject, untracked } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { AmountComponent } from '#shared/money/amount.component';
import { RIYAL } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { Wording } from '#shared/wording/wording';

import { toCardModel } from '../../cards.types';
import { MAX_TOP_UP, PrepaidCardTopUpFacade } from '../prepaid-card-top-up.facade';

class TopUpFormModel extends QuiFormModel {
  /**
   * The amount is required and must be above 0, with MAX_TOP_UP as the field's upper limit: 0 is
   * refused, 1 passes.
   */
  readonly amount = new QuiNumberFieldModel({
    id: 'amount',
    label: translated('private.prepaid_card_top_up.fields.amount'),
    maxNumber: MAX_TOP_UP,
    validators: [QuiValidators.required, QuiValidators.greaterThan(0)],
  });

  constructor() {
    super();
    // Called here and not by the base constructor, because amount is only assigned once super()
    // has returned.
    this.init();
  }
}

/** From which account, and how much. */
@Component({
  selector: 'app-prepaid-card-top-up-init-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    CardSummaryComponent,
    PageComponent,
    PayingAccountComponent,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      canGoBack="false"
      cancelEvent="back"
      cancelText="private.prepaid_card_top_up.actions.close"
      heading="private.prepaid_card_top_up.init_title"
      lead="private.prepaid_card_top_up.init_sub_title"
      [nextText]="'private.prepaid_card_top_up.actions.topUp' | translate: { amount: typedSum() }"
      [load]="accounts"
      [form]="form"
      [canGoOn]="payer.covers(amount())"
      (next)="topUp.run()"
    >
      <app-card-summary [card]="card"><app-amount [amount]="balance" /></app-card-summary>
      <app-paying-account
        label="private.prepaid_card_top_up.fields.from"
        noneText="private.prepaid_card_top_up.fields.search_account_empty_ext"
        [model]="payer"
        [amount]="amount()"
      />
      <qui-number-field thousandSeparator [model]="form.amount" />
      <p>
        {{ 'private.prepaid_card_top_up.fields.amountHelperText' | translate: { amount: maxAmount, currency: unit() } }}
      </p>
    </app-page>
  `,
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class PrepaidCardTopUpInitViewComponent {
  private readonly facade = inject(PrepaidCardTopUpFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  protected readonly card = this.facade.selectedCard;
  protected readonly balance = toCardModel(this.card).balance;
  /**
   * Shared with the facade, so the account chosen here is the one the request and the success page
   * use.
   */
  protected readonly payer = this.facade.payer;
  protected readonly form = new TopUpFormModel();
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
  /**
   * An empty field counts as 0, and the currency follows the chosen account. With 250 typed, this
   * is 250 in that account's currency.
   */
  protected readonly amount = computed(() => this.facade.amountOf(this.form.amount.value));
  /**
   * Stays empty for 0, so the button shows no sum until there is one to pay.
   */
  protected readonly typedSum = computed(() => (this.amount().value ? this.wording.money(this.amount()) : ''));
  /**
   * Gives "5,000". The locale is fixed, so the Arabic page shows the same digits and separator.
   */
  protected readonly maxAmount = MAX_TOP_UP.toLocaleString('en-US');
  /**
   * Riyals take their unit from this feature's own texts; other currencies use the general
   * wording.
   */
  protected readonly unit = computed(() => {
    const { currency } = this.amount();
    return currency === RIYAL
      ? this.translate.instant('private.prepaid_card_top_up.commons.currency')
      : this.wording.unit(currency);
  });
  /**
   * The amount is read when the action runs, so the request carries what is typed at that moment.
   */
  protected readonly topUp = pageAction(() => this.facade.doCreatePrepaidCardTopUp(this.amount()), {
    next: FlowEvents.Next,
  });

  constructor() {
    // Copies the unit into the field at first and again whenever it changes, as when an account in
    // another currency is chosen. The write is untracked so that signals read by the model's
    // setter don't become triggers of this effect.
    effect(() => {
      const unit = this.unit();
      untracked(() => (this.form.amount.currency = unit));
    });
  }
}
