/*
 * Holds the Arabic texts of both letters under the same keys as the English ones. Some keys are
 * put together at run time: for the name issueIbanLetter the success page starts from
 * private.issueIbanLetter.successView and adds .title or .subtitle. A search for the whole key may
 * therefore find no use of it, though the page needs it.
 */
import type en from './en';

/**
 * The keys come from the type of the English texts, so a key left out here does not compile. The
 * import is of the type alone and loads no English text at run time.
 */
const ar: Record<keyof typeof en, string> = {
  'private.letters.accountsFailed': 'تعذّر تحميل حساباتك',
  'private.issueIbanLetter.mainView.title': 'خطاب الآيبان',
  'private.issueIbanLetter.mainView.subtitle': 'خطاب مختوم من البنك يثبت بيانات حسابك.',
  'private.issueIbanLetter.mainView.accountSelect': 'الحساب',
  'private.issueIbanLetter.mainView.accountSelectEmpty': 'اختر حساباً',
  'private.issueIbanLetter.mainView.ibanNumber': 'رقم الآيبان',
  'private.issueIbanLetter.mainView.bbanNumber': 'رقم الحساب',
  'private.issueIbanLetter.mainView.termsAndConditions': 'أوافق على الشروط والأحكام.',
  'private.issueIbanLetter.mainView.learnMore': 'عرض الشروط',
  'private.issueIbanLetter.mainView.buttons.next': 'التالي',
  'private.issueIbanLetter.successView.title': 'تنزيل خطاب الآيبان',
  'private.issueIbanLetter.successView.subtitle': 'يُصدره البنك عند تنزيله، ولن يُطلب أي شيء قبل ذلك.',
  'private.issueIbanLetter.successView.buttons.downloadPdf': 'تنزيل ملف PDF',
  'private.issueBalanceCertificate.mainView.title': 'شهادة رصيد',
  'private.issueBalanceCertificate.mainView.subtitle': 'شهادة مختومة من البنك تثبت رصيدك.',
  'private.issueBalanceCertificate.mainView.accountSelect': 'الحساب',
  'private.issueBalanceCertificate.mainView.accountSelectEmpty': 'اختر حساباً',
  'private.issueBalanceCertificate.mainView.ibanNumber': 'رقم الآيبان',
  'private.issueBalanceCertificate.mainView.balance': 'الرصيد',
  'private.issueBalanceCertificate.mainView.termsAndConditions': 'أوافق على الشروط والأحكام.',
  'private.issueBalanceCertificate.mainView.learnMore': 'عرض الشروط',
  'private.issueBalanceCertificate.mainView.buttons.next': 'التالي',
  'private.issueBalanceCertificate.successView.title': 'تنزيل شهادة الرصيد',
  'private.issueBalanceCertificate.successView.subtitle': 'يُصدرها البنك عند تنزيلها، ولن يُطلب أي شيء قبل ذلك.',
  'private.issueBalanceCertificate.successView.buttons.downloadPdf': 'تنزيل ملف PDF',
};

/**
 * The only export, so whoever loads this module has to read its default.
 */
export default ar;
