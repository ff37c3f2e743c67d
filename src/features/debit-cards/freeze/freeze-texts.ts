/*
 * Picks the wording for freezing or unfreezing from the card's present status.
 */
import type { AnyCard } from '#shared/cards/card';
import { canFreeze } from '#shared/cards/card-status';

const freezing = {
  title: 'private.freezeCard.firstView.title',
  content: 'private.freezeCard.firstView.content',
  button: 'private.freezeCard.firstView.button',
  wait: 'private.freezeCard.messages.wait',
  finish: 'private.freezeCard.messages.finish',
  error: 'private.freezeCard.messages.error',
};
/**
 * Typed after the other set, so both always have the same keys.
 */
const unfreezing: typeof freezing = {
  title: 'private.freezeCard.firstView.title_unfreeze',
  content: 'private.freezeCard.firstView.content_unfreeze',
  button: 'private.freezeCard.firstView.button_unfreeze',
  wait: 'private.freezeCard.messages.wait_unfreeze',
  finish: 'private.freezeCard.messages.finish_unfreeze',
  error: 'private.freezeCard.messages.error_unfreeze',
};

/**
 * A card that can be neither frozen nor unfrozen also gets the unfreezing texts.
 */
export const freezeTexts = (card: AnyCard) => (canFreeze(card) ? freezing : unfreezing);
