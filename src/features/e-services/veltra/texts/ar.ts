/*
 * Holds the Arabic wording of the token pages under the same flat keys as the English one. The
 * English texts are imported as a type only, so loading Arabic doesn't load them too. The journeys
 * fetch this module through its default export.
 */
import type en from './en';

/**
 * The annotation makes the English object the list of required keys: one that is added there and
 * not here fails to compile. The double braces are filled in at run time and must keep their
 * names. The register page passes amount, the fee including VAT written as money, and the success
 * page passes state, itself a translated word: with "تفعيل" the title reads "تم تفعيل رمز الأمان".
 */
const ar: Record<keyof typeof en, string> = {
  'private.e_service_veltra.serial_number': 'الرقم التسلسلي',
  'private.e_service_veltra.activation_code': 'رمز التفعيل',
  'private.e_service_veltra.registration_code': 'رمز التسجيل',
  'private.e_service_veltra.register.title': 'الحصول على رمز الأمان',
  'private.e_service_veltra.register.description':
    'أكّد عملياتك برمز من تطبيق رمز الأمان، حتى حين لا تصلك الرسائل النصية.',
  'private.e_service_veltra.register.issued': 'رمز الأمان جاهز. اربطه لتبدأ استخدامه.',
  'private.e_service_veltra.register.order': 'الطلب مقابل {{amount}}',
  'private.e_service_veltra.register.account': 'من',
  'private.e_service_veltra.register.fee': 'الرسوم',
  'private.e_service_veltra.register.vat': 'ضريبة القيمة المضافة',
  'private.e_service_veltra.register.total': 'الإجمالي',
  'private.e_service_veltra.register.no_account': 'يلزمك حساب رئيسي لسداد رسوم رمز الأمان.',
  'private.e_service_veltra.activation.title': 'تفعيل رمز الأمان',
  'private.e_service_veltra.activation.activate': 'تفعيل رمز الأمان',
  'private.e_service_veltra.activation.description': 'أدخل هذه الأرقام في تطبيق رمز الأمان، ثم أكّد برمز التسجيل.',
  'private.e_service_veltra.callback.title': 'سنتصل بك الآن',
  'private.e_service_veltra.callback.description': 'أجب عن المكالمة واتبع التعليمات، ثم اضغط «إنهاء».',
  'private.e_service_veltra.callback.phoneNumber': 'رقم جوالك',
  'private.e_service_veltra.callback.call_again': 'المكالمة التالية بعد',
  'private.e_service_veltra.callback.call_me_now': 'اتصلوا بي الآن',
  'private.e_service_veltra.callback.finish': 'إنهاء',
  'private.e_service_veltra.callback.token_not_activated': 'لم يُفعَّل رمز الأمان بعد. أكمل المكالمة ثم حاول مرة أخرى.',
  'private.e_service_veltra.status.title': 'رمز الأمان',
  'private.e_service_veltra.status.state': 'الحالة',
  'private.e_service_veltra.status.last_used': 'آخر استخدام',
  'private.e_service_veltra.delete_modal.title': 'هل تريد حذف رمز الأمان؟',
  'private.e_service_veltra.delete_modal.description': 'ستتوقف رموزه عن العمل، وستصلك رموز التحقق برسالة نصية.',
  'private.e_service_veltra.success': 'تم {{state}} رمز الأمان',
  'private.e_service_veltra.states.activated': 'تفعيل',
  'private.e_service_veltra.states.removed': 'حذف',
  'private.e_service_veltra.activation_success': 'يمكنك استخدامه لتسجيل الدخول وتأكيد العمليات.',
  'private.e_service_veltra.deactivation_success': 'ستصلك رموز التحقق برسالة نصية.',
};

/**
 * A default export, because the journey's loader imports the module as a whole without picking a
 * name from it.
 */
export default ar;
