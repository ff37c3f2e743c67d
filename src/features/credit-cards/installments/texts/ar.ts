/*
 * Holds the Arabic wording of the installment pages, under the same keys as the English texts.
 * Pages and templates refer to the keys, and the translation service or the counting helpers put
 * the wording in their place. The English file is imported as a type, so it lends its keys to the
 * compiler without being loaded along with the Arabic. Placeholders such as {{amount}} and
 * {{count}} are filled in at display time, so their names have to stay untranslated.
 */
import type en from './en';

/**
 * The Record type makes a missing key a compile error, and a key that English lacks is rejected
 * too. Texts with "one: … | two: …" carry a form for each Arabic plural category listed: 1 is one,
 * 2 is two, 3 to 10 are few, 11 to 99 are many, and 100 is other. In stepOne.months the first two
 * leave out {{count}} because the Arabic word already says the number, while 12 reads "12 شهراً".
 * The monthsLabel forms have no {{count}} at all, since step two writes the number itself.
 */
const ar: Record<keyof typeof en, string> = {
  'private.creditCardInstallment.common.monthsLabel': 'one: شهر | two: شهر | few: أشهر | many: شهراً | other: شهر',
  'private.creditCardInstallment.common.title.installmentPlan': 'خطة التقسيط',
  'private.creditCardInstallment.common.title.spp': 'خطة السداد الذكي',
  'private.creditCardInstallment.transaction.buttons.plan': 'الخطط',
  'private.creditCardInstallment.transaction.buttons.transaction': 'المشتريات',
  'private.creditCardInstallment.transaction.planHeader': 'خططك',
  'private.creditCardInstallment.transaction.transactionHeader': 'مشتريات يمكنك تقسيطها',
  'private.creditCardInstallment.transaction.failed': 'تعذّر تحميل أقساطك',
  'private.creditCardInstallment.transaction.noPlans': 'لا توجد خطط على هذه البطاقة',
  'private.creditCardInstallment.transaction.noPurchases': 'لا توجد مشتريات قابلة للتقسيط حالياً',
  'private.creditCardInstallment.transaction.active': 'نشطة',
  'private.creditCardInstallment.transaction.ended': 'منتهية',
  'private.creditCardInstallment.transactionDetails.title': 'تفاصيل العملية',
  'private.creditCardInstallment.planDetails.title': 'تفاصيل الخطة',
  'private.creditCardInstallment.planDetails.paid': 'الأقساط المسدَّدة',
  'private.creditCardInstallment.installmentLimitWarning.title': 'بلغت الحد الأقصى للخطط',
  'private.creditCardInstallment.installmentLimitWarning.subtitle':
    'الحد الأقصى 10 خطط نشطة للبطاقة. يمكنك إضافة خطة جديدة بعد انتهاء إحداها.',
  'private.creditCardInstallment.installmentLimitWarning.buttons.ok': 'حسناً',
  'private.creditCardInstallment.convertToInstallment.title': 'اختر الخطة',
  'private.creditCardInstallment.convertToInstallment.none': 'لا تتوفر خطة لهذه العملية',
  'private.creditCardInstallment.convertToInstallment.buttons.learn_more': 'معرفة المزيد',
  'private.creditCardInstallment.convertToInstallment.aboutKorMiva':
    'تُقسَّم العملية إلى أقساط متساوية تُضاف إلى كشوفك الشهرية، وتطّلع على المبلغ الإجمالي مع هامش الربح قبل التأكيد.',
  'private.creditCardInstallment.convertToInstallment.aboutSpp':
    'تسدّد قسطاً شهرياً ثابتاً يشمل هامش ربح شهرياً، وتطّلع على قيمة القسط وتاريخ الانتهاء قبل التأكيد.',
  'private.creditCardInstallment.stepOne.instruction': 'اختر عدد أشهر التقسيط.',
  'private.creditCardInstallment.stepOne.transactionAmount': 'مبلغ العملية',
  'private.creditCardInstallment.stepOne.monthlyInstallment': 'الأقساط الشهرية',
  'private.creditCardInstallment.stepOne.months':
    'one: شهر واحد | two: شهران | few: {{count}} أشهر | many: {{count}} شهراً | other: {{count}} شهر',
  'private.creditCardInstallment.stepOne.perMonth': '{{amount}} شهرياً',
  'private.creditCardInstallment.stepOne.markup': 'هامش الربح',
  'private.creditCardInstallment.stepTwo.content.korMivaDescription': 'أقساط متساوية وتكلفة إجمالية معروفة من البداية.',
  'private.creditCardInstallment.stepTwo.content.sppDescription': 'قسط شهري ثابت بهامش ربح شهري.',
  'private.creditCardInstallment.stepTwo.installmentDetails.transactionAmount': 'مبلغ العملية',
  'private.creditCardInstallment.stepTwo.installmentDetails.installmentPlan': 'الخطة',
  'private.creditCardInstallment.stepTwo.installmentDetails.monthlyInstallmentAmount': 'القسط الشهري',
  'private.creditCardInstallment.stepTwo.installmentDetails.monthlyProfitMarkup': 'هامش الربح الشهري',
  'private.creditCardInstallment.stepTwo.installmentDetails.fullInstallmentAmount': 'إجمالي مبلغ السداد',
  'private.creditCardInstallment.stepTwo.installmentDetails.startDate': 'تاريخ البدء',
  'private.creditCardInstallment.stepTwo.installmentDetails.endDate': 'تاريخ الانتهاء',
  'private.creditCardInstallment.stepTwo.installmentDetails.terms': 'أوافق على الشروط والأحكام.',
  'private.creditCardInstallment.stepTwo.button.learnMore': 'عرض الشروط',
  'private.creditCardInstallment.stepThree.heading': 'تم إنشاء خطة التقسيط',
  'private.creditCardInstallment.stepThree.subHeading': 'تاريخ الشراء',
  'private.creditCardInstallment.stepThree.download': 'تنزيل مستند الخطة',
};

/**
 * The limit warning above spells out 10 as plain text, apart from the MOST_ACTIVE_PLANS constant
 * that the page compares with, so a change to that constant needs a change here too.
 */
export default ar;
