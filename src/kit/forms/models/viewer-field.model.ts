import { QuiDescribedFieldModel } from './described-field.model';

/** A read-only text. */
export class QuiTextViewerFieldModel extends QuiDescribedFieldModel<string> {
  protected get emptyValue(): string {
    return '';
  }
}

/** A PIN that is shown digit by digit. */
export class QuiPinViewerFieldModel extends QuiDescribedFieldModel<string | number> {
  protected get emptyValue(): string {
    return '';
  }
}
