/**
 * English texts of the delivery address form; the type of this object also fixes the keys that the
 * Arabic texts must have.
 */
export default {
  'private.deliveryAddressEdit.title': 'Delivery address',
  'private.deliveryAddressEdit.save': 'Save address',
  'private.deliveryAddressEdit.labels.street_name': 'Street',
  'private.deliveryAddressEdit.labels.building_number': 'Building number',
  'private.deliveryAddressEdit.labels.neighborhood': 'District',
  'private.deliveryAddressEdit.labels.postal_code': 'Postcode',
  'private.deliveryAddressEdit.labels.city': 'City',
};
