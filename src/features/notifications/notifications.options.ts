/*
 * Describes the notification settings menu as a table. Each row holds a text key, the step to open
 * and a FUNC code, in this order. Of the nine rows, just marketing has a step of its own; the
 * other eight lead to the same placeholder step.
 */
import { optionTable } from '#shared/menu/option-table';

import { privateNotificationsSettings } from './notifications.flow-names';

/**
 * Taken from the flow's names, since the settings flow compares incoming events with these very
 * steps.
 */
const { marketing, comingSoonFeature } = privateNotificationsSettings.steps;

/**
 * Rows that share a step differ in text and code alone. To give one its own page, change its step
 * here and let the flow and the journey know the new step.
 */
export const notificationsSettingsMenuOptions = optionTable(
  ['FUNC_LM_NOTCENTER'],
  [
    ['private.notifications_settings.notifications_settings.marketing', marketing, 'FUNC_LM_NOTIFICATIONS_MARKETING'],
    ['private.notifications_settings.notifications_settings.sadad', comingSoonFeature, 'FUNC_LM_NOTIFICATIONS_SADAD'],
    [
      'private.notifications_settings.notifications_settings.traffic_violations',
      comingSoonFeature,
      'FUNC_LM_NOTIF_TRAFFIC_VIOLATIONS',
    ],
    [
      'private.notifications_settings.notifications_settings.credit_cards',
      comingSoonFeature,
      'FUNC_LM_NOTIFICATIONS_CREDIT_CARDS',
    ],
    [
      'private.notifications_settings.notifications_settings.current_account',
      comingSoonFeature,
      'FUNC_LM_NOTIFICATIONS_CURRENT_ACCOUNT',
    ],
    [
      'private.notifications_settings.notifications_settings.personal_finance',
      comingSoonFeature,
      'FUNC_LM_NOTIF_PERSONAL_FINANCE',
    ],
    [
      'private.notifications_settings.notifications_settings.residential_finance',
      comingSoonFeature,
      'FUNC_LM_NOTIF_RESIDENTIAL_FINANCE',
    ],
    [
      'private.notifications_settings.notifications_settings.auto_lease',
      comingSoonFeature,
      'FUNC_LM_NOTIFICATIONS_AUTO_LEASE',
    ],
    [
      'private.notifications_settings.notifications_settings.notifications_language',
      comingSoonFeature,
      'FUNC_LM_NOTIFICATIONS_NOTIFICATIONS_LANGUAGE',
    ],
  ],
);
