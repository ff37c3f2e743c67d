/*
 * Holds the Arabic texts of the cash advance under the keys of the English ones, which are
 * imported as a type only and so add nothing at run time.
 */
import type en from './en';

/**
 * The type makes the compiler report a key that is missing here or unknown in English. It does not
 * compare the texts, so a placeholder such as `amount` must be kept by hand. The two
 * `thirtyPercentMaxLabel` texts are halves of one sentence with the amount between them, which is
 * why the second begins with the currency. The figures 5,000 and 30 percent are written out, and
 * have to change together with the rule in `maxAdvanceOn`.
 */
const ar: Record<keyof typeof en, string> = {
  'private.cashAdvance.common.buttons.next': 'التالي',
  'private.cashAdvance.common.buttons.confirm': 'خصم {{amount}} من البطاقة',
  'private.cashAdvance.mainstep.title': 'سلفة نقدية',
  'private.cashAdvance.mainstep.desc': 'اختر الحساب الذي يُودَع فيه المبلغ.',
  'private.cashAdvance.selectAmount.title': 'ما المبلغ الذي تحتاجه؟',
  'private.cashAdvance.selectAmount.textViewerLabel': 'المتاح للسلفة النقدية',
  'private.cashAdvance.selectAmount.fiveThousandMaxLabel': 'يمكنك سحب 5,000 ر.س كحد أقصى في المرة الواحدة.',
  'private.cashAdvance.selectAmount.thirtyPercentMaxLabel_1': 'يمكنك سحب ما يصل إلى',
  'private.cashAdvance.selectAmount.thirtyPercentMaxLabel_2': 'ر.س، أي 30 بالمئة من حد بطاقتك.',
  'private.cashAdvance.selectAmount.checkBalance': 'المبلغ أكبر من المتاح للسلفة النقدية. أدخل مبلغاً أقل.',
  'private.cashAdvance.selectAmount.checkMaxAmount': 'المبلغ يتجاوز الحد الأقصى للمرة الواحدة. أدخل مبلغاً أقل.',
  'private.cashAdvance.summary.termsDescription': 'يُخصم المبلغ والرسوم من بطاقتك فور التأكيد.',
  'private.cashAdvance.summary.terms': 'الشروط والأحكام',
  'private.cashAdvance.summary.title': 'مراجعة السلفة النقدية',
  'private.cashAdvance.summary.failed': 'تعذّر تجهيز السلفة النقدية',
  'private.cashAdvance.summary.toAccount': 'إلى حساب',
  'private.cashAdvance.summary.amount': 'المبلغ',
  'private.cashAdvance.summary.charged': 'يُخصم من بطاقتك',
  'private.cashAdvance.summary.charges': 'الرسوم',
  'private.cashAdvance.summary.fees': 'الرسوم',
  'private.cashAdvance.summary.vat': 'ضريبة القيمة المضافة',
  'private.cashAdvance.summary.total': 'إجمالي الرسوم',
  'private.cashAdvance.summary.accept': 'أوافق على الشروط والأحكام.',
  'private.cashAdvance.summary.more': 'عرض الشروط',
  'private.cashAdvance.success.title': 'تم تنفيذ السلفة النقدية',
  'private.cashAdvance.success.description': 'أُودع المبلغ في حسابك.',
  'private.cashAdvance.confirmation.title': 'سلفة نقدية',
  'private.cashAdvance.confirmation.fromCreditCard': 'من البطاقة',
};

export default ar;
