export default {
  'private.eServiceP2p.common.labels.phone': 'Mobile number',
  'private.eServiceP2p.common.buttons.confirm': 'Register my number',
  'private.eServiceP2p.common.buttons.deactivate': 'Deactivate',
  'private.eServiceP2p.register.title': 'Pay by mobile number',
  'private.eServiceP2p.register.subtitle': 'Send and receive money with only a mobile number.',
  'private.eServiceP2p.register.review_title': 'Review your registration',
  'private.eServiceP2p.register.labels.review_to_account': 'Receive money in',
  'private.eServiceP2p.register.success_header': "You're registered",
  'private.eServiceP2p.register.success_description': 'People can now pay you by your mobile number.',
  'private.eServiceP2p.manage.title': 'Pay by mobile number',
  'private.eServiceP2p.manage.subtitle': 'Payments to your number reach this account.',
  'private.eServiceP2p.manage.account': 'Account',
  'private.eServiceP2p.manage.deactivate_title': 'Stop payments by mobile number?',
  'private.eServiceP2p.manage.deactivate_message':
    "People won't be able to pay you this way. You can register again at any time.",
  'private.eServiceP2p.manage.success_header': 'Pay by mobile number is off',
  'private.eServiceP2p.manage.success_description': 'Your mobile number is no longer linked to your account.',
};
