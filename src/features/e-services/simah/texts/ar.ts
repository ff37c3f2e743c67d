/*
 * Arabic wording for the SIMAH registration and result pages, under the same keys as the English
 * texts, which are imported for their type alone.
 */
import type en from './en';

/**
 * A key of the English texts without an entry here is a compile error, so both languages have to
 * be extended together.
 */
const ar: Record<keyof typeof en, string> = {
  'private.eServiceSIMAH.title': 'التسجيل في سمة',
  'private.eServiceSIMAH.subtitle': 'سنرسل هذه البيانات إلى سمة لتتمكن من متابعة تقريرك الائتماني.',
  'private.eServiceSIMAH.registered_title': 'أنت مسجّل في سمة',
  'private.eServiceSIMAH.registered_subtitle': 'هذه بياناتك المسجّلة لدى سمة.',
  'private.eServiceSIMAH.learn_more': 'عرض الشروط',
  'private.eServiceSIMAH.mobile_number': 'رقم الجوال',
  'private.eServiceSIMAH.name': 'الاسم',
  'private.eServiceSIMAH.name_in_arabic': 'الاسم بالعربية',
  'private.eServiceSIMAH.address': 'العنوان',
  'private.eServiceSIMAH.id_number': 'رقم الهوية',
  'private.eServiceSIMAH.id_expiry_date': 'تاريخ انتهاء الهوية',
  'private.eServiceSIMAH.date_of_birth': 'تاريخ الميلاد',
  'private.eServiceSIMAH.i_accept_t_c': 'أوافق على الشروط والأحكام.',
  'private.eServiceSIMAH.register': 'تسجيل',
  'private.eServiceSIMAH.success': 'تم تسجيلك في سمة',
  'private.eServiceSIMAH.success_subtitle': 'يمكنك الآن متابعة تقريرك الائتماني لدى سمة.',
};

export default ar;
