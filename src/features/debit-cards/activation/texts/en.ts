/**
 * Holds the English texts of the activation and thereby sets the keys that the Arabic texts must
 * have. A key added here has to be added there too, or the build fails on its type.
 */
export default {
  'private.activateCards.title': 'Activate your card',
  'private.activateCards.subtitle': 'Enter the expiry date printed on the card.',
  'private.activateCards.alreadyActivated':
    "This card is already activated. Continue only if you've received a new plastic card for it.",
  'private.activateCards.expiry': 'Expiry date',
  'private.activateCards.mm_yy': 'MM/YY',
  'private.activateCards.invalid': "Enter the month and year, such as 08/29. The date can't be in the past.",
  'private.activateCards.activate': 'Activate',
  'private.activateCards.activated': 'Your card is active',
  'private.activateCards.activatedSubtitle': 'You can use it straight away.',
  'private.activateCards.button_text': 'View card details',
};
