/** Pages that tell why somebody cannot go on, and what helps. */
export default {
  'public.errors.title': "This phone isn't safe for banking",
  'public.errors.message':
    "Its built-in protection has been removed (it's rooted or jailbroken), which puts your money at risk. Please use the app on another phone.",
  'public.inactiveAccount.account_inactive': 'Your account is inactive',
  'public.inactiveAccount.verify':
    "You haven't used it for a while, so we paused it to keep it safe. Verify your identity to use it again.",
  'public.inactiveAccount.verify_identity': 'Verify my identity',
  'public.somethingWentWrong.view.description': '<bdi>{{description}}</bdi>',
  'public.somethingWentWrong.view.title': "We couldn't complete this",
  'public.somethingWentWrong.view.defaultErrorDescription': "We're sorry. Try again in a moment, or call us for help.",
  'public.somethingWentWrong.view.ok': 'Go back',
  'public.somethingWentWrong.view.contactCustomerCare': 'Contact customer care',
};
