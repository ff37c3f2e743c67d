import { CustomTypeChoice } from '#api/records/government/payments';

/** One named value of a government service; null while its field is empty. */
export interface GovernmentParam {
  readonly name: string;
  readonly value: string | null;
}

/** What the form of a service hands to its facade after every change. */
export interface GovernmentFormData {
  /** For whom the fee is; empty where a refund is claimed by a field of the service. */
  readonly id: string;
  readonly valid: boolean;
  readonly params: readonly GovernmentParam[] | null;
  /** Refunds only: the label under which the review shows the id. */
  readonly description?: string;
}

/** What the customer has entered, by the names of the fields. */
export type GovernmentFormDraft = Record<string, unknown>;

export type GovernmentFormType = 'PAYMENT' | 'REFUND';

/** The code lists of the bank's configuration. A list is known by its position alone. */
export type CustomTypes = readonly { readonly customType?: { readonly choices?: readonly CustomTypeChoice[] } }[];
