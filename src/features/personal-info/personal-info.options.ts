/*
 * Builds the menu table of the personal information list. Each row joins a text key, the name of a
 * step, event or flow, and a function code; one further code is passed for the table as a whole.
 * The names are taken from the flow-name objects, so a renamed step needs no edit here.
 */
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { optionTable } from '#shared/menu/option-table';

import { privatePersonalInfoEkyc, privatePersonalInfoManage } from './personal-info.flow-names';

const { steps } = privatePersonalInfoManage;

/**
 * The text keys must match those in texts/en.ts and texts/ar.ts letter for letter. Key and step
 * need not look alike: expiry_date_id belongs to steps.nationalId.
 */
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
