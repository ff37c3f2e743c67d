import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'public.errors.title': 'هذا الجوال غير آمن للخدمات المصرفية',
  'public.errors.message':
    'أُزيلت حماية الجوال الأصلية («روت» أو «جيلبريك»)، ما يعرّض أموالك للخطر. استخدم التطبيق على جوال آخر.',
  'public.inactiveAccount.account_inactive': 'حسابك غير نشط',
  'public.inactiveAccount.verify':
    'لم تستخدمه منذ فترة، فأوقفناه مؤقتاً حفاظاً على أمانه. أثبت هويتك لتتمكن من استخدامه من جديد.',
  'public.inactiveAccount.verify_identity': 'التحقق من هويتي',
  'public.somethingWentWrong.view.description': '<bdi>{{description}}</bdi>',
  'public.somethingWentWrong.view.title': 'تعذّر إتمام العملية',
  'public.somethingWentWrong.view.defaultErrorDescription': 'نعتذر عن ذلك. حاول بعد قليل أو اتصل بنا.',
  'public.somethingWentWrong.view.ok': 'رجوع',
  'public.somethingWentWrong.view.contactCustomerCare': 'التواصل مع خدمة العملاء',
};

export default ar;
