/*
 * Offers a sheet with one text field for the nickname of a saved item. A parent calls `open` with
 * the record; the sheet's save button and the form's submit both lead to `submitNewShortName`,
 * which runs `save` if the field is valid. When the answer arrives, the sheet closes and `renamed`
 * tells the parent.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { BillDetail } from '#api/records/sadad/bills';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { type QuiValidator } from '#kit/forms/models/validation';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { pageAction } from '#shared/page/page-action';
import { shortNameRules } from '#shared/payments/short-name-rules';

import { BillPaymentFacade } from './bills/bill-payment.facade';

const LONGEST_NAME = 30;

/** Renames a saved bill or mobile number. The list gets the new name only once the bank has stored it. */
@Component({
  selector: 'app-edit-short-name-component, app-mobile-edit-short-name-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiFormModule, QuiTextFieldModule, TranslatePipe],
  template: `
    <app-generic-hub-container
      top="44px"
      heading="private.billPayment.billPaymentDashboard.editShortName.title"
      headerContentRight="common.buttons.save"
      [isValid]="shortName.getValid()"
      (next)="submitNewShortName()"
    >
      @if (sheet().isOpen()) {
        <qui-form (submit)="submitNewShortName()">
          <qui-text-field [model]="shortName" (input)="shortName.showErrorsInView()" />
        </qui-form>
        <p>{{ 'private.billPayment.billPaymentDashboard.editShortName.description' | translate }}</p>
      }
    </app-generic-hub-container>
  `,
  styles: 'p { padding-block: var(--space-2); color: var(--ink-600); font-size: var(--text-s); }',
})
export class ShortNameSheetComponent {
  private readonly facade = inject(BillPaymentFacade);
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly renamed = output();

  /**
   * Starts as an empty record, so `save` needs no null check; `open` replaces it before the sheet
   * appears.
   */
  private bill = new BillDetail();
  protected readonly shortName = new QuiTextFieldModel({
    id: 'shortName',
    label: translated('private.billPayment.billPaymentDashboard.item.short_name'),
  });
  /**
   * The function reads the bill and the field when it runs, so this one action serves whichever
   * bill was opened last. Spaces at the ends are cut off: `' Home '` is sent as `Home`.
   */
  private readonly save = pageAction(() => this.facade.postUpdateNickname(this.bill, this.shortName.value.trim()), {
    next: () => {
      this.sheet().closeHub();
      this.renamed.emit();
    },
  });

  constructor() {
    // The model is created by this component, so it has to be disposed of along with it.
    inject(DestroyRef).onDestroy(() => this.shortName.dispose());
  }

  open(bill: BillDetail, ...rules: QuiValidator[]): void {
    this.bill = bill;
    // Set at each opening, because the extra rules come from the caller and can differ from one
    // bill to the next.
    this.shortName.setValidators([...shortNameRules(LONGEST_NAME), ...rules]);
    // Comes before the value is filled in, since a reset afterwards could wipe the nickname again.
    this.shortName.resetField();
    this.shortName.value = bill.nickname ?? '';
    this.sheet().openHub();
  }

  protected submitNewShortName(): void {
    // Shows the errors first, so that a submit with an invalid name explains itself instead of
    // doing nothing visible.
    this.shortName.showErrorsInView();
    if (this.shortName.getValid()) this.save.run();
  }
}
