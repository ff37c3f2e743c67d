/** After three wrong passwords. */
export default {
  'public.resetPassword.components.reset.title': 'Reset your password',
  'public.resetPassword.components.reset.subtitle':
    "The wrong password was entered three times, so we've locked this username to keep your money safe.",
  'public.resetPassword.components.reset.username': 'Username',
  'public.resetPassword.components.reset.actionButton': 'Choose a new password',
};
