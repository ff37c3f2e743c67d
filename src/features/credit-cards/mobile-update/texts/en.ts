/**
 * English wording for the change of a mobile number. Its keys are also the list that the Arabic
 * texts must match.
 */
export default {
  'private.mobileUpdate.mobile_update.title': 'Change mobile number',
  'private.mobileUpdate.mobile_update.subtitle': "We send this card's purchase codes and alerts to this number.",
  'private.mobileUpdate.mobile_update.label': 'Mobile number',
  'private.mobileUpdate.success.title': 'Mobile number changed',
  'private.mobileUpdate.success.subtitle': 'Codes and alerts for this card now go to the new number.',
};
