import type { QuiValidator } from '#kit/forms/models/validation';

interface NamedField {
  /** Its `data-test` value, and its name in the draft. */
  readonly name: string;
  /** The id of its element, where that is not its name. */
  readonly id?: string;
  readonly label: string;
  readonly validators: readonly QuiValidator[];
}

/** A value that the service asks for: digits, unless it has a code list or is a date. */
export interface ServiceField extends NamedField {
  /** The parameter that carries it. */
  readonly param: string;
  /** What its list says while nothing is chosen. */
  readonly emptyText?: string;
  /** The position of its code list. */
  readonly codeList?: number;
  /** Offers only these positions of the code list, by the code chosen in another field. */
  readonly narrowedBy?: { readonly field: string; readonly positions: Readonly<Record<string, readonly number[]>> };
  /** A day of the Umm al-Qura calendar. */
  readonly date?: 'any' | 'fromToday';
}

/** How a form asks for whom the fee is. */
export interface BeneficiaryFields {
  /** The name of the choice between a typed id and a registered beneficiary. Without it a payment types, a refund picks. */
  readonly choice?: string;
  readonly typed: NamedField;
  /** Its label also names the id in the review of a refund. */
  readonly registered: Pick<NamedField, 'name' | 'label'>;
}

/** All that sets the form of one service apart from the others. */
export interface FormRow {
  /** The names of the two groups on screen: whom the fee is for, and the service's own fields. */
  readonly forms?: readonly [initial: string, service: string];
  readonly beneficiary: BeneficiaryFields;
  readonly fields: readonly ServiceField[];
  /** A refund names the beneficiary and sends no parameters, unless it sends them empty or asks for the first field. */
  readonly refund?: 'withEmptyParams' | 'byFirstField';
}
