/*
 * Lets the customer look up an invoice by its number or enter a payer ID with a short name,
 * depending on the payment type chosen in the form. The form is built on the facade's draft. The
 * invoice path runs a search and leaves its result selected in the facade, while the payer path
 * only sends an event that leads to the review step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { withPrice } from '#shared/payments/with-price';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';
import { invoiceSearch } from '../../esal.types';
import { isPaid } from '../../invoices';
import { NewEsalPaymentFormModel } from './new-payment-form.model';

const { steps } = privateActivateEsal;

/** An invoice to look up by its number, or a payer ID to add. */
@Component({
  selector: 'app-new-esal-payment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiDropdownFieldModule, QuiTextFieldModule],
  template: `
    <app-page
      heading="private.esal.newPayment.title"
      lead="private.esal.newPayment.subtitle"
      nextText="private.esal.common.buttons.next"
      [form]="form"
      (next)="next()"
    >
      <qui-dropdown-field [model]="form.paymentType" />
      @if (form.paymentType.value === 'payer') {
        <qui-text-field [model]="form.inputPayer" />
        <qui-text-field [model]="form.shortName" />
      } @else if (form.paymentType.value === 'invoice') {
        <qui-text-field [model]="form.inputInvoice" />
      }
    </app-page>
  `,
})
export class NewEsalPaymentComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EsalFacade);
  private readonly translate = inject(TranslateService);

  /**
   * Field initializers run from top to bottom, so the facade has to be declared above the form.
   */
  protected readonly form = new NewEsalPaymentFormModel(this.facade.draft);
  private readonly search = pageAction(
    () => {
      // The number is read when the search runs, not when the page is created. The same request
      // object is stored beside the invoice it found.
      const request = invoiceSearch({ invoiceNumber: this.form.inputInvoice.value });
      return this.facade.searchEsalByInvoice(request).pipe(
        withPrice((found) => (isPaid(found) ? 0 : found.dueAmount), this.translate),
        tap((found) => this.facade.selectInvoices([found], request)),
      );
    },
    { flow: privateActivateEsal, next: 'newEsalYourInvoice' },
  );

  /**
   * Only 'invoice' starts a search. With any other type the flow moves on at once, without a
   * request from this page.
   */
  protected next(): void {
    if (this.form.paymentType.value === 'invoice') this.search.run();
    else this.activeFlow.sendEvent({ name: steps.newEsalReview });
  }
}
