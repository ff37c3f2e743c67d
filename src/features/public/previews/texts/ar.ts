/**
 * Holds the Arabic labels of the previews, under the same keys as the English ones.
 */
export default {
  'public.previews.title': 'قبل تسجيل الدخول',
  'public.previews.welcome': 'شاشة الترحيب',
  'public.previews.signUp': 'نافذة التسجيل',
  'public.previews.rememberMe': 'تذكّرني',
  'public.previews.userError': 'تعذّر التحقق من الهوية',
};
