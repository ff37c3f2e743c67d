/*
 * Takes the amount and currency of a transfer and hands both to the shared draft before the flow
 * moves on. The form and the chosen currency start from what the draft already holds, so a second
 * visit shows the earlier entry. Choosing a currency reruns the rate load, and the converted sum
 * follows from that rate and the typed amount. Only goToBeneficiarySelection writes to the draft
 * here; close sends the flow back and leaves the draft as it was.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { PaymentSourceComponent } from '#shared/accounts/payment-source.component';
import { AmountComponent } from '#shared/money/amount.component';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { Wording } from '#shared/wording/wording';

import { TransferQuotesFacade } from '../../transfer-quotes.facade';
import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';
import { CurrencyPickerComponent } from './currency-picker.component';
import { TransferChangesHubComponent } from './transfer-changes-hub.component';

class AmountPageForm extends QuiFormModel {
  /**
   * An empty field fails the required rule and 0 fails greaterThan(0), so the form is valid only
   * with a sum above zero.
   */
  readonly amount = new QuiNumberFieldModel({
    label: translated('private.transfers.confirm.common.amount'),
    placeholder: '0',
    decimals: 2,
    validators: [QuiValidators.required, QuiValidators.greaterThan(0)],
  });

  constructor(amount?: number) {
    super();
    // On a first visit the draft has no amount and this is undefined, which the required rule
    // counts as missing.
    this.amount.value = amount;
    this.init();
  }
}

/** How much, and in which currency. */
@Component({
  selector: 'app-amount-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    AmountComponent,
    CurrencyPickerComponent,
    MissingContentComponent,
    PageComponent,
    PaymentSourceComponent,
    QuiNumberFieldModule,
    TransferChangesHubComponent,
    TranslatePipe,
  ],
  templateUrl: './amount-page.component.html',
  styleUrl: './amount-page.component.scss',
})
export class AmountPageComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TransfersFacade);
  private readonly quotes = inject(TransferQuotesFacade);
  private readonly draft = this.facade.draft;
  protected readonly wording = inject(Wording);

  protected readonly form = new AmountPageForm(this.draft.paymentAmount()?.value);
  /** How many characters the amount takes. */
  protected readonly length = computed(() => amountOf(this.form.amount.value ?? 0).display?.length);
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
  protected readonly account = this.draft.payer.account;
  /**
   * A copy taken once, when the page is created. It stays undefined until the customer picks a
   * currency, unless the draft brought one along.
   */
  protected readonly chosenCurrency = signal(this.draft.paymentAmount()?.currency);
  /**
   * An explicit choice wins over the account's currency: with a EUR account and no choice this is
   * EUR, and after USD is picked it stays USD even if the account changes. It may name
   * defaultCurrency, declared below, because a computed runs on its first read and not when it is
   * created.
   */
  protected readonly currency = computed(() => this.chosenCurrency() ?? this.defaultCurrency());
  protected readonly defaultCurrency = computed(() => this.account()?.currency?.currency);

  /**
   * Lazy, so this class starts it with retry. There is nothing to ask for while the account or
   * currency is unknown, or when both currencies are the same.
   */
  protected readonly rate = pageLoad(
    () => {
      const [account, currency] = [this.account(), this.currency()];
      return account && currency && currency !== this.defaultCurrency()
        ? this.quotes.loadRate(account, currency)
        : EMPTY;
    },
    { isLazy: true },
  );
  protected readonly converted = computed(() => {
    const rate = this.rate.value()?.value;
    // The rate turns the chosen currency into the account's: 200 at a rate of 0.5 gives 100.
    // Without a rate the result is undefined rather than a sum of 0.
    return rate ? amountOf((this.form.amount.value ?? 0) * rate, this.defaultCurrency()) : undefined;
  });

  constructor() {
    // A currency kept from an earlier visit needs its rate straight away. Without one the
    // account's own currency applies, which takes no rate.
    if (this.chosenCurrency()) this.rate.retry();
  }

  protected selectCurrency(code: string): void {
    this.chosenCurrency.set(code);
    // Must follow the set, because the loader reads the currency when it runs and would otherwise
    // ask for the previous one.
    this.rate.retry();
  }

  protected goToBeneficiarySelection(): void {
    // The draft is filled before the event goes out, so that the next step finds the amount
    // already there.
    this.draft.paymentAmount.set(amountOf(this.form.amount.value ?? 0, this.currency()));
    this.activeFlow.sendEvent({ name: privateTransfers.steps.beneficiarySelection });
  }

  protected close(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
