/*
 * Arabic wording for the travel notice pages, checked against the English table by type. Only the
 * type is imported, so the English texts aren't loaded along with these.
 */
import type en from './en';

/**
 * A key that is missing here, or that English doesn't have, fails to compile. The separator is
 * more than wording: country names are joined with it, so it holds the Arabic comma and the space
 * after it. Keys must match what the pages ask for letter by letter, iniSubTitle included.
 */
const ar: Record<keyof typeof en, string> = {
  'private.travelNotice.travelNoticeListTitle': 'إشعارات السفر',
  'private.travelNotice.travelNoticeListSubTitle': 'ستعمل بطاقتك دون انقطاع خلال هذه الرحلات.',
  'private.travelNotice.travelNoticeListNoResult': 'لا توجد رحلات مسجّلة',
  'private.travelNotice.add': 'إضافة رحلة',
  'private.travelNotice.options': 'تعديل أو حذف',
  'private.travelNotice.edit': 'تعديل الإشعار',
  'private.travelNotice.delete': 'حذف الإشعار',
  'private.travelNotice.separator': '، ',
  'private.travelNotice.dateRange': 'مدة السفر',
  'private.travelNotice.deleteConfirmTitle': 'هل تريد حذف إشعار السفر؟',
  'private.travelNotice.deleteConfirmSubTitle': 'قد تُرفض بعد ذلك عمليات الدفع في هذه الدول.',
  'private.travelNotice.initTitle': 'رحلتك',
  'private.travelNotice.iniSubTitle': 'إلى أين ستسافر، ومتى؟',
  'private.travelNotice.countries': 'الدول',
  'private.travelNotice.selectCountries': 'اختر الدول',
  'private.travelNotice.countriesHeaderTitle': 'الدول',
  'private.travelNotice.apply': 'حفظ إشعار السفر',
  'private.travelNotice.initSuccessTitle': 'تم حفظ إشعار السفر',
  'private.travelNotice.initSuccessSubTitle': 'نتمنى لك رحلة سعيدة.',
  'private.travelNotice.deleteSuccessTitle': 'تم حذف إشعار السفر',
  'private.travelNotice.deleteSuccessSubTitle': 'يمكنك إضافة إشعار جديد في أي وقت.',
  'private.travelNotice.travelNoticeListSubTitleNoResult': 'أبلغنا بوجهتك لتعمل بطاقتك في الخارج دون انقطاع.',
  'private.travelNotice.balance': 'الرصيد',
  'private.travelNotice.noCard': 'تعذّر تسجيل رحلة لهذه البطاقة',
  'private.travelNotice.noCardText': 'البطاقة غير مدرجة في قائمة بطاقات السفر لدى البنك. أعد المحاولة لاحقاً.',
};

export default ar;
