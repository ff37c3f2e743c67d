/**
 * English labels for the notification topics. Its keys are the reference for the Arabic texts,
 * which are typed against them: adding, renaming or removing a key here breaks compilation until
 * ar.ts follows.
 */
export default {
  'private.notifications_settings.notifications_settings.marketing': 'Offers and news',
  'private.notifications_settings.notifications_settings.sadad': 'Sadad',
  'private.notifications_settings.notifications_settings.traffic_violations': 'Traffic violations',
  'private.notifications_settings.notifications_settings.credit_cards': 'Credit cards',
  'private.notifications_settings.notifications_settings.current_account': 'Current account',
  'private.notifications_settings.notifications_settings.personal_finance': 'Personal finance',
  'private.notifications_settings.notifications_settings.residential_finance': 'Home finance',
  'private.notifications_settings.notifications_settings.auto_lease': 'Car lease',
  'private.notifications_settings.notifications_settings.notifications_language': 'Message language',
};
