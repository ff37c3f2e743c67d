/**
 * English texts under the same keys as the Arabic ones; the names in double braces are filled in
 * later, so they must not be translated.
 */
export default {
  'private.vehicles.addFile': 'Add a file',
  'private.vehicles.changeDetails': 'Change the details',
  'private.vehicles.feeFailed': "We couldn't load the fee",
  'private.vehicles.incompletePeriod': 'Choose the first and the last day.',
  'private.vehicles.invalidId': 'Enter all 10 digits.',
  'private.vehicles.reference': 'Reference number',
  'private.autoLeaseDriver.driveLocally.expiry': 'Licence {{driverId}} expires {{date}}',
  'common.terms.buttons.download': 'Download',
};
