/** A customer of the bank chooses a user name and a password. */
export default {
  'public.signup.signUp.username': 'Username',
  'public.signup.signUp.password': 'Password',
  'public.signup.signUp.confirmPassword': 'Confirm password',
  'public.signup.signUp.email': 'Email address',
  'public.signup.signUp.emailExample': 'name@example.com',
};
