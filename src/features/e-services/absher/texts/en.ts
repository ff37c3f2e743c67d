/**
 * English texts for both Absher journeys. The type of the Arabic texts is built from these keys,
 * so a key that is added, renamed or removed here has to change there too.
 */
export default {
  'private.e_service_absher.absher_activation_title': 'Activate Absher',
  'private.e_service_absher.absher_title': 'Absher is active',
  'private.e_service_absher.absher_view_subtitle': 'Absher uses these details to identify and contact you.',
  'private.e_service_absher.absher_view_id_number': 'ID number',
  'private.e_service_absher.absher_view_mobile_number': 'Mobile number',
  'private.e_service_absher.absher_view_email': 'Email address',
  'private.e_service_absher.absher_activation_activate': 'Activate',
  'private.e_service_absher.learn_more': 'Read the terms',
  'private.e_service_absher.success': 'Absher is now active',
  'private.e_service_absher.success_content': "You can now use Absher's government services.",
};
