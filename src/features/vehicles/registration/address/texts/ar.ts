/**
 * Arabic wording of the address page, under the same seven keys as the English file; change both
 * together.
 */
export default {
  'private.editDeliveryAddress.title': 'عنوان التوصيل',
  'private.editDeliveryAddress.editDeliveryAddress': 'تعديل عنوان التوصيل',
  'private.editDeliveryAddress.city': 'المدينة',
  'private.editDeliveryAddress.region': 'المنطقة',
  'private.editDeliveryAddress.street': 'الشارع',
  'private.editDeliveryAddress.save': 'حفظ',
  'private.editDeliveryAddress.confirm': 'التوصيل إلى هذا العنوان',
};
