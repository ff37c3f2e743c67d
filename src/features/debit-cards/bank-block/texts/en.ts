/**
 * Holds the English texts for both pages of the bank's block. `cannotUnblock` stands in for the
 * transactions when no entry was found for the card, and the pairs under `options` belong to the
 * rows of the menu. The Arabic file is typed by these keys.
 */
export default {
  'private.bankTriggeredBlock.title': "We've blocked your card",
  'private.bankTriggeredBlock.subtitle': 'We noticed unusual activity. What would you like to do?',
  'private.bankTriggeredBlock.cannotUnblock':
    "This block can't be lifted in the app. Please call us or visit a branch.",
  'private.bankTriggeredBlock.options.unblock.title': 'Unblock my card',
  'private.bankTriggeredBlock.options.unblock.subtitle': 'I recognise my recent transactions.',
  'private.bankTriggeredBlock.options.stopCard.title': 'Stop and replace it',
  'private.bankTriggeredBlock.options.stopCard.subtitle': 'Someone else may have used my card.',
  'private.bankTriggeredBlock.options.close.title': 'Keep it blocked',
  'private.bankTriggeredBlock.options.close.subtitle': "I'll decide later.",
  'private.bankTriggeredBlock.unblockSuccess.title': 'Your card is unblocked',
  'private.bankTriggeredBlock.unblockSuccess.subtitle': 'You can use it again straight away.',
};
