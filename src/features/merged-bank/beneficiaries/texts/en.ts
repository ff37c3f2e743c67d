/**
 * Holds the English wording for the activation of beneficiaries, keyed by flow, page and purpose.
 * The pages look texts up by the exact key, so a key has to be changed here and at its users
 * together, including `recieve_call_on` with its spelling as it stands. `{{number}}` is filled in
 * by the translation library from a parameter of that name: with 2, the title reads "Activate only
 * your selection (2)?". The 30 seconds in the error text are fixed words and do not follow the
 * countdown, so a different waiting time needs a new text here.
 */
export default {
  'private.tundraActivateBeneficiaries.list.title': 'Activate your beneficiaries',
  'private.tundraActivateBeneficiaries.list.subtitle': 'Choose who you want to keep sending money to.',
  'private.tundraActivateBeneficiaries.list.select_all': 'Select all',
  'private.tundraActivateBeneficiaries.list.select_none': 'Clear selection',
  'private.tundraActivateBeneficiaries.list.empty': 'No beneficiaries are waiting to be activated',
  'private.tundraActivateBeneficiaries.list.empty_text': 'Tap Done to go on to the next step.',
  'private.tundraActivateBeneficiaries.list.modal_title': 'Activate only your selection ({{number}})?',
  'private.tundraActivateBeneficiaries.list.modal_subtitle':
    "You can't send money to the others until you activate them too.",
  'private.tundraActivateBeneficiaries.list.yes': 'Activate selected',
  'private.tundraActivateBeneficiaries.list.no_add_more': 'Select more',
  'private.tundraActivateBeneficiaries.call_me.title': 'Confirm by phone',
  'private.tundraActivateBeneficiaries.call_me.description':
    "We'll call you to confirm these beneficiaries. Answer, follow the instructions, then tap Finish.",
  'private.tundraActivateBeneficiaries.call_me.recieve_call_on': "We'll call you on",
  'private.tundraActivateBeneficiaries.call_me.we_will_be_calling_you_in': 'Expect our call within',
  'private.tundraActivateBeneficiaries.call_me.try_again_in': 'Try again in',
  'private.tundraActivateBeneficiaries.call_me.call_me': 'Call me',
  'private.tundraActivateBeneficiaries.call_me.finish': 'Finish',
  'private.tundraActivateBeneficiaries.call_me.not_yet':
    "They aren't active yet. Answer our call, then tap Finish again.",
  'private.tundraActivateBeneficiaries.success.title': 'Your beneficiaries are active',
  'private.tundraActivateBeneficiaries.success.description': 'You can send them money now.',
  'private.tundraActivateBeneficiaries.success.btn_to_standing_orders': 'Continue to standing orders',
  'private.tundraActivateBeneficiaries.error.title': "We couldn't arrange the call",
  'private.tundraActivateBeneficiaries.error.description': 'Try again in 30 seconds, or contact customer care.',
  'private.tundraActivateBeneficiaries.error.customCare': 'Contact customer care',
};
