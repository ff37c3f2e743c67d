/**
 * Holds the English labels of the previews, under the same keys as the Arabic ones.
 */
export default {
  'public.previews.title': 'Before the login',
  'public.previews.welcome': 'Welcome screen',
  'public.previews.signUp': 'Sign-up sheet',
  'public.previews.rememberMe': 'Remember me',
  'public.previews.userError': 'Failed identity check',
};
