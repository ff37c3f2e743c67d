import { privateApplyCreditCard, privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';
import { privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';

import { byFlowName } from '../../destination';

/** Where an event about cards leads. */
export const cardsDestinations = byFlowName(privateActivateDebitCard, privateApplyCreditCard, privateCreditCards);
