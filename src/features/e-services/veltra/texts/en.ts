/**
 * Provides the English wording of the token pages and, through its type, the keys that the Arabic
 * texts must have. The keys are whole strings with dots in them and not nested objects, so keyof
 * yields each full key and a missing Arabic one is a type error. Pages refer to the keys as plain
 * strings in templates and rows, so renaming one here means following it there by hand. The
 * journeys load this object lazily, next to the texts that the e-services share, and both token
 * journeys use the same set.
 */
export default {
  'private.e_service_veltra.serial_number': 'Serial number',
  'private.e_service_veltra.activation_code': 'Activation code',
  'private.e_service_veltra.registration_code': 'Registration code',
  'private.e_service_veltra.register.title': 'Get a security token',
  'private.e_service_veltra.register.description':
    "Confirm payments with a code from the token app, even when you can't get an SMS.",
  'private.e_service_veltra.register.issued': 'Your token is ready. Connect it to start using it.',
  'private.e_service_veltra.register.order': 'Order the token',
  'private.e_service_veltra.register.account': 'Pay from',
  'private.e_service_veltra.register.fee': 'Fee',
  'private.e_service_veltra.register.vat': 'VAT',
  'private.e_service_veltra.register.total': 'Total',
  'private.e_service_veltra.register.no_account': 'You need a primary account to pay for a token.',
  'private.e_service_veltra.activation.title': 'Activate your token',
  'private.e_service_veltra.activation.description':
    'Enter these numbers in the token app, then confirm with its registration code.',
  'private.e_service_veltra.callback.title': "We're calling you",
  'private.e_service_veltra.callback.description': 'Answer the call and follow the instructions, then tap Finish.',
  'private.e_service_veltra.callback.phoneNumber': 'Your number',
  'private.e_service_veltra.callback.call_again': 'Next call in',
  'private.e_service_veltra.callback.call_me_now': 'Call me now',
  'private.e_service_veltra.callback.finish': 'Finish',
  'private.e_service_veltra.callback.token_not_activated':
    "Your token isn't active yet. Complete the call, then try again.",
  'private.e_service_veltra.status.title': 'Your security token',
  'private.e_service_veltra.status.state': 'Status',
  'private.e_service_veltra.status.last_used': 'Last used',
  'private.e_service_veltra.delete_modal.title': 'Remove your token?',
  'private.e_service_veltra.delete_modal.description':
    "Its codes will stop working. You'll get your verification codes by SMS.",
  'private.e_service_veltra.success': 'Token settings updated',
  'private.e_service_veltra.activation_success':
    'Your token is active. You can use its codes to log in and to confirm payments.',
  'private.e_service_veltra.deactivation_success': 'Your token has been removed.',
};
