import { signal } from '@angular/core';

import { Followed } from './announcing-model';
import { QuiEntryFieldModel, QuiEntryFieldModelParams } from './described-field.model';

export interface QuiFileFieldModelParams extends QuiEntryFieldModelParams<File | null> {
  /** File endings or types for the chooser, such as ".pdf, .png"; any file when empty. */
  accept?: Followed<string>;
}

/** A file of the phone. Reading it and minding its size is the screen's business. */
export class QuiFileFieldModel extends QuiEntryFieldModel<File | null> {
  private readonly acceptedTypes = signal('');

  constructor(params: QuiFileFieldModelParams = {}) {
    super(params);
    this.follow(params.accept, this.acceptedTypes);
  }

  get accept(): string {
    return this.acceptedTypes();
  }
  set accept(accept: string) {
    this.change(this.acceptedTypes, accept);
  }

  protected get emptyValue(): null {
    return null;
  }
}
