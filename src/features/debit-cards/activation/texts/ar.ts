/*
 * Holds the Arabic texts of the activation, checked against the English ones. The type import is
 * gone at run time, so the English texts are not loaded along with these.
 */
import type en from './en';

/**
 * A key that is missing here, or that English lacks, fails to compile.
 */
const ar: Record<keyof typeof en, string> = {
  'private.activateCards.title': 'تفعيل البطاقة',
  'private.activateCards.subtitle': 'أدخل تاريخ الانتهاء المطبوع على البطاقة.',
  'private.activateCards.alreadyActivated': 'هذه البطاقة مفعّلة بالفعل. تابع فقط إذا استلمت بطاقة بلاستيكية جديدة لها.',
  'private.activateCards.expiry': 'تاريخ الانتهاء',
  'private.activateCards.mm_yy': 'MM/YY',
  'private.activateCards.invalid': 'أدخل الشهر والسنة مثل 08/29، على ألا يكون التاريخ منقضياً.',
  'private.activateCards.activate': 'تفعيل',
  'private.activateCards.activated': 'تم تفعيل بطاقتك',
  'private.activateCards.activatedSubtitle': 'يمكنك استخدامها الآن.',
  'private.activateCards.button_text': 'عرض بيانات البطاقة',
};

export default ar;
