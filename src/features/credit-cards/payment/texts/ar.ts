/*
 * Arabic wording for the card payment pages, which the journey loads under its ar key. The English
 * file is imported as a type only, so it dictates the keys without its texts being loaded along
 * with these. Some keys serve more than one page: the reviewView amount label also stands on the
 * account page, and the fromAccount label on the result page.
 */
import type en from './en';

/**
 * The Record type makes the compiler reject a key that is missing here or unknown to the English
 * file. Values are checked only as strings, so the amount placeholder must be kept by hand: the
 * result page passes a parameter called amount for its subtitle, and a misspelt placeholder would
 * compile but stay unfilled.
 */
const ar: Record<keyof typeof en, string> = {
  'private.creditCardPayment.selectAmountView.title': 'سداد البطاقة',
  'private.creditCardPayment.selectAmountView.zivPanel.minimumDue': 'الحد الأدنى المستحق',
  'private.creditCardPayment.selectAmountView.zivPanel.lastStatementDue': 'مبلغ آخر كشف',
  'private.creditCardPayment.selectAmountView.zivPanel.fullOutstandingAmount': 'كامل المبلغ المستحق',
  'private.creditCardPayment.selectAmountView.otherAmount': 'مبلغ آخر',
  'private.creditCardPayment.selectAmountView.noFunds': 'لا يكفي رصيد أي من حساباتك لهذا المبلغ. أدخل مبلغاً أقل.',
  'private.creditCardPayment.payCardView.title': 'اختر حساباً',
  'private.creditCardPayment.payCardView.subtitle': 'يصل المبلغ إلى بطاقتك فوراً.',
  'private.creditCardPayment.payCardView.dropDownField.accountFrom': 'الدفع من',
  'private.creditCardPayment.payCardView.dropDownField.emptyText': 'اختر حساباً',
  'private.creditCardPayment.payCardView.cardTo': 'إلى البطاقة',
  'private.creditCardPayment.payCardView.error_message': 'رصيد هذا الحساب لا يكفي لسداد {{amount}}. اختر حساباً آخر.',
  'private.creditCardPayment.reviewView.title': 'مراجعة السداد',
  'private.creditCardPayment.reviewView.subtitle': 'تحقق من التفاصيل قبل السداد.',
  'private.creditCardPayment.reviewView.zivPanel.fromAccount': 'من حساب',
  'private.creditCardPayment.reviewView.zivPanel.toCreditCard': 'إلى البطاقة الائتمانية',
  'private.creditCardPayment.reviewView.zivPanel.amount': 'مبلغ السداد',
  'private.creditCardPayment.successView.title': 'تم السداد',
  'private.creditCardPayment.successView.subtitle': 'تم سداد {{amount}} لبطاقتك.',
  'private.creditCardPayment.successView.completed': 'مكتملة',
  'private.creditCardPayment.successView.successHub.zivPanel.status': 'الحالة',
  'private.creditCardPayment.successView.successHub.zivPanel.date': 'التاريخ',
  'private.creditCardPayment.successView.successHub.zivPanel.balance': 'رصيد الحساب',
  'private.creditCardPayment.successView.successHub.zivPanel.description': 'الوصف',
  'private.creditCardPayment.successView.successHub.zivPanel.cc_payment': 'سداد بطاقة ائتمانية',
};

export default ar;
