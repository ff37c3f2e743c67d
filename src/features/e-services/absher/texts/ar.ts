/*
 * Arabic texts for both Absher journeys. The import is of the type alone, so the English texts are
 * not loaded with these.
 */
import type en from './en';

/**
 * A key that is missing here, or that the English texts lack, is a compile error.
 */
const ar: Record<keyof typeof en, string> = {
  'private.e_service_absher.absher_activation_title': 'تفعيل أبشر',
  'private.e_service_absher.absher_title': 'حسابك في أبشر مفعّل',
  'private.e_service_absher.absher_view_subtitle': 'تستخدم أبشر هذه البيانات للتحقق من هويتك والتواصل معك.',
  'private.e_service_absher.absher_view_id_number': 'رقم الهوية',
  'private.e_service_absher.absher_view_mobile_number': 'رقم الجوال',
  'private.e_service_absher.absher_view_email': 'البريد الإلكتروني',
  'private.e_service_absher.absher_activation_activate': 'تفعيل',
  'private.e_service_absher.learn_more': 'عرض الشروط',
  'private.e_service_absher.success': 'تم تفعيل أبشر',
  'private.e_service_absher.success_content': 'يمكنك الآن استخدام الخدمات الحكومية عبر أبشر.',
};

export default ar;
