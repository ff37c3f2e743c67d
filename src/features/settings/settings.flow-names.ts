/**
 * Names the module, flow and steps of each settings journey, for use by flows, journeys and menus
 * alike. The `as const` keeps every string a literal type, so a misspelt step is a compile error.
 */
export const privateSettingsDashboard = {
  moduleName: 'private/settings',
  flowName: 'settingsDashboard',
  steps: {
    settingsDashboard: 'settingsDashboard',
    comingSoonFeature: 'comingSoonFeature',
  },
} as const;

export const privateCallUs = {
  moduleName: 'private/callUs',
  flowName: 'callUs',
  steps: { callUs: 'callUs' },
} as const;

export const privateFeedback = {
  moduleName: 'private/feedback',
  flowName: 'feedback',
  steps: { main: 'main', submitted: 'submitted' },
} as const;

/**
 * The events are choices in the menu that lead to other flows, whereas devices is a step of this
 * one. Both 'devices' and 'shortcuts' are also option ids.
 */
export const privateSecurityMenu = {
  moduleName: 'private/security-and-privacy',
  flowName: 'security-and-privacy-menu',
  steps: { menu: 'menu', devices: 'devices' },
  events: { activateBiometric: 'activate_biometric', manageBiometric: 'manage_biometric', shortcuts: 'shortcuts' },
} as const;

/**
 * The flow and its first step share one string. The security options repeat it as a literal, so a
 * rename has to reach that table too.
 */
export const privateChangePassword = {
  moduleName: 'private/security-and-privacy',
  flowName: 'changePassword',
  steps: { changePassword: 'changePassword', success: 'success', error: 'error' },
} as const;

export const privateActivateBiometricId = {
  moduleName: 'private/security-and-privacy-biometric-id',
  flowName: 'security-and-privacy-biometric-id-activate',
  steps: { activateFingerprints: 'activate', successActivation: 'success' },
} as const;

/**
 * Shares its module and the step value 'success' with the activation; the flow name tells the two
 * apart.
 */
export const privateManageBiometricId = {
  moduleName: 'private/security-and-privacy-biometric-id',
  flowName: 'security-and-privacy-biometric-id-manage',
  steps: { manageFingerprints: 'manage', successDeactivation: 'success' },
} as const;

export const privateSecurityShortcut = {
  moduleName: 'private/securityShortcut',
  flowName: 'securityShortcut',
  steps: { shortcut: 'shortcut' },
} as const;
