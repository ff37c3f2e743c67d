/**
 * English wording for the merged bank's card order and its wallet page; a key added here needs its
 * Arabic counterpart too.
 */
export default {
  'private.tundraActivateVirtualCard.preview.account': 'Account for this card',
  'private.appleWallet.common.title': 'Your card is in Apple Wallet',
  'private.appleWallet.common.subtitle': 'Pay with your iPhone wherever you see the contactless or Apple Pay sign.',
  'private.appleWallet.common.unavailable': "Apple Wallet isn't available on this phone.",
  'private.tundraActivateVirtualCard.common.buttons.configureCard': 'Set up card',
};
