/**
 * English texts of the card set-up, whose keys also set the type of the Arabic file: a key added
 * here has to be added there too.
 */
export default {
  'private.configureCard.deliveryMethod.mainTitle': 'How would you like to get it?',
  'private.configureCard.deliveryMethod.deliver': 'Deliver to me',
  'private.configureCard.deliveryMethod.kiosk': 'Print at ORLA kiosk',
  'private.configureCard.deliveryMethod.confirm': 'Order this card',
  'private.configureCard.loading.textFooter': 'Setting up your card',
  'private.configureCard.success.cardConfigured': 'Your card is set up',
  'private.configureCard.success.configuredBy': 'Ready by',
  'private.configureCard.buttons.edit': 'Change address',
};
