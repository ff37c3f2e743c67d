/*
 * Holds the Arabic wording of the card insurance pages under the same keys as the English one. The
 * English texts are imported as a type only, so they serve the compiler and are not loaded along
 * with these.
 */
import type en from './en';

/**
 * A key that is missing here, or that English lacks, fails to compile. The wording itself is not
 * checked: the placeholder in the percentage text must keep the name "value", since planRows
 * passes its number under that name. A percentage of 5 then reads as 5 percent of the amount due.
 */
const ar: Record<keyof typeof en, string> = {
  'private.cardInsurance.common.next': 'التالي',
  'private.cardInsurance.common.confirm': 'تأمين البطاقة',
  'private.cardInsurance.common.done': 'تم',
  'private.cardInsurance.common.learn_more': 'معرفة المزيد',
  'private.cardInsurance.intro_page_title': 'احمِ بطاقتك',
  'private.cardInsurance.intro_page_p': 'يسدّد تأمين شيلترا رصيد بطاقتك إن أصابك مكروه، فلا تتحمّله أسرتك.',
  'private.cardInsurance.intro_page_add_button': 'إضافة التأمين',
  'private.cardInsurance.insurance_types.title': 'اختر خطة التأمين',
  'private.cardInsurance.insurance_types.subtitle': 'يمكنك تغييرها أو إلغاؤها في أي وقت.',
  'private.cardInsurance.plan.title': 'تأمين بطاقتك',
  'private.cardInsurance.plan.change': 'تغيير الخطة',
  'private.cardInsurance.plan.cancel': 'إلغاء التأمين',
  'private.cardInsurance.summary.title': 'أكّد خطة التأمين',
  'private.cardInsurance.summary.type': 'الخطة',
  'private.cardInsurance.summary.cost': 'التكلفة الشهرية',
  'private.cardInsurance.summary.percentage': '{{value}} بالمئة من المستحق',
  'private.cardInsurance.cancelInsurance.title': 'هل تريد إلغاء التأمين؟',
  'private.cardInsurance.cancelInsurance.subtitle': 'لن يعود المبلغ المستحق على هذه البطاقة مشمولاً بالتغطية.',
  'private.cardInsurance.success.title': 'أصبحت بطاقتك مؤمَّنة',
  'private.cardInsurance.success.subtitle': 'تبدأ التغطية من اليوم.',
  'private.cardInsurance.updateSuccess.title': 'تم تغيير خطة التأمين',
  'private.cardInsurance.updateSuccess.subtitle': 'تبدأ التغطية الجديدة من اليوم.',
  'private.cardInsurance.insuranceCancelled.title': 'تم إلغاء التأمين',
  'private.cardInsurance.insuranceCancelled.subtitle': 'يمكنك إضافته من جديد في أي وقت.',
};

export default ar;
