/*
 * Arabic wording for the list of e-services: its headings, states and empty message, the names of
 * the services, and the actions on a security token.
 */
import type en from './en';

/**
 * Typed by the keys of the English texts, so none of those can be left without an Arabic string.
 */
const ar: Record<keyof typeof en, string> = {
  'private.e_services.common.title': 'الخدمات الإلكترونية',
  'private.e_services.common.subtitle': 'سجّل في خدمة جديدة أو أدِر خدماتك الحالية.',
  'private.e_services.common.register': 'التسجيل',
  'private.e_services.common.registered': 'مسجّل',
  'private.e_services.common.error': 'تعذّر التحقق من الحالة. اضغط لإعادة المحاولة.',
  'private.e_services.common.none': 'لا توجد خدمات إلكترونية متاحة لك',
  'private.e_services.common.none_text': 'اتصل بنا لمعرفة طريقة الحصول عليها.',
  'private.e_services.services.simah': 'سمة',
  'private.e_services.services.absher': 'أبشر',
  'private.e_services.services.ips': 'التحويل الفوري',
  'private.e_services.services.p2p': 'التحويل برقم الجوال',
  'private.e_services.services.pelix': 'رموز QR من بيليكس',
  'private.e_services.services.veltra_token': 'رمز الأمان',
  'private.e_service_veltra.register.connect': 'ربط رمز الأمان',
  'private.e_service_veltra.change_token': 'تغيير رمز الأمان',
  'private.e_service_veltra.delete_token': 'حذف رمز الأمان',
};

export default ar;
