/** What the bank writes into a slot that it doesn't use. */
export const HIDDEN = 'Additional_Value_Hidden';

export interface FaqText {
  readonly title: string;
  /** Orders the lists and texts of one answer; the description has none. */
  readonly position: number | null;
  readonly subtitle: string;
}

export interface FaqList {
  readonly title: string;
  readonly position: number;
  readonly elements: readonly string[];
}

export interface FaqQuestion {
  readonly name: string;
  readonly description: FaqText;
  readonly lists: readonly FaqList[];
  readonly texts: readonly FaqText[];
  /** The names of other questions. */
  readonly relatedFAQs: readonly string[];
}

export interface FaqCategory {
  readonly name: string;
  readonly icon: string;
  readonly questions: readonly FaqQuestion[];
}
