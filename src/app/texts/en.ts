export default {
  'common.at': 'at',
  'common.error_message.unsettled_transaction':
    "We lost the bank's answer, so this may already have gone through. Try again: we will check first and send nothing twice.",
};
