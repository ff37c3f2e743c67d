/**
 * Holds the English wording for both directions of the freeze service, and its keys are the type
 * that the Arabic file must satisfy. The wait texts serve as page heading and as the label of the
 * progress bar. The promise to carry on after leaving holds because the facade subscribes to the
 * request itself, independently of the page.
 */
export default {
  'private.freezeCard.firstView.title': 'Freeze your card',
  'private.freezeCard.firstView.title_unfreeze': 'Unfreeze your card',
  'private.freezeCard.firstView.content':
    'Payments and withdrawals will be declined. You can unfreeze the card at any time.',
  'private.freezeCard.firstView.content_unfreeze': "You'll be able to pay and withdraw cash again straight away.",
  'private.freezeCard.firstView.button': 'Freeze card',
  'private.freezeCard.firstView.button_unfreeze': 'Unfreeze card',
  'private.freezeCard.messages.wait': 'Freezing your card',
  'private.freezeCard.messages.wait_unfreeze': 'Unfreezing your card',
  'private.freezeCard.messages.finish': 'Your card is frozen',
  'private.freezeCard.messages.finish_unfreeze': 'Your card is active again',
  'private.freezeCard.messages.error': "We couldn't confirm the freeze. Check your card's status and try again.",
  'private.freezeCard.messages.error_unfreeze':
    "We couldn't confirm the unfreeze. Check your card's status and try again.",
  'private.freezeCard.footer.wait1': 'This only takes a moment.',
  'private.freezeCard.footer.wait2': "We'll carry on even if you leave this page.",
};
