import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { privateEservice } from '#features/e-services/e-services.flow-names';
import { privateFaq } from '#features/faq/faq.flow-names';
import { privateIncidentsAndComplaints } from '#features/incidents/incidents.flow-names';
import { privateNotifications, privateNotificationsSettings } from '#features/notifications/notifications.flow-names';
import { privatePersonalInfoEkyc, privatePersonalInfoManage } from '#features/personal-info/personal-info.flow-names';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionTable } from '#shared/menu/option-table';

import { privateCallUs, privateFeedback, privateSecurityMenu, privateSettingsDashboard } from './settings.flow-names';

const { steps } = privatePersonalInfoManage;
const { Absher, Ips, P2p, Pelix, Simah, VeltraToken } = MenuOptionIds.Settings.Panel2.E_services.Services;
const { Activate, Change, Delete } = MenuOptionIds.Settings.Panel2.E_services.Veltra_token;
const { marketing, comingSoonFeature } = privateNotificationsSettings.steps;

export const personalInfoMenuOptions = optionTable(
  ['FUNC_LM_PERSONAL_INFO'],
  [
    ['private.personalInfoManage.manage_view.user_id', steps.user, 'FUNC_LM_UPDATE_USER_ID'],
    ['private.personalInfoManage.manage_view.email_address', steps.email, 'FUNC_LM_UPDATE_EMAIL'],
    ['private.personalInfoManage.manage_view.verify_email', steps.emailVerify, 'FUNC_LM_VERIFY_EMAIL'],
    ['private.personalInfoManage.manage_view.mobile', privatePersonalInfoManage.events.mobile, 'FUNC_LM_UPDATE_MOBILE'],
    ['private.personalInfoManage.manage_view.expiry_date_id', steps.nationalId, 'FUNC_LM_UPDATE_NATIONAL_ID'],
    ['private.personalInfoManage.manage_view.national_address', steps.nationalAddress, 'FUNC_LM_NATIONAL_ADDRESS'],
    [
      'private.personalInfoManage.manage_view.delivery_address',
      deliveryAddressEdit.steps.deliveryAddress,
      'FUNC_LM_DELIVERY_ADDRESS',
    ],
    [
      'private.personalInfoManage.manage_view.international_address',
      steps.internationalTransfer,
      'FUNC_LM_INT_ADDRESS',
    ],
    ['private.personalInfoManage.manage_view.tax_residency', steps.taxResidency, 'FUNC_LM_FATCA_DETAILS'],
    ['private.personalInfoManage.manage_view.ekyc', privatePersonalInfoEkyc.flowName, 'FUNC_LM_UPDATE_EKYC_INFO'],
  ],
);

export const securityAndPrivacyMenuOptions = optionTable(
  ['FUNC_LM_SECURITY_PRIVACY'],
  [
    ['private.security_and_privacy.biometric_id', 'biometric_id', 'FUNC_LM_BIOMETRIC_ID'],
    ['private.security_and_privacy.app_password', 'changePassword', 'FUNC_LM_CHGPWD'],
    ['private.security_and_privacy.devices_registered', 'devices', 'FUNC_LM_CNCSETTINGS'],
    ['private.security_and_privacy.shortcuts', 'shortcuts', 'FUNC_LM_SIRI'],
  ],
);

export const eServicesMenuOptions = optionTable(
  ['FUNC_LM_ESERVICES'],
  [
    ['private.e_services.services.simah', Simah, 'FUNC_LM_SIMAHREG'],
    ['private.e_services.services.absher', Absher, 'FUNC_LM_ABSHERACT'],
    ['private.e_services.services.ips', Ips, 'FUNC_LM_IPS_PROXY_ACC'],
    ['private.e_services.services.p2p', P2p, 'FUNC_LM_P2P_REG'],
    ['private.e_services.services.pelix', Pelix, 'FUNC_LM_PELIX'],
    ['private.e_services.services.veltra_token', VeltraToken, 'FUNC_LM_TOKEN'],
  ],
);

export const veltraTokenMenuOptions = optionTable(
  ['FUNC_LM_TOKEN'],
  [
    ['private.e_service_veltra.register.connect', Activate, 'FUNC_LM_ACTTOK'],
    ['private.e_service_veltra.change_token', Change, 'FUNC_LM_CHATOK'],
    ['private.e_service_veltra.delete_token', Delete, 'FUNC_LM_DETTOK'],
  ],
);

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

export const appSettingsOptions = [
  menuOption({
    id: privateNotificationsSettings.flowName,
    icon: 'bell',
    text: 'private.settingsDashboard.options.notifications',
    hasRoles: ['FUNC_LM_NOTCENTER'],
  }),
  menuOption({
    id: privatePersonalInfoManage.flowName,
    icon: 'user',
    text: 'private.settingsDashboard.options.personal_info',
    hasRoles: ['FUNC_LM_PERSONAL_INFO'],
  }),
  menuOption({
    id: privateSecurityMenu.flowName,
    icon: 'shield-check',
    text: 'private.settingsDashboard.options.security',
    hasRoles: ['FUNC_LM_SECURITY_PRIVACY'],
  }),
  menuOption({
    id: privateEservice.flowName,
    icon: 'grid',
    text: 'private.settingsDashboard.options.e_services',
    hasRoles: ['FUNC_LM_ESERVICES'],
  }),
];

/** Opens a sheet, not a flow. */
export const BRANCHES = 'branches';

export const supportOptions = [
  menuOption({
    id: privateIncidentsAndComplaints.flowName,
    icon: 'clipboard',
    text: 'private.settingsDashboard.options.complaints',
  }),
  menuOption({ id: privateFaq.flowName, icon: 'question-circle', text: 'private.settingsDashboard.options.faq' }),
  menuOption({ id: privateCallUs.flowName, icon: 'phone', text: 'private.callUs.title' }),
  menuOption({ id: privateFeedback.flowName, icon: 'feedback', text: 'private.settingsDashboard.options.feedback' }),
  menuOption({ id: BRANCHES, icon: 'map-pin', text: 'private.settingsDashboard.options.branches' }),
];

/** The footer of the settings and of the notification centre. Each id is an event. */
export const footerEnabledFeatures = [
  menuOption({ id: privateDashboard.flowName, icon: 'house', text: 'private.dashboard.tabs.accounts' }),
  menuOption({ id: privateNotifications.flowName, icon: 'bell', text: 'private.dashboard.notifications' }),
  menuOption({ id: privateSettingsDashboard.flowName, icon: 'cog', text: 'private.dashboard.settings' }),
];
