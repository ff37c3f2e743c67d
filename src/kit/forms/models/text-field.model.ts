import { computed } from '@angular/core';
import { ValidationErrors } from '@angular/forms';
import { distinctUntilChanged, filter, Observable } from 'rxjs';

import {
  CharacterRule,
  CharacterSet,
  characterSets,
  keepAllowed,
  QuiInputType,
  removeForbidden,
  toLatinDigits,
} from './characters';
import { QuiEntryFieldModel, QuiEntryFieldModelParams } from './described-field.model';
import { QuiValidators } from './qui-validators';
import { QuiValidator } from './validation';

export type QuiTextFieldModelParams = QuiEntryFieldModelParams<string>;

const characterRules = Object.keys(characterSets) as CharacterRule[];

/** A typed text. Its validators also decide the keyboard and the characters that the field takes. */
export class QuiTextFieldModel extends QuiEntryFieldModel<string> {
  private readonly sets = computed(() =>
    characterRules.filter((rule) => this.includeValidator(rule)).map((rule) => characterSets[rule]),
  );

  /** Each new text once, and none that still holds characters which the field is about to remove. */
  override get valueChange$(): Observable<string> {
    // An IBAN that a screen sets may have blanks; they count as part of it.
    const isClean = (text: string) =>
      this.sets().every((set) => set === characterSets.iban || removeForbidden(text, set) === text);
    return super.valueChange$.pipe(filter(isClean), distinctUntilChanged());
  }

  get inputType(): QuiInputType {
    return this.sets().find(({ inputType }) => inputType)?.inputType ?? 'default';
  }

  /** The keyboard that fits the characters; none stands for the phone's own. */
  get keyboard(): string | null {
    return this.sets().find(({ keyboard }) => keyboard)?.keyboard ?? null;
  }

  /** Whether the text is digits, read from left to right on every page. */
  get isDigits(): boolean {
    return this.sets().some(({ isDigits }) => isDigits);
  }

  /** The greatest length, if there is one. */
  get maxLength(): number | null {
    const entry = this.getModelValidators().find(({ function: { name } }) => name === 'maxlength');
    return (entry?.function.params?.[0] as number | undefined) ?? null;
  }

  /** A text that is too long is never cut, since it could be another customer's number: it says so while it is typed. */
  override getErrorsToView(): ValidationErrors | null {
    const tooLong = this.getItemErrors()?.['maxlength'];
    return tooLong ? { maxlength: tooLong } : super.getErrorsToView();
  }
  override hasErrorsToView(): boolean {
    return !!this.getItemErrors()?.['maxlength'] || super.hasErrorsToView();
  }

  /** Whether the very check of `QuiValidators` is among the model's. */
  includeValidator(member: keyof typeof QuiValidators): boolean {
    return this.getModelValidators().some((entry) => entry.function === QuiValidators[member]);
  }
  preventEmojis(): boolean {
    return this.includeValidator('noEmojis');
  }
  preventNoAlphaNumeric(): boolean {
    return this.includeValidator('alphaNumeric');
  }
  preventNoNumeric(): boolean {
    return this.includeValidator('onlyNumbers') || this.includeValidator('mfa');
  }
  preventNoPhoneNumber(): boolean {
    return this.includeValidator('phoneNumber');
  }

  /** The first of the model's character sets, which says how the field reads digits. */
  get characters(): CharacterSet | undefined {
    return this.sets()[0];
  }

  /** What the field keeps of a typed or pasted text. */
  clean(text: string): string {
    return this.sets().reduce(keepAllowed, text);
  }

  override setValidators(validators: readonly QuiValidator[]): void {
    const previous = this.inputType;
    super.setValidators(validators);
    if (this.inputType !== previous) {
      this.modelIsChanged({ inputType: this.inputType });
    }
  }

  protected get emptyValue(): string {
    return '';
  }

  protected override fromControl(value: unknown): string {
    const text = (value as string | null) ?? '';
    return this.includeValidator('trimmed') ? text.trim() : text;
  }
}

/** A secret. Passwords hold no Arabic digits, so one typed on an Arabic keyboard is the same password. */
export class QuiPasswordFieldModel extends QuiTextFieldModel {
  override clean(text: string): string {
    return super.clean(toLatinDigits(text));
  }
}

/** A text of several lines. */
export class QuiTextareaFieldModel extends QuiTextFieldModel {}
