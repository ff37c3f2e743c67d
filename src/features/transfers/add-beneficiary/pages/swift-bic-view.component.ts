/*
 * Collects the details of a beneficiary abroad and saves them together with the bank found for the
 * SWIFT code. One load brings the bank, the remitter's details and the choices for country and
 * currency, and fills the two selectors on its way. Going on takes the form's values and the bank,
 * lets the address popup have its say, and only then runs the save. The remitter's details skip
 * the form and are passed to the facade beside the new beneficiary.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { forkJoin, tap } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { BeneficiaryCountryDto } from '#api/records/transfers/beneficiaries';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { cleanedBy } from '#kit/forms/typing/text-format';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { UpdateInternationalAddressPopupComponent } from '../../beneficiaries/update-international-address-popup.component';
import { BENEFICIARY_FIELD_LENGTHS } from '../../beneficiary-facts';
import { TransferQuotesFacade } from '../../transfer-quotes.facade';
import { AddTransfersBeneficiaryFacade } from '../add-beneficiary.facade';
import { type NewBeneficiary } from '../add-beneficiary-body';
import { nicknameField, requiredText } from './fields';

const ACCOUNT_NUMBER_LENGTH = 34;

/**
 * Compares by the rules of the user's locale, so accented letters don't end up behind Z. A country
 * without a name counts as an empty text and comes first.
 */
const byName = ({ countryName: one = '' }: BeneficiaryCountryDto, { countryName: other = '' }: BeneficiaryCountryDto) =>
  one.localeCompare(other);

class SwiftBicFormModel extends QuiFormModel {
  readonly accountNumber = requiredText(
    'private.addTransfersBeneficiary.swiftBic.accountNumber',
    ACCOUNT_NUMBER_LENGTH,
  );
  readonly beneficiaryName = requiredText(
    'private.addTransfersBeneficiary.swiftBic.beneficiaryName',
    BENEFICIARY_FIELD_LENGTHS.name,
  );
  readonly address = requiredText(
    'private.addTransfersBeneficiary.swiftBic.address',
    BENEFICIARY_FIELD_LENGTHS.address,
  );
  /**
   * Built without a validator of its own, as is remitterAddress, whereas country and currency
   * carry the required one.
   */
  readonly beneficiaryCity = new QuiTextFieldModel({
    label: translated('private.addTransfersBeneficiary.swiftBic.beneficiaryCity'),
  });
  readonly nickname = nicknameField('private.addTransfersBeneficiary.swiftBic.nickname');
  readonly remitterAddress = new QuiTextFieldModel({
    label: translated('private.addTransfersBeneficiary.swiftBic.remitterAddress'),
  });
  /**
   * The options are whole country records: the name is what is shown and searched, the code is
   * what the field yields as its value. The list is empty of data until the page's load calls
   * setData.
   */
  readonly country = new QuiAutocompleteFieldModel<BeneficiaryCountryDto, string>({
    label: translated('private.addTransfersBeneficiary.swiftBic.country'),
    textGetter: ({ countryName = '' }) => countryName,
    valueGetter: ({ countryCode = '' }) => countryCode,
    searchBy: 'countryName',
    validators: [QuiValidators.required],
  });
  readonly currency = new QuiAutocompleteFieldModel<KeyDescriptionResponse, string>({
    label: translated('private.addTransfersBeneficiary.swiftBic.currency'),
    textGetter: ({ description = '' }) => description,
    valueGetter: ({ key = '' }) => key,
    searchBy: 'description',
    validators: [QuiValidators.required],
  });

  constructor() {
    super();
    // Has to come after super(), since the fields above are set only once the base constructor has
    // finished.
    this.init();
  }
}

/** Somebody abroad, by the SWIFT code of their bank and their account number. */
@Component({
  selector: 'app-swift-bic-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    PageComponent,
    QuiTextFieldModule,
    SelectorHubModule,
    UpdateInternationalAddressPopupComponent,
  ],
  template: `
    <app-page
      canCancel
      cancelEvent="back"
      heading="private.addTransfersBeneficiary.payWithIban.title"
      failedText="private.addTransfersBeneficiary.bankFailed"
      nextText="common.buttons.next"
      [load]="lookup"
      [form]="form"
      (next)="next()"
    >
      <app-detail-rows [rows]="rows()" />
      <qui-text-field
        class="qui-form-field--ltr"
        data-test="account-number"
        [textFormat]="accountFormat"
        [model]="form.accountNumber"
      />
      <qui-text-field data-test="name" [model]="form.beneficiaryName" />
      <qui-text-field data-test="address" [model]="form.address" />
      <qui-text-field data-test="city" [model]="form.beneficiaryCity" />
      <qui-text-field data-test="nickname" [model]="form.nickname" />
      <qui-text-field data-test="remitter-address" [model]="form.remitterAddress" />
      <app-selector-hub data-test="country" [model]="form.country" />
      <app-selector-hub data-test="payee-currency" [model]="form.currency" />
    </app-page>
    <app-update-international-address-popup />
  `,
})
export class SwiftBicViewComponent {
  private readonly facade = inject(AddTransfersBeneficiaryFacade);
  private readonly quotes = inject(TransferQuotesFacade);
  private readonly internationalAddressPopup = viewChild.required(UpdateInternationalAddressPopupComponent);

  /** Copied numbers often come in groups. */
  protected readonly accountFormat = {
    read: cleanedBy((text) => text.replace(/\s/g, ''), { refusal: 'qui-component.form.error-pattern' }),
  };
  protected readonly form = new SwiftBicFormModel().keepIn(this.facade.details);
  /**
   * forkJoin gives its single value when all four requests have completed, and fails as soon as
   * one of them fails, so the page never works with half of the data. The selectors are filled in
   * tap, before that value arrives. Sorting changes an array in place, hence the copy: the list
   * that the facade handed out keeps its order, also in the value of this load.
   */
  protected readonly lookup = pageLoad(() =>
    forkJoin({
      bank: this.facade.loadMatchingBanks('SWIFT'),
      remitter: this.facade.loadRemitterDetails(),
      countries: this.facade
        .getCountries()
        .pipe(tap((countries) => this.form.country.setData([...countries].sort(byName)))),
      currencies: this.quotes.loadCurrencies().pipe(tap((currencies) => this.form.currency.setData(currencies))),
    }),
  );
  protected readonly rows = computed((): DetailRow[] => {
    const bank = this.lookup.value()?.bank;
    return [
      { label: 'private.addTransfersBeneficiary.swiftBic.bankName', value: bank?.institutionName, note: bank?.bicCode },
    ];
  });
  /**
   * The remitter is read when the save runs, not when the action is set up, because the load has
   * not delivered it by then.
   */
  private readonly save = pageAction(
    (wanted: NewBeneficiary) => this.facade.addBeneficiary(wanted, this.lookup.value()?.remitter),
    { next: FlowEvents.Success },
  );

  protected next(): void {
    const bank = this.lookup.value()?.bank;
    if (!bank) return;
    // Whatever isn't named here stays in place under its form name: address, beneficiaryCity,
    // remitterAddress, country and currency. A field added to the form therefore reaches the
    // request without a change in this method, and a renamed one changes the request.
    const { accountNumber, beneficiaryName, nickname, ...place } = this.form.getValues();
    // Only the two names are trimmed here. Spaces in the number are the task of accountFormat,
    // whose pattern turns "12 34 56" into "123456".
    const person = {
      number: accountNumber,
      name: beneficiaryName.trim(),
      nickName: nickname.trim(),
    };
    // The save hangs on a value from the popup: if validateAddress() completes without one,
    // nothing is sent and the form stays as it is. The body is put together from values taken
    // before the popup was asked.
    this.internationalAddressPopup()
      .validateAddress()
      .subscribe(() => this.save.run({ kind: 'INTL', ...person, ...place, bank }));
  }
}
