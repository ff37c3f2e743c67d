/*
 * Holds the Arabic wording of the feedback form and of the thanks after it. The number that ends a
 * rating key is the score it describes, from 0 to 10, as in the moods list of the feedback view.
 * The English texts are imported as a type, so this import loads nothing at run time.
 */
import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.feedback.title': 'شاركنا رأيك',
  'private.feedback.subtitle': 'ما مدى احتمال أن توصي صديقاً ببنك أورلا؟',
  'private.feedback.form.reasonOfScore': 'ما سبب تقييمك؟',
  'private.feedback.send': 'إرسال الرأي',
  'private.feedback.ratingLabels.none': 'حرّك المؤشر لاختيار تقييمك',
  'private.feedback.ratingLabels.label_0': 'مستبعد تماماً',
  'private.feedback.ratingLabels.label_1': 'مستبعد للغاية',
  'private.feedback.ratingLabels.label_2': 'مستبعد جداً',
  'private.feedback.ratingLabels.label_3': 'مستبعد',
  'private.feedback.ratingLabels.label_4': 'على الأرجح لا',
  'private.feedback.ratingLabels.label_5': 'غير متأكد',
  'private.feedback.ratingLabels.label_6': 'ربما',
  'private.feedback.ratingLabels.label_7': 'محتمل إلى حد ما',
  'private.feedback.ratingLabels.label_8': 'محتمل',
  'private.feedback.ratingLabels.label_9': 'محتمل جداً',
  'private.feedback.ratingLabels.label_10': 'بكل تأكيد',
  'private.feedback.submitted.title': 'شكراً لك',
  'private.feedback.submitted.subtitle': 'رأيك يساعدنا على تحسين خدماتنا.',
};

export default ar;
