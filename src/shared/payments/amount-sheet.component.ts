/*
 * Lets the customer type a new amount for one payable item and hands it back through a callback.
 * The parent calls `open` with a request, which sets up the one field model that all openings
 * share and then opens the sheet. The header button and the form's own submit both end in
 * `submit`, which calls the request's `apply` and closes the sheet only when the field is valid.
 * Nothing is returned or emitted, so a sheet that is closed any other way leaves the item's amount
 * alone.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, signal, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidator } from '#kit/forms/models/validation';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { amountOf } from '../money/money';
import { type Payable } from './payable';
import { PayableRowComponent } from './payable-row.component';

export interface AmountRequest {
  readonly item: Payable;
  /** What is to be paid so far. */
  readonly amount?: number;
  /**
   * Checked in addition to the two rules that `open` sets itself: an amount must be there and be
   * greater than 0.
   */
  readonly limits: readonly QuiValidator[];
  /** A finished text below the field. */
  readonly hint?: string;
  /**
   * Called with a valid amount only, and before the sheet closes.
   */
  readonly apply: (amount: Amount) => void;
}

/** Changes how much is paid of a bill or an invoice. Texts are keys. */
@Component({
  selector: 'app-amount-sheet, app-bill-edit-amount',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, LabelPipe, PayableRowComponent, QuiFormModule, QuiNumberFieldModule],
  template: `
    <app-generic-hub-container
      top="44px"
      [headerContentLeft]="cancelText() | label"
      [headerContentRight]="doneText()"
      [heading]="heading()"
      [isValid]="amountToPay.getValid()"
      (next)="submit()"
    >
      @if (sheet().isOpen() && request(); as request) {
        <qui-form (submit)="submit()">
          <div class="content">
            <p>{{ lead() | label }}</p>
            <app-payable-row [item]="request.item" />
            <qui-number-field thousandSeparator [model]="amountToPay" (input)="amountToPay.showErrorsInView()" />
            @if (request.hint) {
              <small>{{ request.hint }}</small>
            }
          </div>
        </qui-form>
      }
    </app-generic-hub-container>
  `,
  styleUrl: './sheet-content.scss',
})
export class AmountSheetComponent {
  private readonly translate = inject(TranslateService);
  /**
   * A required view child can't be read before the view has been created, so `open` must not be
   * called from the parent's constructor.
   */
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly heading = input.required<string>();
  readonly lead = input.required<string>();
  readonly label = input.required<string>();
  readonly placeholder = input.required<string>();
  readonly currency = input.required<string>();
  readonly cancelText = input('common.buttons.cancel');
  readonly doneText = input('common.buttons.done');

  protected readonly request = signal<AmountRequest | undefined>(undefined);
  protected readonly amountToPay = new QuiNumberFieldModel({ id: 'editAmount', decimals: 2 });

  constructor() {
    // The model is made here with `new`, not by the injector, so the component has to dispose of
    // it itself.
    inject(DestroyRef).onDestroy(() => this.amountToPay.dispose());
  }

  open(request: AmountRequest): void {
    this.request.set(request);
    // The three texts are translated once for each opening. A change of an input or of the
    // language shows the next time the sheet opens.
    this.amountToPay.label = this.translate.instant(this.label());
    this.amountToPay.placeholder = this.translate.instant(this.placeholder());
    this.amountToPay.currency = this.translate.instant(this.currency());
    // Replaces the validators of the previous request, whose limits belonged to another item. With
    // an upper limit of 200, an entry of 250 keeps the sheet open and `apply` is not called.
    this.amountToPay.setValidators([QuiValidators.required, QuiValidators.greaterThan(0), ...request.limits]);
    this.amountToPay.resetField();
    // Set after the reset, so that the field starts with this request's amount and not with what
    // was typed for the previous one.
    this.amountToPay.value = request.amount;
    this.sheet().openHub();
  }

  protected submit(): void {
    // Shows the errors before the check, so that a refused submit also tells the customer why the
    // sheet stays open.
    this.amountToPay.showErrorsInView();
    if (!this.amountToPay.getValid()) return;
    this.request()?.apply(amountOf(this.amountToPay.value ?? 0));
    this.sheet().closeHub();
  }
}
