/*
 * Supplies the Arabic wording for freezing and unfreezing a card, with the keys taken from the
 * English texts through a type-only import.
 */
import type en from './en';

/**
 * A key added to the English file must be added here too, or compilation fails. Keys ending in
 * _unfreeze are the counterparts that freezeTexts chooses, so a change to one wording usually
 * concerns its pair.
 */
const ar: Record<keyof typeof en, string> = {
  'private.freezeCard.firstView.title': 'إيقاف البطاقة مؤقتاً',
  'private.freezeCard.firstView.title_unfreeze': 'رفع الإيقاف عن البطاقة',
  'private.freezeCard.firstView.content': 'ستُرفض عمليات الدفع والسحب، ويمكنك رفع الإيقاف في أي وقت.',
  'private.freezeCard.firstView.content_unfreeze': 'ستتمكن من الدفع والسحب من جديد فوراً.',
  'private.freezeCard.firstView.button': 'إيقاف البطاقة مؤقتاً',
  'private.freezeCard.firstView.button_unfreeze': 'رفع الإيقاف',
  'private.freezeCard.messages.wait': 'جارٍ إيقاف بطاقتك',
  'private.freezeCard.messages.wait_unfreeze': 'جارٍ رفع الإيقاف',
  'private.freezeCard.messages.finish': 'بطاقتك موقوفة مؤقتاً',
  'private.freezeCard.messages.finish_unfreeze': 'بطاقتك نشطة من جديد',
  'private.freezeCard.messages.error': 'تعذّر تأكيد الإيقاف. تحقق من حالة البطاقة وحاول مرة أخرى.',
  'private.freezeCard.messages.error_unfreeze': 'تعذّر تأكيد رفع الإيقاف. تحقق من حالة البطاقة وحاول مرة أخرى.',
  'private.freezeCard.footer.wait1': 'لن يستغرق ذلك سوى لحظات.',
  'private.freezeCard.footer.wait2': 'سنكمل طلبك حتى لو غادرت هذه الصفحة.',
};

export default ar;
