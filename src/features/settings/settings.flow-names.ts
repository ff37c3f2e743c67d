export const privateSettingsDashboard = {
  moduleName: 'private/settings',
  flowName: 'settingsDashboard',
  steps: {
    settingsDashboard: 'settingsDashboard',
    comingSoonFeature: 'comingSoonFeature',
  },
} as const;
