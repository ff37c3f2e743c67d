/*
 * Gathers the eight journeys of the settings and their security part in one array; a new journey
 * has to be added here to belong to the area.
 */
import {
  activateBiometricIdJourney,
  changePasswordJourney,
  manageBiometricIdJourney,
  securityMenuJourney,
  securityShortcutJourney,
} from './security/security.journey';
import { callUsJourney, feedbackJourney, settingsJourney } from './settings.journey';

export const settingsArea = [
  activateBiometricIdJourney,
  callUsJourney,
  changePasswordJourney,
  feedbackJourney,
  manageBiometricIdJourney,
  securityMenuJourney,
  securityShortcutJourney,
  settingsJourney,
];
