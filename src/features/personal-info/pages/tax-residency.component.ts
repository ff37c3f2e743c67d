/*
 * Collects the customer's answer on tax residency abroad and sends it to the bank. The page loads
 * nationality and country of birth to show as rows, but works without them. The answer is picked
 * in a radio field that stands outside the form, and getTaxResidencyValue() copies it into the
 * form's autocomplete field. The update sends what that form field holds, so the copy has to come
 * before it.
 */
import { ChangeDetectionStrategy, Component, computed, ErrorHandler, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY } from 'rxjs';

import { CustomerFATCADetails, CustomerFATCADetailsEnums } from '#api/records/personal-info/fatca';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiRadioFieldModel, type QuiRadioOption } from '#kit/forms/models/radio-field.model';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { QuiRadioFieldModule } from '#kit/forms/radio-field/radio-field.component';
import { QuiAutocompleteSelectFieldModule } from '#kit/forms/select/autocomplete-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { TermsValidator } from '#shared/forms/app-validators';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { TermsPurpose } from '#shared/reference/terms-purpose';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { PersonalInfoTaxResidencyFacade } from '../tax-residency.facade';

/**
 * The keys become the option values and so the answer that is sent, while the texts are
 * translation keys. The options appear in the order written here.
 */
const answers = {
  YES: 'private.personalInfoManage.tax_residency.tax_residency_options.yes',
  NO: 'private.personalInfoManage.tax_residency.tax_residency_options.no',
  I_REFUSE_TO_DISCLOSE: 'private.personalInfoManage.tax_residency.tax_residency_options.i_refuse_to_disclose',
};

/**
 * Holds the answer to be sent and the acceptance of the terms, each with its own validator.
 */
class PersonalInfoManageTaxResidencyForm extends QuiFormModel {
  readonly ksaTaxResidency = new QuiAutocompleteFieldModel<QuiRadioOption<string>, string>({
    label: translated('private.personalInfoManage.tax_residency.labels.ksa'),
    emptyText: translated('private.personalInfoManage.tax_residency.select_one'),
    validators: [QuiValidators.required],
  });
  readonly checkboxTaxResidency = new QuiCheckboxFieldModel({ validators: [TermsValidator] });

  constructor() {
    super();
    // Field initialisers run after super() returns, so init() is called here, where both fields
    // exist. In the base constructor they would still be undefined.
    this.init();
  }
}

/** The declaration whether the customer is a tax resident of another country. */
@Component({
  selector: 'app-personal-info-manage-tax-residency',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    PageComponent,
    QuiAutocompleteSelectFieldModule,
    QuiButtonModule,
    QuiIconsModule,
    QuiRadioFieldModule,
    TranslatePipe,
  ],
  templateUrl: './tax-residency.component.html',
})
export class PersonalInfoManageTaxResidencyComponent {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(PersonalInfoTaxResidencyFacade);
  private readonly translate = inject(TranslateService);
  /**
   * The texts are translated once, when the component is created, so the translations must be
   * loaded by then, and a later change of language doesn't reach them.
   */
  private readonly options = Object.entries(answers).map(([value, key]) => ({
    value,
    text: this.translate.instant(key) as string,
  }));

  protected readonly purpose = TermsPurpose.FATCA;
  protected readonly form = new PersonalInfoManageTaxResidencyForm();
  /**
   * Not part of the form, so a choice made here has no effect on the form's value until
   * getTaxResidencyValue() copies it.
   */
  protected readonly radioTaxResidency = new QuiRadioFieldModel<QuiRadioOption<string>, string>({ data: this.options });
  /** The declaration can be made without them. */
  protected readonly details = pageLoad(() =>
    this.facade.loadCustomerFATCADetails().pipe(
      catchError((failure: unknown) => {
        // Catching the failure keeps it from the page load, so it is reported here or it would go
        // unnoticed.
        this.errorHandler.handleError(failure);
        // Completes without a value, so the rows keep their labels and have undefined values.
        return EMPTY;
      }),
    ),
  );
  /**
   * The form is read when the action runs, not when the page is built, so the request carries the
   * latest answer. Success is followed by the Confirm event.
   */
  protected readonly update = pageAction(
    () =>
      this.facade.doUpdateCustomerFATCADetails(
        new CustomerFATCADetails({ taxResident: this.form.ksaTaxResidency.value }),
      ),
    { next: FlowEvents.Confirm },
  );
  /**
   * Both rows exist from the start. Their values are undefined until the details arrive, and
   * computed() then builds the rows again.
   */
  protected readonly rows = computed((): DetailRow[] => [
    {
      label: 'private.personalInfoManage.tax_residency.labels.nationality',
      value: this.details.value()?.ownerNationalityDescription,
    },
    {
      label: 'private.personalInfoManage.tax_residency.labels.country_of_birth',
      value: this.details.value()?.ownerBirthCountryDescription,
    },
  ]);

  /**
   * Carries the choice from the radio field to the form field. With NO chosen, the form gets NO;
   * with nothing chosen, it gets I_REFUSE_TO_DISCLOSE, so the required field is filled either way.
   */
  protected getTaxResidencyValue(): void {
    // The autocomplete field is created without options, so it gets the radio field's list before
    // a value from that list is set.
    this.form.ksaTaxResidency.setData(this.options);
    this.form.ksaTaxResidency.value =
      this.radioTaxResidency.value ?? CustomerFATCADetailsEnums.TaxResident.I_REFUSE_TO_DISCLOSE;
  }
}
