import type { Wording } from './language.ts';

/** Labels that many of the bank's papers have. An area writes its own ones in place. */
export const words = {
  account: ['Account', 'الحساب'],
  amount: ['Amount', 'المبلغ'],
  balance: ['Balance', 'الرصيد'],
  beneficiary: ['Beneficiary', 'المستفيد'],
  branch: ['Branch', 'الفرع'],
  card: ['Card', 'البطاقة'],
  currency: ['Currency', 'العملة'],
  customer: ['Customer', 'العميل'],
  date: ['Date', 'التاريخ'],
  description: ['Description', 'الوصف'],
  fee: ['Fee', 'الرسوم'],
  from: ['From', 'من'],
  iban: ['IBAN', 'رقم الآيبان'],
  issued: ['Issued on', 'تاريخ الإصدار'],
  receipt: ['Receipt', 'إيصال'],
  reference: ['Reference number', 'الرقم المرجعي'],
  status: ['Status', 'الحالة'],
  to: ['To', 'إلى'],
  total: ['Total', 'الإجمالي'],
  vat: ['VAT', 'ضريبة القيمة المضافة'],
} as const satisfies Record<string, Wording>;
