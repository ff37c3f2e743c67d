import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from './credit-card-texts.journey';

// What the dashboard's cards tab shows of this feature.
export { CreditCardListComponent } from './parts/credit-card-list.component';

export const creditCardListTexts = [cardTexts, creditCardTexts];
