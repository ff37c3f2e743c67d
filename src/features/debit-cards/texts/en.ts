/**
 * English wording for the debit card buttons and PIN labels; its keys also define which ones the
 * Arabic texts must have.
 */
export default {
  'private.debitCard.common.buttons.newCard': 'Order a card',
  'private.debitCard.newCardItem.buttons.blockOrReissue': 'Stop or replace the card',
  'private.debitCard.newCardItem.buttons.activate_card': 'Activate the card',
  'private.debitCard.newCardItem.buttons.topUp': 'Top up',
  'private.debitCard.cardHubDetails.labels.viewPIN': 'Show the PIN',
  'private.debitCard.cardHubDetails.labels.changePIN': 'Change the PIN',
};
