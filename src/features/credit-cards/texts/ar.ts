/*
 * Arabic names for the credit card services, such as statements, limit and insurance, under the
 * keys of the English file, which is imported as a type only.
 */
import type en from './en';

/**
 * A missing or unknown key stops the compiler.
 */
const ar: Record<keyof typeof en, string> = {
  'private.creditCards.e_statement': 'كشوف الحساب',
  'private.creditCards.card_limit': 'حد البطاقة',
  'private.creditCards.installment_plans': 'خطط التقسيط',
  'private.creditCards.rewards': 'المكافآت',
  'private.creditCards.insurance': 'التأمين',
  'private.creditCards.cash_advance': 'سلفة نقدية',
  'private.creditCards.travel_notice': 'إشعار السفر',
  'private.creditCards.scheduled_payment': 'السداد المجدول',
  'private.creditCards.card_delivery': 'توصيل البطاقة',
  'private.creditCards.sadad_reference_number': 'الرقم المرجعي لسداد',
  'private.creditCards.phone_number': 'رقم الجوال',
};

export default ar;
