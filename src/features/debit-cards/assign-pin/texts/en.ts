/**
 * Holds the English texts of the PIN change and sets the keys for both languages: the Arabic file
 * takes its type from this object, so a key that changes here must change there too.
 */
export default {
  'private.assignPin.mainView.title': 'Change PIN',
  'private.assignPin.mainView.subtitle': 'Choose 4 digits that are hard to guess.',
  'private.assignPin.mainView.labels.newPin': 'New PIN',
  'private.assignPin.mainView.labels.reenterNewPin': 'Confirm new PIN',
  'private.assignPin.mainView.errorMessages.pinNotMatch': "The PINs don't match.",
  'private.assignPin.mainView.errorMessages.pinIncorrectFormat': 'Enter 4 digits.',
  'private.assignPin.mainView.placeholder.fourDigits': '4 digits',
  'private.assignPin.successView.title': 'Your PIN has changed',
  'private.assignPin.successView.subtitle': 'Use the new one from now on.',
};
