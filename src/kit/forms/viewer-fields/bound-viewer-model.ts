import { Signal } from '@angular/core';

import { QuiTextViewerFieldModel } from '../models/viewer-field.model';

export interface ViewerTexts {
  readonly label: Signal<string | undefined>;
  readonly description: Signal<string | undefined>;
  readonly value?: Signal<string | number | null | undefined>;
}

/** The inner model of a viewer: it reads what the screen binds, so that nothing has to be copied on a change. */
export class BoundViewerModel extends QuiTextViewerFieldModel {
  constructor(private readonly texts: ViewerTexts) {
    super();
  }

  override get label(): string {
    return this.texts.label() ?? '';
  }
  override get description(): string {
    return this.texts.description() ?? '';
  }
  override get value(): string {
    return String(this.texts.value?.() ?? '');
  }
  override get disabled(): boolean {
    return false;
  }
}
