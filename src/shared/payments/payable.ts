import { Amount } from '#api/records/common/amount';
import { searchFor } from '#kit/forms/models/search-text';

/** A bill, a mobile number or an invoice as a list shows it. Its texts are finished ones. */
export interface Payable {
  readonly title?: string;
  /** The smaller line: a short name, a number. Each keeps its own direction. */
  readonly details?: readonly (string | undefined)[];
  readonly amount?: Amount;
  readonly status?: string;
  /** Marks the status as something to attend to. */
  readonly isUrgent?: boolean;
  readonly date?: string;
  /** In place of `date`. Without a status beside it, the row says that it is one. */
  readonly dueDate?: string;
  /** In place of the title's initials. */
  readonly icon?: string;
}

/** Whether one of the texts holds what was typed. */
export const matchesSearch = (search: string, texts: readonly unknown[], { keepsBlanks = false } = {}): boolean =>
  !search.trim() || texts.some(searchFor(keepsBlanks ? search : search.trim()));
