import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'public.errors.title': 'هذا الهاتف غير آمن للخدمات المصرفية',
  'public.errors.message':
    'أُزيلت حماية الجهاز الأصلية (بكسر الحماية أو "الروت")، وقد تتعرض أموالك للخطر. يرجى استخدام التطبيق على هاتف آخر.',
  'public.inactiveAccount.account_inactive': 'حسابك غير نشط',
  'public.inactiveAccount.verify':
    'لم تستخدمه منذ فترة، فأوقفناه مؤقتاً حفاظاً على أمانه. أثبت هويتك لتتمكن من استخدامه من جديد.',
  'public.inactiveAccount.verify_identity': 'التحقق من هويتي',
  'public.somethingWentWrong.view.description': '{{description}}',
  'public.somethingWentWrong.view.title': 'لم تتم العملية',
  'public.somethingWentWrong.view.defaultErrorDescription':
    'نعتذر عن ذلك. يرجى المحاولة بعد قليل أو الاتصال بنا، ويسعدنا أن نساعدك.',
  'public.somethingWentWrong.view.ok': 'رجوع',
  'public.somethingWentWrong.view.contactCustomerCare': 'التواصل مع خدمة العملاء',
};

export default ar;
