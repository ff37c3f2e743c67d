import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.feedback.title': 'شاركنا رأيك',
  'private.feedback.subtitle': 'ما مدى احتمال أن توصي صديقاً ببنك أورلا؟',
  'private.feedback.form.reasonOfScore': 'ما سبب تقييمك؟',
  'private.feedback.send': 'إرسال الرأي',
  'private.feedback.ratingLabels.none': 'حرّك المؤشر لاختيار تقييمك',
  'private.feedback.ratingLabels.very_unlikely': 'مستبعد جداً',
  'private.feedback.ratingLabels.unlikely': 'مستبعد',
  'private.feedback.ratingLabels.unsure': 'غير متأكد',
  'private.feedback.ratingLabels.likely': 'محتمل',
  'private.feedback.ratingLabels.very_likely': 'محتمل جداً',
  'private.feedback.submitted.title': 'شكراً لك',
  'private.feedback.submitted.subtitle': 'رأيك يساعدنا على تحسين خدماتنا.',
};

export default ar;
