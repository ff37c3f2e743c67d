/*
 * Holds the Arabic texts of the cheque book pages under the keys of the English file. Only the
 * type of that file is imported, so its texts are not loaded along with these. Texts that depend
 * on a number carry their plural forms in one string, parted by bars and each led by its category.
 */
import type en from './en';

/**
 * A key that is absent here, or unknown in English, fails to compile. The 25 sheets in the
 * subtitle are plain text, while booksValue takes its number from count.
 */
const ar: Record<keyof typeof en, string> = {
  'private.chequeBook.common.buttons.next': 'التالي',
  'private.chequeBook.detailsView.title': 'طلب دفاتر شيكات',
  'private.chequeBook.detailsView.subtitle': 'في كل دفتر 25 ورقة، ويمكنك استلام الدفاتر من أي فرع.',
  'private.chequeBook.detailsView.chequebookPages': 'كم دفتراً تحتاج؟',
  'private.chequeBook.detailsView.chequebooks':
    'one: دفتر شيكات واحد | two: دفترا شيكات | few: {{count}} دفاتر شيكات | other: {{count}} دفتر شيكات',
  'private.chequeBook.detailsView.pages': 'ورقة',
  'private.chequeBook.summaryView.title': 'مراجعة الطلب',
  'private.chequeBook.summaryView.account': 'الحساب',
  'private.chequeBook.summaryView.books': 'العدد',
  'private.chequeBook.summaryView.booksValue': 'other: {{count}} ورقة في كل دفتر',
  'private.chequeBook.summaryView.collect': 'من أين ستستلمها؟',
  'private.chequeBook.summaryView.branch': 'الفرع',
  'private.chequeBook.summaryView.branchEmpty': 'اختر فرعاً',
  'private.chequeBook.summaryView.map': 'البحث على الخريطة',
  'private.chequeBook.summaryView.bookType': 'نوع الشيكات',
  'private.chequeBook.summaryView.reissue': 'إعادة الطلب تلقائياً',
  'private.chequeBook.summaryView.reissueEmpty': 'لا',
  'private.chequeBook.summaryView.failed': 'تعذّر تحميل الفروع',
  'private.chequeBook.summaryView.order': 'تأكيد الطلب',
  'private.chequeBook.successView.title': 'تم طلب دفاتر الشيكات',
  'private.chequeBook.successView.subtitle': 'يمكنك استلامها من الفرع الذي اخترته.',
};

export default ar;
