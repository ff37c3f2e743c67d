/*
 * Arabic wording for the top-up pages, with its keys checked against the English texts when
 * compiled.
 */
import type en from './en';

/**
 * The names in double braces must stay as they are, because the page fills them in by name. In the
 * button's text, amount is the typed sum as formatted money; in the helper text it is the bare
 * limit, with currency beside it.
 */
const ar: Record<keyof typeof en, string> = {
  'private.prepaid_card_top_up.init_title': 'شحن البطاقة',
  'private.prepaid_card_top_up.init_sub_title': 'يُضاف المبلغ إلى بطاقتك فوراً.',
  'private.prepaid_card_top_up.fields.from': 'من حساب',
  'private.prepaid_card_top_up.fields.amount': 'المبلغ',
  'private.prepaid_card_top_up.fields.amountHelperText': 'مبلغ دون كسور، حتى {{amount}} {{currency}} في المرة الواحدة.',
  'private.prepaid_card_top_up.fields.search_account_empty_ext': 'لا يوجد لديك حساب للشحن منه',
  'private.prepaid_card_top_up.actions.topUp': 'شحن {{amount}}',
  'private.prepaid_card_top_up.actions.close': 'إغلاق',
  'private.prepaid_card_top_up.success_title': 'تم شحن بطاقتك',
  'private.prepaid_card_top_up.success_sub_title': 'المبلغ متاح للاستخدام الآن.',
  'private.prepaid_card_top_up.date': 'التاريخ',
  'private.prepaid_card_top_up.reference': 'الرقم المرجعي',
  'private.prepaid_card_top_up.balance': 'رصيد الحساب',
  'private.prepaid_card_top_up.commons.currency': 'ر.س',
};

export default ar;
