/*
 * Holds the Arabic texts by key, for look-up at run time. The English table is imported as a type,
 * so it sets the keys this one must have without its texts being loaded along with it. Besides
 * wording, the table carries the store addresses under `common.urls`.
 */
import type en from './en';

/**
 * The annotation makes the compiler refuse this table when a key of the English one is missing.
 * Double braces, as in `{{seconds}}`, mark a place filled in when the text is shown, so their name
 * must survive a new translation. The length limits, 6 and 8, are written into their texts
 * instead: a changed limit has to be changed here by hand.
 */
const ar: Record<keyof typeof en, string> = {
  'common.at': 'في',
  'common.error_message.unsettled_transaction':
    'لم يصلنا ردّ البنك، وربما نُفّذت العملية بالفعل. حاول مرة أخرى: سنتحقق أولاً ولن نرسل أي شيء مرتين.',
  'common.buttons.back': 'رجوع',
  'common.buttons.cancel': 'إلغاء',
  'common.buttons.close': 'إغلاق',
  'common.buttons.confirm': 'تأكيد',
  'common.buttons.continue': 'متابعة',
  'common.buttons.done': 'تم',
  'common.buttons.next': 'التالي',
  'common.error_message.no_matches_found': 'لا توجد نتائج مطابقة لبحثك.',
  'common.error_message.try_again': 'حدث خطأ ما. يرجى المحاولة مرة أخرى.',
  'common.error_message.unexpected': 'حدث خطأ غير متوقع.',
  'common.urls.apple_store': 'https://orla.example/veltra-mobile/ios',
  'common.urls.play_store': 'https://orla.example/veltra-mobile/android',
  'common.validators.card_number': 'يرجى التحقق من رقم البطاقة: أحد الأرقام خاطئ أو ناقص.',
  'common.validators.english_alphabetic': 'حرف إنجليزي واحد على الأقل',
  'common.validators.invalid_email': 'يرجى التحقق من البريد الإلكتروني.',
  'common.validators.max_length': '8 أحرف على الأكثر',
  'common.validators.min_length': '6 أحرف على الأقل',
  'common.validators.national_id': 'يرجى التحقق من رقم الهوية: أحد الأرقام خاطئ أو ناقص.',
  'common.validators.numeric_character': 'رقم واحد على الأقل',
  'common.validators.special_characters': 'أحرف إنجليزية وأرقام فقط',
  'common.validators.username_numbers_english_characters': 'أحرف إنجليزية وأرقام وعلامة _ فقط',
  'common.error_message.not_encrypted':
    'تعذّر إرسال هذه البيانات بأمان، فلم يُرسل أي شيء. يرجى مراجعة ما كتبته والمحاولة مرة أخرى.',
  'common.retry': 'حاول مرة أخرى',
  'common.session_expire.pop_up_title': 'هل ما زلت هنا؟',
  'common.session_expire.pop_up_subtitle': 'حفاظًا على أموالك سنسجّل خروجك خلال {{seconds}} ثانية.',
  'no_network.check_connection': 'يرجى التحقق من اتصالك. سنتابع فور عودة الاتصال.',
  'no_network.no_network_found': 'أنت غير متصل بالإنترنت',
  'private.dashboard.logout.button': 'تسجيل الخروج',
  'public.errors.unexpected_error_message': 'حدث خطأ ما',
  'public.enforceUpgrade.upgrade': 'احصل على الإصدار الجديد',
  'push.notifications.errorcontentpresent': 'تعذّر عرض هذه الرسالة.',
  'push.notifications.inactive': 'انتهى هذا العرض.',
};

export default ar;
