/*
 * Turns whatever is written to a tick box into true or false, on the way into the control and on
 * the way out, and keeps a second label beside it. The empty value is false, not null.
 */
import { signal } from '@angular/core';

import { Followed } from './announcing-model';
import { QuiBaseFieldModel, QuiFieldModelParams } from './base-field.model';

export interface QuiCheckboxFieldModelParams extends QuiFieldModelParams<boolean> {
  secondaryLabel?: Followed<string>;
}

/** Ticked or not. */
export class QuiCheckboxFieldModel extends QuiBaseFieldModel<boolean> {
  private readonly secondaryLabelText = signal('');

  constructor(params: QuiCheckboxFieldModelParams = {}) {
    super(params);
    this.follow(params.secondaryLabel, this.secondaryLabelText);
  }

  get secondaryLabel(): string {
    return this.secondaryLabelText();
  }
  set secondaryLabel(label: string) {
    this.change(this.secondaryLabelText, label);
  }

  protected get emptyValue(): boolean {
    return false;
  }
  /**
   * Only truthiness counts: '' and 0 become false, but the text 'false' becomes true.
   */
  protected override toControl(value: unknown): boolean {
    return !!value;
  }
  protected override fromControl(value: unknown): boolean {
    return !!value;
  }
}
