/**
 * English wording of the address page; a key added here needs its twin in the Arabic file.
 */
export default {
  'private.editDeliveryAddress.title': 'Delivery address',
  'private.editDeliveryAddress.editDeliveryAddress': 'Edit delivery address',
  'private.editDeliveryAddress.city': 'City',
  'private.editDeliveryAddress.region': 'Region',
  'private.editDeliveryAddress.street': 'Street',
  'private.editDeliveryAddress.save': 'Save',
  'private.editDeliveryAddress.confirm': 'Deliver here',
};
