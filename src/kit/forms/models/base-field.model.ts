import { computed, signal, untracked } from '@angular/core';
import { FormControl, ValidationErrors } from '@angular/forms';
import { map, Observable, takeUntil } from 'rxjs';

import { AnnouncingModel, Followed } from './announcing-model';
import type { QuiFormModel } from './form.model';
import { QuiValidator, QuiValidatorEntry, toValidatorEntries, toValidatorFns } from './validation';

export interface QuiFieldModelParams<T> {
  id?: string;
  label?: Followed<string>;
  validators?: readonly QuiValidator[];
  defaultValue?: T;
  disabled?: boolean;
  /** Every value it emits becomes the field's value. */
  value$?: Observable<T>;
}

export const createFieldId = () => `field_id_${Math.random().toString(36).slice(2)}`;

/**
 * What a field holds and shows. Whatever is read here refreshes the view that reads it.
 *
 * Its constructor runs before a subclass has fields of its own, so it calls nothing that a subclass can replace:
 * the control, with its first value and its checks, is made when it is first asked for.
 */
export abstract class QuiBaseFieldModel<T = unknown> extends AnnouncingModel {
  readonly id: string;
  readonly defaultValue: T | undefined;
  /** The form whose group holds the field. */
  parent?: QuiFormModel;

  private readonly labelText = signal('');
  private readonly entries = signal<readonly QuiValidatorEntry[]>([]);
  private readonly allEntries = computed(() => {
    const given = this.entries();
    const isNew = (added: QuiValidatorEntry) => !given.some((entry) => entry.function === added.function);
    return [...given, ...this.getOwnValidators().filter(isNew)];
  });
  private readonly screenErrors = signal<string | readonly string[] | undefined>(undefined);
  private readonly showsErrors = signal(false);
  private ownControl?: FormControl;
  private first: { value: T | undefined; disabled: boolean };

  constructor(params: QuiFieldModelParams<T> = {}) {
    super();
    this.id = params.id ?? createFieldId();
    this.defaultValue = params.defaultValue;
    this.first = { value: params.defaultValue, disabled: !!params.disabled };
    this.entries.set(toValidatorEntries(params.validators));
    this.follow(params.label, this.labelText);
    params.value$?.pipe(takeUntil(this.dispose$)).subscribe((value) => {
      if (this.ownControl) {
        this.value = value;
      } else {
        this.first.value = value;
      }
    });
  }

  /** Holds the value, the checks with their errors and the disabled state. */
  get control(): FormControl {
    return (this.ownControl ??= untracked(() => this.createControl()));
  }

  get value(): T {
    return this.fromControl(this.watchControl().value);
  }
  set value(value: T) {
    this.control.setValue(this.toControl(value));
    this.modelIsChanged();
  }

  /** Sets the value without a value-change event; the field shows it all the same. */
  setValueNoEmit(value: T): void {
    this.control.setValue(this.toControl(value), { emitEvent: false });
    this.modelIsChanged();
  }

  /** Fires inside the assignment that changes the value. */
  get valueChange$(): Observable<T> {
    return this.control.valueChanges.pipe(map(() => this.value));
  }

  get label(): string {
    return this.labelText();
  }
  set label(label: string) {
    this.change(this.labelText, label);
  }

  get validators(): readonly QuiValidatorEntry[] {
    return this.entries();
  }
  set validators(validators: readonly QuiValidator[]) {
    this.setValidators(validators);
  }

  get disabled(): boolean {
    return this.watchControl().disabled;
  }
  set disabled(disabled: boolean) {
    if (disabled) {
      this.control.disable({ emitEvent: false });
    } else {
      this.control.enable({ emitEvent: false });
    }
    this.modelIsChanged();
  }

  /** Texts of the screen's own that stand under the field whatever its checks say. The empty text removes them. */
  get customErrors(): string | readonly string[] | undefined {
    return this.screenErrors();
  }
  set customErrors(errors: string | readonly string[] | undefined) {
    this.change(this.screenErrors, errors);
  }

  /** True when the control passes its checks; a disabled field passes them all. */
  getValid(): boolean {
    return !this.watchControl().invalid;
  }

  getIsEmpty(): boolean {
    const { value } = this;
    return value === null || value === undefined || value === '' || (Array.isArray(value) && !value.length);
  }

  /** From now on the field shows its errors. */
  showErrorsInView(): void {
    this.change(this.showsErrors, true);
  }
  getShowErrorsInView(): boolean {
    return this.showsErrors();
  }

  hasCustomErrors(): boolean {
    return !!this.customErrors?.length;
  }

  /** Whether the field is drawn in error. */
  hasErrorsToView(): boolean {
    return this.hasCustomErrors() || (this.getShowErrorsInView() && (!this.getValid() || !!this.getGroupErrors()));
  }

  /** The errors that become messages. Rules of the type "success" are left out: their own list tells about them. */
  getErrorsToView(): ValidationErrors | null {
    if (!this.getShowErrorsInView()) {
      return null;
    }
    const entries = this.getModelValidators();
    const isListed = (name: string) => {
      const named = entries.filter((entry) => entry.function.name === name);
      return !named.length || named.some(({ type }) => type === 'error');
    };
    const errors = Object.entries(this.getItemErrors() ?? {}).filter(([name]) => isListed(name));
    return { ...Object.fromEntries(errors), ...this.getGroupErrors() };
  }

  getItemErrors(): ValidationErrors | null {
    return this.watchControl().errors;
  }

  /** All entries that check the field: those of the screen, then those that the kind adds. */
  getModelValidators(): readonly QuiValidatorEntry[] {
    return this.allEntries();
  }

  /** Puts a new list on the control at once. */
  setValidators(validators: readonly QuiValidator[]): void {
    this.entries.set(toValidatorEntries(validators));
    this.refreshChecks();
  }

  /** Empties the value; errors stay hidden until they are asked for again. */
  clear(): void {
    this.value = this.emptyValue;
    this.change(this.showsErrors, false);
  }

  /** Back to the default value, or to none where there is no default. */
  resetValue(): void {
    this.value = this.defaultValue ?? this.emptyValue;
  }

  /** Value and errors as they were at the start. */
  resetField(): void {
    this.resetValue();
    this.screenErrors.set(undefined);
    this.change(this.showsErrors, false);
  }

  /** What the field holds when nothing is entered. */
  protected abstract get emptyValue(): T;

  /** The value as the control keeps it, and back. */
  protected toControl(value: T | undefined): unknown {
    return value === undefined ? this.emptyValue : value;
  }
  protected fromControl(value: unknown): T {
    return value as T;
  }

  /** The checks that a kind adds to those of the screen. */
  protected getOwnValidators(): readonly QuiValidatorEntry[] {
    return [];
  }

  protected refreshChecks(): void {
    this.control.setValidators(toValidatorFns(this.getModelValidators()));
    this.control.updateValueAndValidity({ emitEvent: false });
    this.modelIsChanged();
  }

  private createControl(): FormControl {
    const value = this.toControl(this.first.value);
    const control = new FormControl(
      { value, disabled: this.first.disabled },
      toValidatorFns(this.getModelValidators()),
    );
    // The first of its listeners, so that whoever hears of a new value also reads it here.
    control.events.subscribe(() => this.refreshViews());
    return control;
  }

  /** The control keeps its state outside signals. */
  private watchControl(): FormControl {
    this.trackViews();
    return this.control;
  }

  /** An empty field has its own message; that it differs from its pair needs no second one. */
  private getGroupErrors(): ValidationErrors | null {
    return (this.getIsEmpty() && this.getItemErrors()) || this.disabled
      ? null
      : (this.parent?.getErrorsOf(this) ?? null);
  }
}
