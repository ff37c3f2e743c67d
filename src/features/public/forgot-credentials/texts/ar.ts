import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'public.forgotCredentials.buttons.login': 'الانتقال إلى تسجيل الدخول',
  'public.forgotCredentials.options.mainTitle': 'ما الذي نسيته؟',
  'public.forgotCredentials.options.description': 'سنساعدك على الدخول من جديد. تريد دخولاً أسرع؟',
  'public.forgotCredentials.options.fast_login_link': 'سجّل الدخول ببطاقتك',
  'public.forgotCredentials.options.description_without_link': 'سنساعدك على الدخول من جديد.',
  'public.forgotCredentials.options.radioButtons.username': 'اسم المستخدم',
  'public.forgotCredentials.options.radioButtons.password': 'كلمة المرور',
  'public.forgotCredentials.iqama.mainTitle.username': 'أدخل رقم هويتك',
  'public.forgotCredentials.iqama.description.username': 'أدخل رقم الهوية الوطنية أو الإقامة لاستعادة اسم المستخدم.',
  'public.forgotCredentials.iqama.mainTitle.password': 'أدخل رقم هويتك',
  'public.forgotCredentials.iqama.description.password': 'أدخل رقم الهوية الوطنية أو الإقامة لإعادة تعيين كلمة المرور.',
  'public.forgotCredentials.verify.title': 'التحقق من هويتك',
  'public.forgotCredentials.verify.description': 'أدخل رقم أي بطاقة من أورلا ورقمها السري.',
  'public.forgotCredentials.success.titleForUsername': 'اسم المستخدم: <bdi dir="ltr">{{username}}</bdi>',
  'public.forgotCredentials.success.copy': 'نسخ اسم المستخدم',
  'public.forgotCredentials.success.copied': 'تم نسخ اسم المستخدم',
  'public.forgotCredentials.success.titleForPassword': 'شكراً لك، تحققنا من هويتك',
  'public.forgotCredentials.success.passwordComesNext': 'يمكنك الآن اختيار كلمة مرور جديدة',
  'public.forgotCredentials.new.title': 'اختر كلمة مرور جديدة',
  'public.forgotCredentials.new.description': 'اختر كلمة مرور لا تستخدمها في أي مكان آخر.',
  'public.forgotCredentials.new.newPassword.label': 'كلمة المرور الجديدة',
  'public.forgotCredentials.new.confirm.label': 'تأكيد كلمة المرور الجديدة',
  'public.forgotCredentials.reset.title': 'تم تعيين كلمة المرور الجديدة',
  'public.forgotCredentials.reset.description': 'يمكنك تسجيل الدخول بها الآن.',
};

export default ar;
