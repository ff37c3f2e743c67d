/*
 * Shows the account that the lookup of a QR code returns and saves it as a beneficiary under a
 * nickname of the customer's choice. The lookup supplies the bank and the number, the form
 * supplies the nickname, and the rows and the request are both derived from these two. The page
 * lets the customer go on only once there is an account. A successful save ends in the flow's
 * Success event.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { AddTransfersBeneficiaryFacade } from '../add-beneficiary.facade';
import { type NewBeneficiary } from '../add-beneficiary-body';
import { nicknameField } from './fields';

class QrCodeForm extends QuiFormModel {
  readonly textField = nicknameField('private.addTransfersBeneficiary.payWithIban.nickname');

  constructor() {
    super();
    // Fields of a subclass are set only after super() has returned, so the base constructor could
    // not see textField yet. By this point it exists.
    this.init();
  }
}

/** The account that a QR code stands for. Once saved, it waits in its tab to be activated. */
@Component({
  selector: 'app-qr-code-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, QuiTextFieldModule],
  template: `
    <app-page
      canCancel
      cancelEvent="back"
      heading="private.addTransfersBeneficiary.qrCode.payQR"
      failedText="private.addTransfersBeneficiary.qrCode.failed"
      nextText="private.addTransfersBeneficiary.add"
      [load]="account"
      [form]="form"
      [canGoOn]="!!account.value()"
      (next)="add.run()"
    >
      <app-detail-rows [rows]="rows()" />
      <qui-text-field data-test="nickname" [model]="form.textField" />
    </app-page>
  `,
})
export class QrCodeViewComponent {
  private readonly facade = inject(AddTransfersBeneficiaryFacade);

  protected readonly form = new QrCodeForm();
  protected readonly account = pageLoad(() => this.facade.qrCodeLookup$);
  /** The code doesn't tell the owner's name, so the nickname stands for it. */
  private readonly nickName = computed(() => this.form.textField.value.trim());
  /**
   * Until the account is there, the bank and the number are undefined and only the name row has
   * something to show, a dash for a blank nickname.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const account = this.account.value();
    return [
      {
        id: 'beneficiaryName',
        label: 'private.addTransfersBeneficiary.qrCode.beneficiaryName',
        value: this.nickName() || '–',
      },
      { label: 'private.addTransfersBeneficiary.qrCode.bankName', value: account?.bankName },
      {
        label: 'private.addTransfersBeneficiary.qrCode.beneficiaryAccountNumber',
        value: accountNumber(account?.iban ?? account?.accountNumber),
      },
    ];
  });
  protected readonly add = pageAction(() => this.facade.addBeneficiary(this.wanted()), { next: FlowEvents.Success });

  private wanted(): NewBeneficiary {
    const { accountNumber: number, addOrlaBeneficiary, bankName, iban } = this.account.value() ?? {};
    const nickName = this.nickName();
    // An ORLA account is sent by its number alone. Any other needs a name and an IBAN: with the
    // nickname " Rent ", no iban and the number 123, name and nickName are both "Rent" and iban is
    // "123".
    return addOrlaBeneficiary
      ? { kind: 'ORLA', nickName, number }
      : { kind: 'LOCAL', nickName, name: nickName, iban: iban ?? number, bank: { bankName } };
  }
}
