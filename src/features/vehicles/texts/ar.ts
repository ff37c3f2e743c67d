/**
 * Arabic texts for the parts that the vehicle services share; keys and placeholders such as
 * {{date}} have to match the English texts.
 */
export default {
  'private.vehicles.addFile': 'إضافة ملف',
  'private.vehicles.changeDetails': 'تعديل البيانات',
  'private.vehicles.feeFailed': 'تعذّر تحميل الرسوم',
  'private.vehicles.incompletePeriod': 'اختر تاريخ البداية وتاريخ النهاية.',
  'private.vehicles.invalidId': 'أدخل الأرقام العشرة كاملة.',
  'private.vehicles.reference': 'الرقم المرجعي',
  'private.autoLeaseDriver.driveLocally.expiry': 'تنتهي الرخصة {{driverId}} في {{date}}',
  'common.terms.buttons.download': 'تنزيل',
};
