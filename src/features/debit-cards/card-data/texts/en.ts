/**
 * Holds the English texts of the card details; their keys type the Arabic file.
 */
export default {
  'private.cardDetails.cards_details.view_card_details': 'Card details',
  'private.cardDetails.cards_details.see_card_back': 'Tap the card to turn it over.',
  'private.cardDetails.cards_details.see_cvv': 'Tap again to show the CVV.',
};
