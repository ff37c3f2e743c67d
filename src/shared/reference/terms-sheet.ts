import type { MenuRow } from '../menu/menu-list.component';

/** The sheet between the link and the terms, in text keys. Each of its ways opens them in the phone's browser. */
export interface TermsSheet {
  heading: string;
  ways: readonly MenuRow[];
}

export const termsSheet = (heading = 'common.terms.link', text = 'common.terms.buttons.open'): TermsSheet => ({
  heading,
  ways: [{ id: 'open', icon: 'external-link', text }],
});
