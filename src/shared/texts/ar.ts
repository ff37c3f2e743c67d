/*
 * Supplies the Arabic wording as one flat table from text key to string. Its type takes the keys
 * from the English table, so a key that is missing here, or that English lacks, does not compile.
 * The import is for types only and brings no English text along at run time.
 */
import type en from './en';

/**
 * The compiler compares keys, not wording, so the names inside double braces must be kept as they
 * are: with `star` 3 and `count` 5 the rating reads "3 من 5 نجوم". The blank at the start of the
 * text for seconds belongs to it.
 */
const ar: Record<keyof typeof en, string> = {
  'common.pictures.success': 'تمت العملية بنجاح',
  'common.pictures.identity_verified': 'تم التحقق من الهوية',
  'components.rating.label': 'التقييم',
  'components.rating.star': '{{star}} من {{count}} نجوم',
  'private.dashboard.unavailable_in_fast_login.title': 'تتطلب هذه الخدمة تسجيل دخول كاملاً',
  'private.dashboard.unavailable_in_fast_login.description':
    'لقد سجّلت الدخول بالبطاقة ورقمها السري. سجّل الخروج ثم عد باسم المستخدم وكلمة المرور.',
  'private.dashboard.unavailable_in_fast_login.login': 'تسجيل الخروج والدخول من جديد',
  'components.cardListHub.balance': 'الرصيد',
  'file_input.camera': 'التقاط صورة',
  'file_input.gallery': 'اختيار من معرض الصور',
  'file_input.files': 'اختيار ملف',
  'public.auth.components.otp.seconds': ' ث',
  'public.auth.components.otp.sms.title': 'التأكيد برمز',
  'public.auth.components.otp.sms.subtitleView': 'أرسلنا رمزاً من 4 أرقام إلى',
  'public.auth.components.otp.sms.titleWrongCode': 'هذا الرمز غير صحيح',
  'public.auth.components.otp.sms.validLeft': 'الوقت المتبقي:',
  'public.auth.components.otp.sms.sendButton': 'إرسال رمز جديد',
  'public.auth.components.otp.sms.switch_token': 'استخدام تطبيق رمز الأمان بدلاً من ذلك',
  'public.auth.components.otp.sms.cancel.title': 'هل تريد التوقف هنا؟',
  'public.auth.components.otp.sms.cancel.subtitle': 'لن يُنفّذ أي شيء بدون الرمز.',
  'public.auth.components.otp.sms.cancel.continue': 'متابعة',
  'public.auth.components.otp.token.titleView': 'التأكيد برمز الأمان',
  'public.auth.components.otp.token.subtitle': 'أدخل الرمز المكوّن من 6 أرقام الظاهر في تطبيق رمز الأمان.',
  'public.auth.components.otp.token.sendButton': 'إرسال رسالة نصية',
  'public.auth.pages.otp.validateSms.error': 'تعذّر تأكيد الرمز المرسل في الرسالة النصية.',
  'public.auth.pages.otp.validateToken.error': 'تعذّر تأكيد رمز الأمان من التطبيق.',
  'private.mfa.not_loaded': 'تعذّر طلب رمز التأكيد.',
};

export default ar;
