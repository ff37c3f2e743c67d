/*
 * Holds the Arabic texts of the statements page, under the keys of the English file.
 */
import type en from './en';

/**
 * The type demands exactly the English keys. The names in double braces, date and month, are
 * filled in by name and stay untranslated.
 */
const ar: Record<keyof typeof en, string> = {
  'private.eStatements.common.title': 'كشوف الحساب',
  'private.eStatements.common.subtitle': 'كشوفك الشهرية',
  'private.eStatements.common.eStatementDate': 'صدر في {{date}}',
  'private.eStatements.common.download': 'تنزيل كشف {{month}}',
  'private.eStatements.common.downloadAs': 'تنزيل بصيغة',
  'private.eStatements.common.pdf': 'PDF',
  'private.eStatements.common.none.title': 'لا توجد كشوف بعد',
  'private.eStatements.common.none.text': 'يصدر أول كشف بعد نهاية الشهر.',
  'private.eStatements.common.failed': 'تعذّر تحميل كشوف حسابك',
};

export default ar;
