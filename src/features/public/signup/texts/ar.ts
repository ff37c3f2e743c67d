/*
 * Holds the Arabic labels of the sign-up form, importing English only as a type.
 */
import type en from './en';

/**
 * Both languages must have exactly the same keys to compile.
 */
const ar: Record<keyof typeof en, string> = {
  'public.signup.signUp.username': 'اسم المستخدم',
  'public.signup.signUp.password': 'كلمة المرور',
  'public.signup.signUp.confirmPassword': 'تأكيد كلمة المرور',
  'public.signup.signUp.email': 'البريد الإلكتروني',
  'public.signup.signUp.emailExample': 'name@example.com',
};

export default ar;
