/*
 * Holds the Arabic texts of the reset page; the English ones are imported as a type only, so they
 * are not loaded along.
 */
import type en from './en';

/**
 * A key missing here, or one that English lacks, fails to compile.
 */
const ar: Record<keyof typeof en, string> = {
  'public.resetPassword.components.reset.title': 'أعد تعيين كلمة المرور',
  'public.resetPassword.components.reset.subtitle':
    'أُدخلت كلمة المرور بشكل خاطئ ثلاث مرات، فأوقفنا اسم المستخدم هذا حفاظاً على أموالك.',
  'public.resetPassword.components.reset.username': 'اسم المستخدم',
  'public.resetPassword.components.reset.actionButton': 'اختيار كلمة مرور جديدة',
};

export default ar;
