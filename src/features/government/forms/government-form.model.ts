/*
 * Builds one form out of a service's row and turns its state into the data for the facade. The
 * constructor decides which fields exist, registers them, lets the draft put earlier values back,
 * and then presets the beneficiary and fills the code lists; that order matters, as the last two
 * steps read values the draft may have set. From then on selectedKey tells which of the two id
 * fields counts, and toFormData reads the models afresh at each call.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { CustomTypeChoice } from '#api/records/government/payments';
import { BillDetail } from '#api/records/sadad/bills';
import { QuiBaseFieldModel } from '#kit/forms/models/base-field.model';
import { QuiFormModel, type QuiFormValues } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';

import type { FormRow, ServiceField } from './form-row';
import type { CustomTypes, GovernmentFormData, GovernmentFormDraft, GovernmentFormType } from './government-form-data';
import { controlOf, digitsModel, paramOf, type ServiceControl } from './service-field';

const beneficiaryKinds = [
  { key: 'UNREGISTERED', text: 'private.governmentPayment.beneficiary.unregistered' },
  { key: 'REGISTERED', text: 'private.governmentPayment.beneficiary.registered' },
] as const;

type BeneficiaryKind = (typeof beneficiaryKinds)[number];

export interface GovernmentFormInputs {
  readonly type: GovernmentFormType;
  readonly beneficiaries: readonly BillDetail[];
  readonly customTypes: CustomTypes;
}

/** The form of any government service, made from the service's row. Only what is on screen counts for its validity. */
export class GovernmentFormModel extends QuiFormModel {
  private readonly translate = inject(TranslateService);

  readonly choice = new QuiDropdownFieldModel<BeneficiaryKind, BeneficiaryKind['key']>({
    label: translated('private.governmentForms.common.labels.beneficiary'),
    data: beneficiaryKinds,
    textGetter: ({ text }) => this.translate.instant(text),
    valueGetter: ({ key }) => key,
    validators: [QuiValidators.required],
  });
  readonly typed: QuiTextFieldModel;
  readonly registered: QuiDropdownFieldModel<BillDetail, string>;
  readonly controls: readonly ServiceControl[];
  readonly asksForBeneficiary: boolean;

  constructor(
    readonly row: FormRow,
    readonly inputs: GovernmentFormInputs,
    draft: GovernmentFormDraft,
  ) {
    super();
    const { beneficiary, fields, refund } = row;
    const isRefund = inputs.type !== 'PAYMENT';
    // Only a refund by first field does without a beneficiary; payments ask for one whatever the
    // row says of refunds.
    this.asksForBeneficiary = !isRefund || refund !== 'byFirstField';
    this.typed = digitsModel(beneficiary.typed);
    this.registered = new QuiDropdownFieldModel<BillDetail, string>({
      label: translated(beneficiary.registered.label),
      data: inputs.beneficiaries,
      textGetter: ({ nickname, subscription }) => [nickname, subscription].filter(Boolean).join(' • '),
      valueGetter: ({ subscription }) => subscription ?? '',
      validators: [QuiValidators.required],
    });
    // A payment has all fields of the row, a refund by first field has one, and other refunds have
    // none.
    this.controls = (isRefund ? fields.slice(0, this.asksForBeneficiary ? 0 : 1) : fields).map(controlOf);
    this.init();
    // Field names must be unique within a row: a repeated name would keep just the last model
    // here.
    this.addControl(Object.fromEntries(this.controls.map(({ field, model }) => [field.name, model])));

    this.keepIn(draft as Partial<QuiFormValues<this>>);
    this.presetBeneficiary();
    // An id typed under one choice does not carry over: switching to REGISTERED and back finds the
    // field empty.
    this.choice.valueChange$.subscribe(() => this.typed.resetField());
    for (const control of this.controls) if (control.kind === 'list') this.offerCodes(control.field, control.model);
  }

  /** Where the id comes from; undefined until the customer has chosen. */
  get selectedKey(): BeneficiaryKind['key'] | undefined {
    if (!this.asksForBeneficiary) return undefined;
    if (this.row.beneficiary.choice) return this.choice.value;
    return this.inputs.type === 'PAYMENT' ? 'UNREGISTERED' : 'REGISTERED';
  }

  /** A list that depends on another field waits for that one. */
  isShown({ narrowedBy }: ServiceField): boolean {
    return !narrowedBy || !!this.modelOf(narrowedBy.field)?.value;
  }

  toFormData(): GovernmentFormData {
    const { beneficiary, fields, refund } = this.row;
    // Until a choice is made this falls to the registered list, whose preset may already give an
    // id; valid stays false because selectedKey is undefined.
    const idField = this.selectedKey === 'UNREGISTERED' ? this.typed : this.registered;
    const hasId = !this.asksForBeneficiary || (!!this.selectedKey && idField.getValid());
    const data = {
      id: this.asksForBeneficiary ? (idField.value ?? '') : '',
      valid: hasId && this.controls.every(({ model }) => model.getValid()),
      params: this.controls.length ? this.controls.map(paramOf) : null,
    };
    if (this.inputs.type === 'PAYMENT') return data;

    // The later spread wins: a refund without controls has null params, which 'withEmptyParams'
    // replaces with, say, LicenseType and LicenseDuration at null.
    return {
      ...data,
      ...(refund === 'withEmptyParams' && { params: fields.map(({ param }) => ({ name: param, value: null })) }),
      description: this.translate.instant((this.asksForBeneficiary ? beneficiary.registered : fields[0]).label),
    };
  }

  /** An earlier pick holds only while the list has it. */
  private presetBeneficiary(): void {
    const known = this.inputs.beneficiaries.map(({ subscription }) => subscription);
    if (known.includes(this.registered.value)) return;
    // With a choice, the first beneficiary is ready once REGISTERED is chosen. Without one the
    // list stays unset, so a refund needs a pick. An empty list gives undefined either way.
    this.registered.setValueNoEmit(this.row.beneficiary.choice ? known[0] : undefined);
  }

  private offerCodes(
    { codeList = 0, narrowedBy }: ServiceField,
    list: QuiDropdownFieldModel<CustomTypeChoice, string>,
  ) {
    const choices = this.inputs.customTypes[codeList]?.customType?.choices ?? [];
    const leading = narrowedBy && this.modelOf(narrowedBy.field);
    if (!leading) return list.setData(choices);

    // A code such as '11' maps to positions 3 and 5 of the full list. A code without an entry, or
    // no code yet, offers nothing, and a position beyond the list is dropped.
    const narrow = () =>
      list.setData((narrowedBy.positions[String(leading.value)] ?? []).flatMap((position) => choices[position] ?? []));
    narrow();
    leading.valueChange$.subscribe(() => {
      // The old pick may not exist in the new list: position 4 fits '02' but not '07'. The first
      // narrowing skips this step, so a value from the draft is not cleared here.
      list.clear();
      narrow();
    });
  }

  private modelOf(name: string): QuiBaseFieldModel | undefined {
    return this.controls.find(({ field }) => field.name === name)?.model;
  }
}
