/*
 * Arabic labels for the notification topics, under the same keys as the English texts. The import
 * is type-only, so the English texts are not pulled in at run time.
 */
import type en from './en';

/**
 * The Record type makes the compiler reject a key that is missing here or unknown in en.ts.
 */
const ar: Record<keyof typeof en, string> = {
  'private.notifications_settings.notifications_settings.marketing': 'العروض والأخبار',
  'private.notifications_settings.notifications_settings.sadad': 'سداد',
  'private.notifications_settings.notifications_settings.traffic_violations': 'المخالفات المرورية',
  'private.notifications_settings.notifications_settings.credit_cards': 'البطاقات الائتمانية',
  'private.notifications_settings.notifications_settings.current_account': 'الحساب الجاري',
  'private.notifications_settings.notifications_settings.personal_finance': 'التمويل الشخصي',
  'private.notifications_settings.notifications_settings.residential_finance': 'التمويل العقاري',
  'private.notifications_settings.notifications_settings.auto_lease': 'التمويل التأجيري',
  'private.notifications_settings.notifications_settings.notifications_language': 'لغة الرسائل',
};

export default ar;
