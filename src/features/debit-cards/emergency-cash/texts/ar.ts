/*
 * Supplies the Arabic wording for the emergency cash pages, from choosing an amount and PIN to the
 * reference number, its countdown and cancellation. The English texts are imported as a type, so
 * they set the keys without being loaded at run time.
 */
import type en from './en';

/**
 * The Record type makes a missing or unknown key a compile error, but it does not look inside the
 * strings. Names in double braces, such as amount, currency, countdownTime and message, must
 * therefore be kept exactly as they are, or their values will not be filled in. The bdi element
 * around message isolates its direction, so that a left-to-right message does not disturb the
 * right-to-left text around it.
 */
const ar: Record<keyof typeof en, string> = {
  'private.emergencyCash.title': 'النقد الطارئ',
  'private.emergencyCash.subtitle': 'اسحب حتى 1,000 ر.س من أجهزة الصراف الآلي التابعة لنا دون بطاقة.',
  'private.emergencyCash.learnMore': 'طريقة الاستخدام',
  'private.emergencyCash.about':
    'اختر المبلغ ورقماً سرياً وسنزوّدك برقم مرجعي. عند الصراف الآلي اختر النقد الطارئ وأدخل الرقمين قبل انتهاء المهلة. لا تشاركهما إلا مع من تأتمنه على استلام المبلغ.',
  'private.emergencyCash.inputs.accounts': 'من حساب',
  'private.emergencyCash.inputs.withdrawalAmount': 'المبلغ',
  'private.emergencyCash.inputs.multiplesOfHundred': 'أدخل مبلغاً من مضاعفات 100، مثل 500.',
  'private.emergencyCash.inputs.pin': 'الرقم السري',
  'private.emergencyCash.inputs.reenterPin': 'تأكيد الرقم السري',
  'private.emergencyCash.inputs.fourthDigits': '4 أرقام',
  'private.emergencyCash.inputs.sar': 'ر.س',
  'private.emergencyCash.inputs.selectAccount': 'اختر حساباً',
  'private.emergencyCash.next': 'التالي',
  'private.emergencyCash.request': 'طلب النقد',
  'private.emergencyCash.enterPin': 'اختر رقماً سرياً',
  'private.emergencyCash.enterPinNote': 'ستدخل هذه الأرقام الأربعة في الصراف الآلي، وهي صالحة لهذه العملية فقط.',
  'private.emergencyCash.emergencyCashSuccessfully': 'رقمك المرجعي',
  'private.emergencyCash.emergencyCashSuccessfullyNote':
    'أدخله مع رقمك السري في أحد أجهزة الصراف الآلي لاستلام {{amount}} {{currency}}.',
  'private.emergencyCash.enterAtAtm': 'أدخله مع رقمك السري في أحد أجهزة الصراف الآلي.',
  'private.emergencyCash.timeLeft': 'الوقت المتبقي: {{countdownTime}}',
  'private.emergencyCash.showNearbyAtms': 'أقرب صراف آلي',
  'private.emergencyCash.cancelRequest': 'إلغاء الطلب',
  'private.emergencyCash.cancelModal.title': 'هل تريد إلغاء هذا الطلب؟',
  'private.emergencyCash.cancelModal.subtitle': 'سيتوقف العمل بالرقم المرجعي.',
  'private.emergencyCash.cancelModal.yes': 'إلغاء الطلب',
  'private.emergencyCash.cancelModal.no': 'الإبقاء عليه',
  'private.emergencyCash.successPage.title': 'تم إلغاء طلبك',
  'private.emergencyCash.successPage.subtitle': 'لم يعد الرقم المرجعي صالحاً.',
  'private.emergencyCash.failPage.title': 'تعذّر إلغاء طلبك',
  'private.emergencyCash.failPage.subtitle': '<bdi>{{message}}</bdi>',
  'private.emergencyCash.pinNotMatch': 'الرقمان السريان غير متطابقين.',
};

export default ar;
