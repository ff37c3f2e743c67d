/*
 * Declares the five security journeys, each tying a flow name to its flow class, texts and pages.
 * Flows, texts and pages sit behind dynamic imports, so a module loads only when its function is
 * called. The settings area collects the journeys.
 */
import { journey } from '#core/flows/journey';

import {
  privateActivateBiometricId,
  privateChangePassword,
  privateManageBiometricId,
  privateSecurityMenu,
  privateSecurityShortcut,
} from '../settings.flow-names';

/**
 * Shared by all five journeys. The first pair holds the names of the security options, the second
 * the texts of the security folder.
 */
const texts = [
  { en: () => import('../texts/en'), ar: () => import('../texts/ar') },
  { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
];
/**
 * One component serves as the last page of both biometric journeys.
 */
const biometricSuccess = () =>
  import('./biometric-id/biometric-id-success.component').then((m) => m.BiometricIdSuccessComponent);

/**
 * The page keys are the step keys of the flow name, so a step renamed there needs its key renamed
 * here.
 */
export const securityMenuJourney = journey(privateSecurityMenu, {
  flow: () => import('./security-menu.flow').then((m) => m.SecurityAndPrivacyMenuFlow),
  texts,
  pages: {
    menu: () => import('./security-menu.component').then((m) => m.SecurityAndPrivacyMenuViewComponent),
    devices: () => import('./devices/registered-devices.component').then((m) => m.RegisteredDevicesViewComponent),
  },
});

/**
 * The success page sends Confirm and the error page Cancel; this flow's handlers for those two
 * steps rely on that.
 */
export const changePasswordJourney = journey(privateChangePassword, {
  flow: () => import('./password/change-password.flow').then((m) => m.SecurityAndPrivacyChangePasswordFlow),
  texts,
  pages: {
    changePassword: () => import('./password/change-password.component').then((m) => m.ChangePasswordViewComponent),
    success: () =>
      import('./password/password-changed.component').then((m) => m.SecurityAndPrivacySuccessViewComponent),
    error: () =>
      import('./password/password-rejected.component').then((m) => m.SecurityAndPrivacyRejectionViewComponent),
  },
});

/**
 * Pages go by the key of a step, not by its value: activateFingerprints has the value 'activate',
 * and successActivation the value 'success'.
 */
export const activateBiometricIdJourney = journey(privateActivateBiometricId, {
  flow: () => import('./biometric-id/biometric-id.flow').then((m) => m.BiometricIdActivateFlow),
  texts,
  pages: {
    activateFingerprints: () =>
      import('./biometric-id/biometric-id-activate.component').then(
        (m) => m.BiometricIdActivateFingerprintViewComponent,
      ),
    successActivation: biometricSuccess,
  },
});

/**
 * Takes another class from the same module as the activation, so once one journey has loaded that
 * module the other reuses it.
 */
export const manageBiometricIdJourney = journey(privateManageBiometricId, {
  flow: () => import('./biometric-id/biometric-id.flow').then((m) => m.BiometricIdManageFlow),
  texts,
  pages: {
    manageFingerprints: () =>
      import('./biometric-id/biometric-id-manage.component').then((m) => m.BiometricIdManageFingerprintComponent),
    successDeactivation: biometricSuccess,
  },
});

/**
 * A single page, which adds the shortcuts itself; its flow only handles leaving.
 */
export const securityShortcutJourney = journey(privateSecurityShortcut, {
  flow: () => import('./shortcuts/security-shortcut.flow').then((m) => m.SecurityAndPrivacyShortcutFlow),
  texts,
  pages: {
    shortcut: () => import('./shortcuts/security-shortcut-view.component').then((m) => m.SecurityShortcutViewComponent),
  },
});
