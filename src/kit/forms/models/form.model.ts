import { signal, untracked } from '@angular/core';
import { AbstractControl, FormGroup, ValidationErrors, ValidatorFn } from '@angular/forms';

import { QuiBaseFieldModel } from './base-field.model';
import { QuiValidator, QuiValidatorEntry, toValidatorEntries, toValidatorFns } from './validation';

/** The values of a form, named like its field properties. */
export type QuiFormValues<F> = {
  [K in keyof F as F[K] extends { control: AbstractControl } ? K : never]: F[K] extends { value: infer V } ? V : never;
};

/**
 * The form of a screen: a class whose properties are field models and whose constructor ends with `init`.
 * A button that is bound to `getValid()` follows every field.
 */
export class QuiFormModel {
  private readonly fields = signal<ReadonlyMap<string, QuiBaseFieldModel>>(new Map());
  private readonly groupEntries = signal<readonly QuiValidatorEntry[] | undefined>(undefined);
  /** The controls of the fields by their names, there after `init`. */
  group!: FormGroup;

  /** Gathers the field models among the form's properties; the validators check several fields together. */
  init(validators?: readonly QuiValidator[]): void {
    this.groupEntries.set(validators && toValidatorEntries(validators));
    this.group = this.createGroup();
  }

  get groupValidator(): readonly QuiValidatorEntry[] | undefined {
    return this.groupEntries();
  }
  set groupValidator(validators: readonly QuiValidator[] | undefined) {
    this.groupEntries.set(validators && toValidatorEntries(validators));
    this.group.setValidators(this.getValidatorsFn());
    this.group.updateValueAndValidity({ emitEvent: false });
  }

  isAllControlsDisabled(): boolean {
    return this.listFields().every((field) => field.disabled);
  }

  /** Adds fields to a form in use. Their names must be new to it. */
  addControl(added: Record<string, QuiBaseFieldModel>): void {
    for (const [name, field] of Object.entries(added)) {
      this.group.addControl(name, field.control);
      field.parent = this;
    }
    Object.assign(this, added);
    this.fields.update((fields) => new Map([...fields, ...Object.entries(added)]));
  }

  removeControl(names: readonly string[]): void {
    const fields = new Map(this.fields());
    for (const name of names.filter((name) => fields.has(name))) {
      fields.get(name)?.dispose();
      fields.delete(name);
      this.group.removeControl(name);
      Reflect.deleteProperty(this, name);
    }
    this.fields.set(fields);
  }

  /** True when the checks over several fields and every enabled field pass. */
  getValid(): boolean {
    // A check may look at more than the fields, so the group is asked anew. It keeps quiet: screens call this while
    // they are drawn.
    untracked(() => this.group.updateValueAndValidity({ emitEvent: false }));
    return this.listFields().every((field) => field.getValid()) && this.group.valid;
  }

  /** Every field shows its errors from now on. */
  showErrorsInView(): void {
    this.group.markAsTouched();
    this.listFields().forEach((field) => field.showErrorsInView());
  }

  /** The same for the fields that hold something: nobody is told what is missing before they had a chance to type it. */
  showErrorsOfEntries(): void {
    this.listFields()
      .filter((field) => !field.getIsEmpty() && field.value !== false) // a box that is not ticked holds nothing
      .forEach((field) => field.showErrorsInView());
  }

  clear(): void {
    this.listFields().forEach((field) => field.clear());
  }
  resetValues(): void {
    this.listFields().forEach((field) => field.resetValue());
  }
  resetFields(): void {
    this.listFields().forEach((field) => field.resetField());
  }

  getValues(): QuiFormValues<this> {
    return Object.fromEntries(Array.from(this.fields(), ([name, { value }]) => [name, value])) as QuiFormValues<this>;
  }

  /** Sets the named fields in the given order and leaves the others alone. */
  setValues(values: Partial<QuiFormValues<this>>): void {
    this.matchFields(values).forEach(([field, value]) => (field.value = value));
  }
  setValuesNoEmit(values: Partial<QuiFormValues<this>>): void {
    this.matchFields(values).forEach(([field, value]) => field.setValueNoEmit(value));
  }

  /** Presets the fields from `draft` and writes every change back into it, so that nothing is lost after Back. */
  keepIn(draft: Partial<QuiFormValues<this>>): this {
    this.setValuesNoEmit(draft);
    this.group.valueChanges.subscribe(() => Object.assign(draft, this.getValues()));
    return this;
  }

  dispose(): void {
    this.listFields().forEach((field) => field.dispose());
  }

  /** What the checks over several fields say about one of them: they tell it under the last field that they name. */
  getErrorsOf(field: QuiBaseFieldModel): ValidationErrors | null {
    const isNamedLast = ({ type, function: { params = [] } }: QuiValidatorEntry) => {
      const named = params.map((name) => this.fields().get(String(name))).filter((other) => !!other);
      return type === 'error' && named.at(-1) === field;
    };
    const entries = (this.groupValidator ?? []).filter(isNamedLast);
    if (!entries.length) {
      return null;
    }
    this.getValues(); // Reading them all makes the view follow the other fields too.
    const errors = toValidatorFns(entries).map((check) => check(this.group));
    return errors.some((error) => error) ? Object.assign({}, ...errors) : null;
  }

  /** The checks over several fields; none when the form has none. */
  getValidatorsFn(): ValidatorFn[] | null {
    return this.groupValidator?.length ? toValidatorFns(this.groupValidator) : null;
  }

  private createGroup(): FormGroup {
    const fields = Object.entries(this).filter((entry): entry is [string, QuiBaseFieldModel] => isField(entry[1]));
    fields.forEach(([, field]) => (field.parent = this));
    this.fields.set(new Map(fields));
    const controls = fields.map(([name, field]) => [name, field.control]);
    return new FormGroup(Object.fromEntries(controls), this.getValidatorsFn());
  }

  private listFields(): QuiBaseFieldModel[] {
    return [...this.fields().values()];
  }

  private matchFields(values: object): [QuiBaseFieldModel, unknown][] {
    const properties = this as unknown as Record<string, unknown>;
    return Object.entries(values).flatMap(([name, value]) => {
      const field = properties[name];
      return isField(field) ? [[field, value]] : [];
    });
  }
}

const isField = (value: unknown): value is QuiBaseFieldModel => value instanceof QuiBaseFieldModel;
