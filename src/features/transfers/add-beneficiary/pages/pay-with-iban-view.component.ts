/*
 * Looks up the bank behind an IBAN, asks for the owner's name and then saves the person or
 * prepares a single payment. Whether the IBAN starts with SA decides nearly everything: which
 * lookup runs, whether an address is asked for and whether saving is optional. The lookup's result
 * is used three times, for the bank's row, for the remitter sent along and to choose the branch in
 * next. Saving ends in Success and so in verification, while paying once puts an unsaved
 * beneficiary into the transfer's draft and goes to the review.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, of, tap } from 'rxjs';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { breakableNumber } from '#shared/wording/account-number';

import { UpdateInternationalAddressPopupComponent } from '../../beneficiaries/update-international-address-popup.component';
import { BENEFICIARY_FIELD_LENGTHS } from '../../beneficiary-facts';
import { TransfersFacade } from '../../transfers.facade';
import { ibanInstantPaymentOptions } from '../../transfers.options';
import { AddTransfersBeneficiaryFacade } from '../add-beneficiary.facade';
import { privateAddBeneficiary } from '../add-beneficiary.flow-names';
import { type NewBeneficiary } from '../add-beneficiary-body';
import { nicknameField, requiredText } from './fields';

/**
 * Two fields depend on others: the address is used only for an IBAN from abroad, the nickname only
 * while saving is ticked. They are disabled when not needed, so that an empty one does not block
 * the form.
 */
class PayWithIbanFormModel extends QuiFormModel {
  readonly beneficiaryName = requiredText(
    'private.addTransfersBeneficiary.payWithIban.beneficiaryName',
    BENEFICIARY_FIELD_LENGTHS.name,
  );
  readonly address = requiredText(
    'private.addTransfersBeneficiary.payWithIban.address',
    BENEFICIARY_FIELD_LENGTHS.address,
  );
  readonly saveBeneficiary = new QuiCheckboxFieldModel({
    label: translated('private.addTransfersBeneficiary.payWithIban.saveBeneficiary'),
  });
  readonly nickname = nicknameField('private.addTransfersBeneficiary.payWithIban.nickname');

  constructor(isLocal: boolean) {
    super();
    this.address.disabled = isLocal;
    // Off to begin with, to match the unticked box; the subscription below then follows the tick.
    this.nickname.disabled = true;
    this.init();
    this.saveBeneficiary.valueChange$.subscribe((isTicked) => (this.nickname.disabled = !isTicked));
  }

  /** The customer has no choice here. */
  lockSaving(isSaved: boolean): void {
    this.saveBeneficiary.value = isSaved;
    this.saveBeneficiary.disabled = true;
    // Set directly, so the nickname is right even if the box already had this value and nothing
    // changed.
    this.nickname.disabled = !isSaved;
  }
}

/** The bank of an IBAN and the name of its owner, who is then saved or paid once. */
@Component({
  selector: 'app-pay-with-iban-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    PageComponent,
    QuiCheckboxFieldModule,
    QuiTextFieldModule,
    TranslatePipe,
    UpdateInternationalAddressPopupComponent,
  ],
  template: `
    <app-page
      heading="private.addTransfersBeneficiary.payWithIban.title"
      failedText="private.addTransfersBeneficiary.bankFailed"
      nextText="common.buttons.next"
      [load]="lookup"
      [form]="form"
      (next)="next()"
    >
      <p lead>
        {{ 'private.addTransfersBeneficiary.payWithIban.subtitle' | translate: { value: groupedIban } }}
      </p>
      <app-detail-rows [rows]="rows()" />
      <qui-text-field data-test="name" [model]="form.beneficiaryName" />
      @if (!isLocal) {
        <qui-text-field data-test="address" [model]="form.address" />
      }
      <qui-checkbox-field data-test="save" [model]="form.saveBeneficiary" />
      @if (form.saveBeneficiary.value) {
        <qui-text-field data-test="nickname" [model]="form.nickname" />
      }
    </app-page>
    <app-update-international-address-popup />
  `,
  styles: 'p { overflow-wrap: anywhere; }',
})
export class PayWithIbanViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly draft = inject(TransfersFacade).draft;
  private readonly facade = inject(AddTransfersBeneficiaryFacade);
  private readonly internationalAddressPopup = viewChild.required(UpdateInternationalAddressPopupComponent);

  /**
   * The fields from here down build on one another: the IBAN gives isLocal, which the form and the
   * lookup need. Their order matters.
   */
  private readonly iban = this.facade.beneficiary;
  protected readonly groupedIban = breakableNumber(this.iban);
  protected readonly isLocal = this.iban.startsWith('SA');
  /**
   * The kept details are put in here, before the constructor runs, so a lock set there wins over
   * an earlier choice of the customer.
   */
  protected readonly form = new PayWithIbanFormModel(this.isLocal).keepIn(this.facade.details);
  /**
   * forkJoin waits for all three parts, and the one that does not apply is filled with undefined
   * so that the others can still come through. If one part fails, the whole load fails. A local
   * answer with addOrlaBeneficiary set unticks and locks the box.
   */
  protected readonly lookup = pageLoad(() =>
    forkJoin({
      local: this.isLocal
        ? this.facade
            .loadLocalBankInfoByIban()
            .pipe(tap(({ addOrlaBeneficiary }) => addOrlaBeneficiary && this.form.lockSaving(false)))
        : of(undefined),
      abroad: this.isLocal ? of(undefined) : this.facade.loadMatchingBanks('IBAN'),
      remitter: this.facade.loadRemitterDetails(),
    }),
  );
  /**
   * Empty until the lookup has answered. Only one of the two banks can be set, so the order of the
   * fallback does not matter.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const { local, abroad } = this.lookup.value() ?? {};
    return [
      {
        label: 'private.addTransfersBeneficiary.payWithIban.bankName',
        value: local?.bankName ?? abroad?.institutionName,
      },
    ];
  });
  /**
   * The remitter is read when the save runs, not when this field is created, because the lookup
   * has no value yet at that point.
   */
  private readonly save = pageAction(
    (wanted: NewBeneficiary) => this.facade.addBeneficiary(wanted, this.lookup.value()?.remitter),
    { next: FlowEvents.Success },
  );

  constructor() {
    // Paying once needs at least one available instant payment option.
    const canPayOnce = inject(MenuOptionsFacade).getAvailableFeatures(ibanInstantPaymentOptions).length > 0;
    // An IBAN from abroad, or a local one without such an option, can only be saved, so the box is
    // ticked and locked.
    if (!this.isLocal || !canPayOnce) this.form.lockSaving(true);
  }

  protected next(): void {
    // If the lookup has given no bank, none of the branches below applies and nothing is sent.
    const { local, abroad } = this.lookup.value() ?? {};
    const { iban, form } = this;
    const person = { iban, name: form.beneficiaryName.value.trim(), nickName: form.nickname.value.trim() };
    if (abroad) {
      // The first two characters of an IBAN are its country code, so one that begins with DE gives
      // the country DE. The currency is that of the transfer, or undefined when no amount is set.
      const place = {
        address: form.address.value.trim(),
        country: iban.slice(0, 2),
        currency: this.draft.paymentAmount()?.currency,
      };
      // The save waits for the popup's address check to emit; until then nothing is sent to the
      // bank.
      this.internationalAddressPopup()
        .validateAddress()
        .subscribe(() => this.save.run({ kind: 'INTL', ...person, ...place, bank: abroad }));
    } else if (local && form.saveBeneficiary.value) {
      // No address goes along here, since the field is disabled for a local IBAN.
      this.save.run({ kind: 'LOCAL', ...person, bank: local });
    } else if (local) {
      // Paid once, so the beneficiary exists only in the draft. It has to be chosen before the
      // event below opens the review.
      this.draft.choose(
        new Beneficiary({
          type: 'IPS',
          iban,
          name: person.name,
          bankId: local.localBankCode,
          bankName: local.bankName,
        }),
      );
      // Not Success, because that would lead to the verification of a beneficiary who was never
      // saved.
      this.activeFlow.sendEvent({ name: privateAddBeneficiary.steps.payWithIbanIps });
    }
  }
}
