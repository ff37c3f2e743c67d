import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'common.at': 'في',
  'common.error_message.unsettled_transaction':
    'لم يصلنا ردّ البنك، وربما نُفّذت العملية بالفعل. حاول مرة أخرى: سنتحقق أولاً ولن نرسل أي شيء مرتين.',
  'common.buttons.cancel': 'إلغاء',
  'common.buttons.continue': 'متابعة',
  'common.buttons.done': 'تم',
  'common.buttons.next': 'التالي',
  'common.error_message.no_matches_found': 'لا توجد نتائج مطابقة لبحثك.',
  'common.error_message.try_again': 'حدث خطأ ما. يرجى المحاولة مرة أخرى.',
  'common.error_message.unexpected': 'حدث خطأ غير متوقع.',
};

export default ar;
