/**
 * Holds the English texts by key; its inferred keys are also the type that the Arabic table must
 * cover, so a key added here needs a text there.
 */
export default {
  'common.at': 'at',
  'common.error_message.unsettled_transaction':
    "We lost the bank's answer, so this may already have gone through. Try again: we will check first and send nothing twice.",
  'common.buttons.cancel': 'Cancel',
  'common.buttons.continue': 'Continue',
  'common.buttons.done': 'Done',
  'common.buttons.next': 'Next',
  'common.error_message.no_matches_found': 'Nothing matches your search.',
  'common.error_message.try_again': 'Something went wrong. Please try again.',
  'common.error_message.unexpected': 'Something unexpected happened.',
};
