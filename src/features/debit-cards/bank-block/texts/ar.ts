/*
 * Holds the Arabic texts for the choice after a bank's block and for the result of lifting it.
 * Only the type of the English file is used, so that file isn't loaded with this one.
 */
import type en from './en';

/**
 * The compiler reports each key that is missing or unknown, so a new text needs both languages at
 * once.
 */
const ar: Record<keyof typeof en, string> = {
  'private.bankTriggeredBlock.title': 'حظرنا بطاقتك',
  'private.bankTriggeredBlock.subtitle': 'لاحظنا نشاطاً غير معتاد. ماذا تود أن تفعل؟',
  'private.bankTriggeredBlock.cannotUnblock': 'لا يمكن رفع هذا الحظر من التطبيق. يرجى الاتصال بنا أو زيارة أحد الفروع.',
  'private.bankTriggeredBlock.options.unblock.title': 'رفع الحظر عن بطاقتي',
  'private.bankTriggeredBlock.options.unblock.subtitle': 'أنا من نفّذ العمليات الأخيرة.',
  'private.bankTriggeredBlock.options.stopCard.title': 'إلغاء البطاقة واستبدالها',
  'private.bankTriggeredBlock.options.stopCard.subtitle': 'ربما استخدم شخص آخر بطاقتي.',
  'private.bankTriggeredBlock.options.close.title': 'إبقاء الحظر',
  'private.bankTriggeredBlock.options.close.subtitle': 'سأقرر لاحقاً.',
  'private.bankTriggeredBlock.unblockSuccess.title': 'تم رفع الحظر عن بطاقتك',
  'private.bankTriggeredBlock.unblockSuccess.subtitle': 'يمكنك استخدامها من جديد الآن.',
};

export default ar;
