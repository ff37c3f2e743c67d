/*
 * Holds the Arabic wording for the pages on card limits, under the same keys as the English texts,
 * whose module is imported for its type alone. Two texts carry a placeholder in double braces,
 * `owed` and `limit`. Those names must survive any rewording, because the values are put in by
 * name. One key has the `private.monthlyExpenses` prefix, so a search for the limit prefixes alone
 * misses it.
 */
import type en from './en';

/**
 * The type holds both languages to the same keys: one that is missing here fails to compile, and
 * so does one that English lacks. It does not compare placeholders, so a misspelt one would still
 * compile.
 */
const ar: Record<keyof typeof en, string> = {
  'private.creditCardLimit.currentLimit': 'الحد الحالي',
  'private.creditCardLimit.newLimit': 'الحد الجديد',
  'private.creditCardLimit.limit.title': 'حد البطاقة',
  'private.creditCardLimit.limit.increase': 'يتطلب التحقق من سجلك الائتماني',
  'private.creditCardLimit.limit.reduce': 'يسري فوراً',
  'private.creditCardLimit.reduce.title': 'خفض الحد',
  'private.creditCardLimit.reduce.subtitle': 'رفع الحد لاحقاً يتطلب التحقق من سجلك الائتماني.',
  'private.creditCardLimit.reduce.lowest': 'هذا أدنى حد ممكن لهذه البطاقة حالياً.',
  'private.creditCardLimit.reduce.owed': 'المستحق على هذه البطاقة {{owed}}، ولا يمكن أن يقل حدها عنه.',
  'private.creditCardLimit.increase.title': 'رفع الحد',
  'private.creditCardLimit.increase.subtitle': 'هذه هي الخطوات التالية.',
  'private.creditCardLimit.increase.simah': 'وافق على الاطلاع على سجلك لدى سمة',
  'private.creditCardLimit.increase.expenses': 'أدخل مصروفاتك الشهرية',
  'private.creditCardLimit.increase.choice': 'اختر الحد الجديد',
  'private.creditCardLimit.summary.title': 'أكّد الحد الجديد',
  'private.creditCardLimit.summary.unchanged': 'هذا هو حدّك الحالي. ارجع لاختيار حد آخر.',
  'private.creditCardLimit.success.title': 'تم تغيير الحد',
  'private.sccCardLimitChange.change_limit.title': 'حد البطاقة الإضافية',
  'private.sccCardLimitChange.change_limit.subtitle': 'حدّد المبلغ الذي يمكن إنفاقه بهذه البطاقة.',
  'private.sccCardLimitChange.change_limit.desc': 'لإزالة الحد، حرّك المؤشر إلى أقصى قيمة.',
  'private.sccCardLimitChange.change_limit.kept':
    'ما زال حد هذه البطاقة {{limit}}. لإزالته، فعّل الخيار مجدداً وحرّك المؤشر إلى أقصى قيمة.',
  'private.sccCardLimitChange.change_limit_button': 'تغيير الحد',
  'private.sccCardLimitChange.add_limit.label': 'تعيين حد',
  'private.sccCardLimitChange.add_limit.desc': 'إن لم تعيّن حداً، يُتاح لهذه البطاقة كامل حد بطاقتك.',
  'private.sccCardLimitChange.success.title': 'تم تغيير الحد',
  'private.sccCardLimitChange.success.subtitle': 'الحد الجديد',
  'private.creditCardLimit.stepper': 'حد البطاقة',
  'private.monthlyExpenses.refused.limit': 'لا يمكننا رفع حد بطاقتك حالياً',
};

export default ar;
