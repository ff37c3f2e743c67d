/** A customer of the bank chooses a user name and a password. */
export default {
  'public.signup.signUp.username': 'User name',
  'public.signup.signUp.password': 'Password',
  'public.signup.signUp.confirmPassword': 'The password again',
  'public.signup.signUp.email': 'E-mail address',
  'public.signup.signUp.emailExample': 'name@example.com',
};
