/*
 * Arabic texts of the delivery address form, under the same keys as the English ones; the Record
 * type turns a missing or surplus key into a compile error.
 */
import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.deliveryAddressEdit.title': 'عنوان التوصيل',
  'private.deliveryAddressEdit.save': 'حفظ العنوان',
  'private.deliveryAddressEdit.labels.street_name': 'الشارع',
  'private.deliveryAddressEdit.labels.building_number': 'رقم المبنى',
  'private.deliveryAddressEdit.labels.neighborhood': 'الحي',
  'private.deliveryAddressEdit.labels.postal_code': 'الرمز البريدي',
  'private.deliveryAddressEdit.labels.city': 'المدينة',
};
export default ar;
