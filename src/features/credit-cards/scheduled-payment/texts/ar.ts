/*
 * Arabic wording for the scheduled payment pages, loaded by the journey under its ar key. Only the
 * type of the English file is imported, so it fixes the set of keys and adds no texts of its own.
 * Some entries are values and not labels: monthly, directDebit and dueDay are shown as the content
 * of a row.
 */
import type en from './en';

/**
 * A key added to the English file fails to compile until it stands here too. The percOfOutstanding
 * text is never shown alone: the payment method page puts the bank's description and a space in
 * front of it, so it must read as the end of a phrase that starts with a figure.
 */
const ar: Record<keyof typeof en, string> = {
  'private.scheduledPayments.scheduledPayment.title': 'السداد المجدول',
  'private.scheduledPayments.scheduledPayment.subtitle': 'نخصم دفعة بطاقتك تلقائياً كل شهر.',
  'private.scheduledPayments.scheduledPayment.transactionName': 'العملية',
  'private.scheduledPayments.scheduledPayment.scheduledPaymentTrans': 'سداد مجدول',
  'private.scheduledPayments.scheduledPayment.description': 'الوصف',
  'private.scheduledPayments.scheduledPayment.directDebit': 'خصم مباشر',
  'private.scheduledPayments.scheduledPayment.paid': 'التكرار',
  'private.scheduledPayments.scheduledPayment.monthly': 'شهرياً',
  'private.scheduledPayments.scheduledPayment.nextDue': 'الاستحقاق القادم',
  'private.scheduledPayments.scheduledPayment.manage': 'إدارة',
  'private.scheduledPayments.reviewPayment.title': 'دفعتك الشهرية',
  'private.scheduledPayments.reviewPayment.subtitle': 'راجع التفاصيل ثم اختر المبلغ الذي نخصمه.',
  'private.scheduledPayments.reviewPayment.monthlyInstallments': 'الدفعات الشهرية',
  'private.scheduledPayments.reviewPayment.currentAccount': 'حساب البطاقة',
  'private.scheduledPayments.reviewPayment.balance': 'المبلغ المستحق',
  'private.scheduledPayments.reviewPayment.monthlyPaymentDue': 'موعد الاستحقاق',
  'private.scheduledPayments.reviewPayment.dueDay': 'الخامس من كل شهر',
  'private.scheduledPayments.paymentMethod.title': 'كم نخصم كل شهر؟',
  'private.scheduledPayments.paymentMethod.subtitle': 'يمكنك تغيير اختيارك في أي وقت.',
  'private.scheduledPayments.paymentMethod.deductMinDue': 'الحد الأدنى المستحق',
  'private.scheduledPayments.paymentMethod.percOfOutstanding': 'بالمئة من المبلغ المستحق',
  'private.scheduledPayments.paymentMethod.deductStatementAmt': 'كامل مبلغ الكشف',
  'private.scheduledPayments.paymentMethod.lastStatementAmt': 'كل ما ورد في آخر كشف',
  'private.scheduledPayments.successPayment.title': 'تم تحديث السداد المجدول',
  'private.scheduledPayments.successPayment.subtitle': 'يسري اختيارك من تاريخ الاستحقاق القادم.',
};

export default ar;
