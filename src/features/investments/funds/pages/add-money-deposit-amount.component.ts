/*
 * Takes the amount of the deposit, shows what it comes to in the cash account's currency, and
 * posts it for a quote. Before posting, the entry is compared with today's limit; if it is too
 * high, the sheet opens with a smaller offer and the posting waits until the customer continues
 * there. Both ways end in the same action, which reads the amount from the page's own form, so the
 * sheet has to write its figure back first.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { offerInsteadOf, rateRow } from '../deposit-figures';
import { OrlacInvestmentFacade } from '../orlac-investment.facade';
import { DepositAmountFormModel } from './deposit-amount-form.model';

/** How much. Above the daily limit a sheet offers what is still possible today. */
@Component({
  selector: 'app-add-money-deposit-amount',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericHubContainerComponent,
    PageComponent,
    QuiButtonModule,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  templateUrl: './add-money-deposit-amount.component.html',
  styles: '.reason { margin-block: var(--space-2) var(--space-4); color: var(--ink-600); }',
})
export class AddMoneyDepositAmountComponent {
  private readonly facade = inject(OrlacInvestmentFacade);
  private readonly wording = inject(Wording);
  private readonly limitSheet = viewChild.required(GenericHubContainerComponent);
  private readonly equalsText = inject(TranslateService).instant(
    'private.orlacInvestment.addMoneyDepositAmount.equals',
  );
  private readonly balance = this.facade.payer.account()?.balance;
  /**
   * Left undefined when both accounts share a currency; the rows for the rate and the converted
   * amount then have no value.
   */
  private readonly quote = this.facade.hasCurrencyConversion ? this.facade.capitalTransfer : undefined;

  protected readonly unit = this.wording.unit(this.balance?.currency);
  /**
   * Tied to the facade's draft, whose amount debitAmount falls back on. The sheet's form below is
   * not.
   */
  protected readonly form = new DepositAmountFormModel(
    'private.orlacInvestment.addMoneyReview.labels.amount',
    this.unit,
  ).keepIn(this.facade.draft);
  protected readonly dailyLimitForm = new DepositAmountFormModel(
    'private.orlacInvestment.dailyLimitExceededHub.availableToday',
    this.unit,
  );
  protected readonly limit = pageLoad(() => this.facade.getLimit());
  protected readonly offer = signal<Amount | undefined>(undefined);
  private readonly post = pageAction(() => this.facade.postCapitaltransfers(this.form.amount.value), {
    next: FlowEvents.Next,
  });

  protected readonly rows = computed((): DetailRow[] => {
    const rate = this.quote?.crossCurrencyDeal?.rateOriginAmount?.rateFinalAmount;
    // An entry of 100 at a rate of 0.266667 gives 26.6667 in the rate's currency. An empty or
    // negative entry counts as 0, while a missing rate gives no amount at all.
    const converted =
      rate?.value === undefined
        ? undefined
        : amountOf(Math.max(0, this.form.amount.value ?? 0) * rate.value, rate.currency);
    return [
      {
        label: 'private.orlacInvestment.addMoneyChooseAccount.balance',
        value: this.facade.payer.account()?.hideBalance ? null : this.balance,
      },
      rateRow(this.quote, this.wording, this.equalsText),
      {
        id: 'converted',
        label: 'private.orlacInvestment.addMoneyReview.labels.depositAmount',
        value: converted,
        isTotal: true,
      },
    ];
  });

  constructor() {
    inject(DestroyRef).onDestroy(() => this.dailyLimitForm.dispose());
  }

  protected initializeTransfer(): void {
    const available = this.limit.value()?.availableLimit;
    // With an entry of 150, a limit of 100 and a balance of 80, the offer is 80. An entry of 100
    // is within the limit and gets none, whatever the balance.
    const offer = offerInsteadOf(
      amountOf(this.form.amount.value ?? 0, this.balance?.currency),
      available,
      this.balance,
    );
    // There is also no offer while the limit is unknown or in another currency; the entry is then
    // posted as it is.
    if (!offer) return this.post.run();
    this.offer.set(offer);
    this.dailyLimitForm.amount.maxNumber = offer.value;
    // Both forms take the offer, so the page already shows the lower amount behind the sheet.
    this.dailyLimitForm.amount.value = this.form.amount.value = offer.value;
    this.limitSheet().openHub();
  }

  protected continueDailyLimitExceeded(): void {
    // The figure may have been changed in the sheet, and post reads only this form.
    this.form.amount.value = this.dailyLimitForm.amount.value;
    this.limitSheet().closeHub();
    this.post.run();
  }
}
