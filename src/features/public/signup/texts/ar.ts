import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'public.signup.signUp.title': 'اختر بيانات الدخول',
  'public.signup.signUp.subtitle': 'بها تدخل إلى التطبيق من الآن فصاعداً.',
  'public.signup.signUp.username': 'اسم المستخدم',
  'public.signup.signUp.usernameTaken': 'اسم المستخدم هذا محجوز. يرجى تجربة اسم آخر.',
  'public.signup.signUp.password': 'كلمة المرور',
  'public.signup.signUp.confirmPassword': 'كلمة المرور مرة أخرى',
  'public.signup.signUp.email': 'البريد الإلكتروني',
  'public.signup.signUp.emailExample': 'name@example.com',
  'public.signup.signUp.next': 'التالي',
};

export default ar;
