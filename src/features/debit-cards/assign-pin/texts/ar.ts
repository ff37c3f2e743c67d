/*
 * Holds the Arabic texts of the PIN change, which the journey loads as `ar`. The English file is
 * imported for its type alone, so it isn't loaded along with this one.
 */
import type en from './en';

/**
 * A key that is missing here, or that English doesn't have, fails to compile.
 */
const ar: Record<keyof typeof en, string> = {
  'private.assignPin.mainView.title': 'تغيير الرقم السري',
  'private.assignPin.mainView.subtitle': 'اختر 4 أرقام يصعب تخمينها.',
  'private.assignPin.mainView.labels.newPin': 'الرقم السري الجديد',
  'private.assignPin.mainView.labels.reenterNewPin': 'تأكيد الرقم السري الجديد',
  'private.assignPin.mainView.errorMessages.pinNotMatch': 'الرقمان السريان غير متطابقين.',
  'private.assignPin.mainView.errorMessages.pinIncorrectFormat': 'أدخل 4 أرقام.',
  'private.assignPin.mainView.placeholder.fourDigits': '4 أرقام',
  'private.assignPin.successView.title': 'تم تغيير رقمك السري',
  'private.assignPin.successView.subtitle': 'استخدم الرقم الجديد من الآن.',
};

export default ar;
