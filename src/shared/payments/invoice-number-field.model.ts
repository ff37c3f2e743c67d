import { toLatinDigits } from '#kit/forms/models/characters';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

/**
 * Suppliers number their invoices as they like, also with letters. The blanks of a copied number and its unseen marks
 * for the direction of reading are no part of it.
 */
export class InvoiceNumberFieldModel extends QuiTextFieldModel {
  /** On an Arabic page the parts of "2026-88-GC" would change places. */
  override get isDigits(): boolean {
    return true;
  }

  override clean(text: string): string {
    return toLatinDigits(text).replace(/[\s\p{Cf}]/gu, '');
  }
}
