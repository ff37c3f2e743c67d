/*
 * The Arabic texts of the kit's own elements.
 */
import type en from './en';

/**
 * Typed by the English keys, so a missing key does not compile. Placeholders keep their English
 * names.
 */
const ar: Record<keyof typeof en, string> = {
  'qui-component.close': 'إغلاق',
  'qui-component.stepper.label-of': 'من',
  'qui-component.carousel.label-slide': '{{number}} من {{count}}',
  'qui-component.carousel.label-previous': 'السابق',
  'qui-component.carousel.label-next': 'التالي',
  'qui-component.qr.label': 'رمز الاستجابة السريعة (QR)',
};

export default ar;
