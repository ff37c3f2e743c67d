/*
 * Lets the customer set an amount for each chosen number and asks the bank for a quote. The lines
 * are built once from the selected bills, each with a dropdown or a number field depending on the
 * operator, and the fields join the form in the constructor. Signals turn the field values back
 * into bills and a running total. Going on posts those bills through the facade, which keeps them
 * for the review once the bank has answered.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { BillDetail } from '#api/records/sadad/bills';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { TotalComponent } from '#shared/payments/total.component';
import { mobileNumber } from '#shared/wording/mobile-number';

import { totalToPay } from '../../bill-row';
import { privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { SadadRechargeFacade } from '../recharge.facade';

/** How much each number gets. */
@Component({
  selector: 'app-selected-accounts-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PayableRowComponent, QuiDropdownFieldModule, QuiNumberFieldModule, TotalComponent],
  template: `
    <app-page
      canCancel
      heading="private.sadadRecharge.selectedAccounts.title"
      lead="private.sadadRecharge.selectedAccounts.subtitle"
      nextText="common.buttons.next"
      [load]="[amounts, methods]"
      [form]="form"
      (next)="initiate.run()"
    >
      <app-total label="private.sadadRecharge.common.labels.total" [amount]="total()" />
      @for (line of lines; track $index) {
        <app-payable-row [item]="line.row" />
        @if (isChoice(line.field)) {
          <qui-dropdown-field [model]="line.field" />
        } @else {
          <qui-number-field thousandSeparator [model]="line.field" />
        }
      }
    </app-page>
  `,
  styles: 'app-payable-row { margin-block-end: calc(-1 * var(--space-4)); border: 0; }',
})
export class RechargeSelectedAccountsViewComponent {
  private readonly facade = inject(SadadRechargeFacade);
  /**
   * Read once with instant, so the translations must be loaded by now; a later change of language
   * does not reach it.
   */
  private readonly riyal: string = inject(TranslateService).instant('private.sadadRecharge.common.labels.sar');

  /**
   * Starts without controls, because the number of fields depends on how many numbers were chosen.
   */
  protected readonly form = new QuiFormModel();
  /**
   * Calls fieldFor, which reads the facade and the currency text, so both must be initialised
   * above.
   */
  protected readonly lines = this.facade.selectedBills.map((bill, index) => ({
    bill,
    row: { icon: 'mobile', title: bill.nickname, details: [mobileNumber(bill.subscription)] },
    field: this.fieldFor(bill, index),
  }));
  /**
   * A type guard, so that the template and the loader below can tell the two kinds of field apart
   * without a cast.
   */
  protected readonly isChoice = (field: unknown): field is QuiDropdownFieldModel<Amount, number> =>
    field instanceof QuiDropdownFieldModel;
  /**
   * Copies of the bills with the entered amounts; the bills in the facade stay as they are until a
   * quote arrives. An empty field counts as 0, so entries of 50 and nothing give a total of 50.
   */
  private readonly bills = computed(() =>
    this.lines.map(({ bill, field }) => new BillDetail({ ...bill, amount: amountOf(field.value ?? 0) })),
  );
  protected readonly total = computed(() => totalToPay(this.bills()));

  /**
   * The template shows nothing of its result. It is loaded because postSadadRecharge goes by the
   * payer when it asks for a method with enough funds.
   */
  protected readonly methods = pageLoad(() => this.facade.getFromAccount());
  /**
   * Every dropdown gets the same list. For operators without fixed values the list is empty and
   * there is no dropdown to fill.
   */
  protected readonly amounts = pageLoad(() =>
    this.facade
      .getFixedAmounts()
      .pipe(tap((amounts) => this.lines.forEach(({ field }) => this.isChoice(field) && field.setData(amounts)))),
  );
  protected readonly initiate = pageAction(() => this.facade.postSadadRecharge(this.bills()), {
    flow: privateSadadRecharge,
    next: 'reviewPayment',
  });

  constructor() {
    this.form.init();
    // Keyed by field id. The index in the id keeps the controls of two numbers from replacing each
    // other.
    this.form.addControl(Object.fromEntries(this.lines.map(({ field }) => [field.id, field])));
  }

  /**
   * The amount is undefined after startRecharge, so the field starts empty. Once a quote has been
   * made the selected bills carry their amounts, and a page built again starts from those.
   */
  private fieldFor({ amount }: BillDetail, index: number) {
    const common = {
      id: `amount-${index}`,
      label: translated('private.sadadRecharge.selectedAccounts.rechargeAmount'),
      defaultValue: amount?.value,
      validators: [QuiValidators.required, QuiValidators.greaterThan(0)],
    };
    return this.facade.hasFixedValues
      ? new QuiDropdownFieldModel<Amount, number>({
          ...common,
          emptyText: `0 ${this.riyal}`,
          textGetter: ({ value }) => `${value} ${this.riyal}`,
          // Unwraps the amount to a number, so that both kinds of field hold the same type of
          // value and the bills can read either. A missing value becomes 0, which greaterThan(0)
          // refuses.
          valueGetter: ({ value = 0 }) => value,
        })
      : new QuiNumberFieldModel({ ...common, decimals: 2, currency: this.riyal });
  }
}
