/*
 * Lets the customer choose what pays the selected invoices, and how much of each. Payer, total and
 * invoices all live in the facade, so a change in the amount rows reaches the total and the method
 * selection without any wiring here. Going on sends only an event, since the summary reads the
 * same facade.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { PaymentMethodComponent } from '#shared/payments/payment-method.component';
import { TotalComponent } from '#shared/payments/total.component';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';
import { InvoiceEditAmountComponent } from './invoice-amounts.component';
import { invoiceMethodOptions } from './invoice-texts';

/** How much is paid of the chosen invoices, and from where. */
@Component({
  selector: 'app-invoice-payment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InvoiceEditAmountComponent, PageComponent, PaymentMethodComponent, TotalComponent],
  template: `
    <app-page
      heading="private.esal.invoicePayment.title"
      lead="private.esal.invoicePayment.subtitle"
      nextText="private.esal.invoicePayment.buttons.next"
      [load]="methods"
      (next)="next()"
    >
      <app-total label="private.esal.common.total" [amount]="total()" />
      <app-account-selection [options]="methodOptions" [payer]="payer" [amount]="total()" />
      <app-invoice-edit-amount />
    </app-page>
  `,
})
export class InvoicePaymentComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EsalFacade);
  /**
   * Not a required child: it may be absent when the methods arrive, and the question mark below
   * then skips the warning.
   */
  private readonly method = viewChild(PaymentMethodComponent);

  /**
   * A copy of the shared options with its own label. Changing the shared object instead would
   * alter the summary page too.
   */
  protected readonly methodOptions = {
    ...invoiceMethodOptions,
    label: 'private.esal.invoicePayment.from',
    warnsAtOnce: true,
  };
  protected readonly payer = this.facade.payer;
  protected readonly total = this.facade.totalInvoiceAmount;
  /**
   * The warning is asked for only after a successful load, because tap runs on a result and not on
   * an error.
   */
  protected readonly methods = pageLoad(() => this.facade.loadPaymentMethods().pipe(tap(() => this.method()?.warn())));

  protected next(): void {
    this.activeFlow.sendEvent({ name: privateActivateEsal.steps.invoicePaymentSummary });
  }
}
