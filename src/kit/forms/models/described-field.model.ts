/*
 * Stacks three abstract models, each adding display texts to the one below: a help text, then a
 * placeholder, then the id and texts of a second input. Each constructor hands the params up first
 * and then has its own texts followed into private signals, which the getters read; a later write
 * goes through change. One-time codes build on the first layer, the file field on the second and
 * the calendar fields on the third.
 */
import { signal } from '@angular/core';

import { Followed } from './announcing-model';
import { createFieldId, QuiBaseFieldModel, QuiFieldModelParams } from './base-field.model';

export interface QuiDescribedFieldModelParams<T> extends QuiFieldModelParams<T> {
  description?: Followed<string>;
}

/** A field with a help text. */
export abstract class QuiDescribedFieldModel<T = unknown> extends QuiBaseFieldModel<T> {
  private readonly descriptionText = signal('');

  constructor(params: QuiDescribedFieldModelParams<T> = {}) {
    super(params);
    // Class fields are set up only when super has returned, so the signal does not exist any
    // earlier.
    this.follow(params.description, this.descriptionText);
  }

  get description(): string {
    return this.descriptionText();
  }
  set description(description: string) {
    // Also hands on what has changed, which the setters of the other texts here do not.
    this.change(this.descriptionText, description, { description });
  }
}

export interface QuiEntryFieldModelParams<T> extends QuiDescribedFieldModelParams<T> {
  placeholder?: Followed<string>;
}

/** A field whose empty input says what belongs there. */
export abstract class QuiEntryFieldModel<T = unknown> extends QuiDescribedFieldModel<T> {
  private readonly placeholderText = signal('');

  constructor(params: QuiEntryFieldModelParams<T> = {}) {
    super(params);
    this.follow(params.placeholder, this.placeholderText);
  }

  get placeholder(): string {
    return this.placeholderText();
  }
  set placeholder(placeholder: string) {
    this.change(this.placeholderText, placeholder);
  }
}

export interface QuiDoubleInputFieldModelParams<T> extends QuiEntryFieldModelParams<T> {
  idTo?: string;
  labelTo?: Followed<string>;
  descriptionTo?: Followed<string>;
}

/** A field with a "from" and a "to" input. */
export abstract class QuiDoubleInputFieldModel<T = unknown> extends QuiEntryFieldModel<T> {
  readonly idTo: string;
  private readonly labelToText = signal('');
  private readonly descriptionToText = signal('');

  constructor(params: QuiDoubleInputFieldModelParams<T> = {}) {
    super(params);
    // Only a missing id is replaced; an empty string would be kept. The id is fixed from here on.
    this.idTo = params.idTo ?? createFieldId();
    this.follow(params.labelTo, this.labelToText);
    this.follow(params.descriptionTo, this.descriptionToText);
  }

  get labelTo(): string {
    return this.labelToText();
  }
  set labelTo(label: string) {
    this.change(this.labelToText, label);
  }

  get descriptionTo(): string {
    return this.descriptionToText();
  }
  set descriptionTo(description: string) {
    this.change(this.descriptionToText, description);
  }
}
