/*
 * Arabic texts of the card set-up, with the English file imported as a type only, so its texts are
 * not loaded along.
 */
import type en from './en';

/**
 * A key that is missing here or unknown in English fails to compile.
 */
const ar: Record<keyof typeof en, string> = {
  'private.configureCard.deliveryMethod.mainTitle': 'كيف تود استلام البطاقة؟',
  'private.configureCard.deliveryMethod.deliver': 'التوصيل إلى عنواني',
  'private.configureCard.deliveryMethod.kiosk': 'الطباعة من جهاز أورلا للخدمة الذاتية',
  'private.configureCard.deliveryMethod.confirm': 'طلب البطاقة',
  'private.configureCard.loading.textFooter': 'جارٍ إعداد بطاقتك',
  'private.configureCard.success.cardConfigured': 'تم إعداد بطاقتك',
  'private.configureCard.success.configuredBy': 'موعد الجاهزية',
  'private.configureCard.buttons.edit': 'تغيير العنوان',
};

export default ar;
