/**
 * English names of the e-services and labels for the actions on a security token; the keys also
 * type the Arabic texts.
 */
export default {
  'private.e_services.services.simah': 'SIMAH',
  'private.e_services.services.absher': 'Absher',
  'private.e_services.services.ips': 'Instant payments',
  'private.e_services.services.p2p': 'Pay by mobile number',
  'private.e_services.services.pelix': 'Pelix',
  'private.e_services.services.veltra_token': 'Security token',
  'private.e_service_veltra.register.connect': 'Connect your token',
  'private.e_service_veltra.change_token': 'Change your token',
  'private.e_service_veltra.delete_token': 'Remove your token',
};
