/** A customer of the bank chooses a user name and a password. */
export default {
  'public.signup.signUp.title': 'Choose your login',
  'public.signup.signUp.subtitle': 'With this you get into the app from now on.',
  'public.signup.signUp.username': 'User name',
  'public.signup.signUp.usernameTaken': 'Somebody has this user name already. Please try another one.',
  'public.signup.signUp.password': 'Password',
  'public.signup.signUp.confirmPassword': 'The password again',
  'public.signup.signUp.email': 'E-mail address',
  'public.signup.signUp.emailExample': 'name@example.com',
  'public.signup.signUp.next': 'Next',
};
