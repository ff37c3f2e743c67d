/** After three wrong passwords. */
export default {
  'public.resetPassword.components.reset.title': 'Time for a new password',
  'public.resetPassword.components.reset.subtitle':
    'The password was wrong three times, so we locked this user name to keep your money safe.',
  'public.resetPassword.components.reset.username': 'User name',
  'public.resetPassword.components.reset.actionButton': 'Choose a new password',
};
