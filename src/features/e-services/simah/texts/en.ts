/**
 * English wording for the SIMAH pages, and the source of the key type that the Arabic texts are
 * checked against. A key added here therefore needs an Arabic text before the build passes. The
 * register page picks between the plain and the registered_ pair of title and subtitle, so the two
 * pairs should be kept in step.
 */
export default {
  'private.eServiceSIMAH.title': 'Register with SIMAH',
  'private.eServiceSIMAH.subtitle':
    "We'll send these details to the credit bureau, so that you can follow your credit report.",
  'private.eServiceSIMAH.registered_title': "You're registered with SIMAH",
  'private.eServiceSIMAH.registered_subtitle': 'The credit bureau has these details.',
  'private.eServiceSIMAH.learn_more': 'Read the terms',
  'private.eServiceSIMAH.mobile_number': 'Mobile number',
  'private.eServiceSIMAH.name': 'Name',
  'private.eServiceSIMAH.name_in_arabic': 'Name in Arabic',
  'private.eServiceSIMAH.address': 'Address',
  'private.eServiceSIMAH.id_number': 'ID number',
  'private.eServiceSIMAH.id_expiry_date': 'ID expiry date',
  'private.eServiceSIMAH.date_of_birth': 'Date of birth',
  'private.eServiceSIMAH.i_accept_t_c': 'I accept the terms and conditions.',
  'private.eServiceSIMAH.register': 'Register',
  'private.eServiceSIMAH.success': "You're registered with SIMAH",
  'private.eServiceSIMAH.success_subtitle': 'You can now follow your credit report there.',
};
