/*
 * Holds the Arabic wording of the FAQ texts under the same keys as the English one. The English
 * file is imported for its type alone, so it isn't loaded along with this one.
 */
import type en from './en';

/**
 * A missing or an additional key fails to compile.
 */
const ar: Record<keyof typeof en, string> = {
  'private.faq.title': 'الأسئلة الشائعة',
  'private.faq.subtitle': 'بماذا يمكننا مساعدتك؟',
  'private.faq.none': 'لا توجد أسئلة بعد',
  'private.faq.faq_detail.related_faq': 'أسئلة ذات صلة',
  'private.faq.faq_detail.did_this_help': 'هل أفادتك هذه الإجابة؟',
  'private.faq.faq_detail.sorry': 'نأسف لذلك',
  'private.faq.faq_detail.get_in_touch': 'تواصل معنا لنجد الحل معاً.',
  'private.faq.faq_detail.chat': 'تحدث معنا',
  'private.faq.faq_detail.call_me': 'اتصلوا بي',
  'private.faq.callback.title': 'سنتصل بك',
  'private.faq.callback.subtitle': 'ستتصل بك خدمة العملاء على رقم جوالك في أقرب وقت.',
};

export default ar;
