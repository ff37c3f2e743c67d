/*
 * Holds the tables behind the security menu, the settings page and the footer. The ids do the
 * routing: a chosen id comes back as the name of an event, which a flow compares with its steps,
 * its events or the names of other flows. An id changed here without its counterpart no longer
 * reaches its target.
 */
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { privateEservice } from '#features/e-services/e-services.flow-names';
import { privateFaq } from '#features/faq/faq.flow-names';
import { privateIncidentsAndComplaints } from '#features/incidents/incidents.flow-names';
import { privateNotifications, privateNotificationsSettings } from '#features/notifications/notifications.flow-names';
import { privatePersonalInfoManage } from '#features/personal-info/personal-info.flow-names';
import { menuOption } from '#shared/menu/menu-option';
import { optionTable } from '#shared/menu/option-table';

import { privateCallUs, privateFeedback, privateSecurityMenu, privateSettingsDashboard } from './settings.flow-names';

/**
 * The ids are literals that have to agree with other places: 'biometric_id' with the constant in
 * the menu component, 'changePassword' with the flow name, 'devices' with a step and 'shortcuts'
 * with an event of the security menu. The role in the first argument is also the one on the
 * security entry of the app settings.
 */
export const securityAndPrivacyMenuOptions = optionTable(
  ['FUNC_LM_SECURITY_PRIVACY'],
  [
    ['private.security_and_privacy.biometric_id', 'biometric_id', 'FUNC_LM_BIOMETRIC_ID'],
    ['private.security_and_privacy.app_password', 'changePassword', 'FUNC_LM_CHGPWD'],
    ['private.security_and_privacy.devices_registered', 'devices', 'FUNC_LM_CNCSETTINGS'],
    ['private.security_and_privacy.shortcuts', 'shortcuts', 'FUNC_LM_SIRI'],
  ],
);

/**
 * Each id is a flow name, which the settings flow opens as it stands. The security menu flow names
 * this table and its own entry as the option that offers it.
 */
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

/**
 * No entry here asks for a role. Four of the five ids are flow names; with the four app settings
 * they give the settings flow eight names to open, as the branches are filtered out.
 */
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
