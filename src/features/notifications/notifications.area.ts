/*
 * Gathers the notice list and its settings into one area.
 */
import { notificationsJourney, notificationsSettingsJourney } from './notifications.journey';

export const notificationsArea = [notificationsJourney, notificationsSettingsJourney];
