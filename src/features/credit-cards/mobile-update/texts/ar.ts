/*
 * Arabic wording for the change of a mobile number. The type of `ar` makes the compiler demand
 * exactly the English keys.
 */
import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.mobileUpdate.mobile_update.title': 'تغيير رقم الجوال',
  'private.mobileUpdate.mobile_update.subtitle': 'نرسل رموز الشراء وتنبيهات هذه البطاقة إلى هذا الرقم.',
  'private.mobileUpdate.mobile_update.label': 'رقم الجوال',
  'private.mobileUpdate.success.title': 'تم تغيير رقم الجوال',
  'private.mobileUpdate.success.subtitle': 'ستصل رموز هذه البطاقة وتنبيهاتها إلى الرقم الجديد.',
};

export default ar;
