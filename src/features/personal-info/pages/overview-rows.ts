/*
 * Turns the loaded overview into an icon and a description for each menu entry, keyed by the id
 * under which the main page looks it up. Some descriptions are translation keys passed on as they
 * are; others are finished texts, translated here because they need parameters. Missing data does
 * not remove an entry, except for the one on verifying the email.
 */
import { TranslateService } from '@ngx-translate/core';

import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { type MenuRow } from '#shared/menu/menu-list.component';
import { mobileNumber } from '#shared/wording/mobile-number';
import { Wording } from '#shared/wording/wording';

import { isExpired, kycStatusOf, type Overview } from '../overview';
import { privatePersonalInfoEkyc, privatePersonalInfoManage } from '../personal-info.flow-names';
import { EkycStatus } from '../personal-info.types';

const { steps, events } = privatePersonalInfoManage;

/**
 * An answer that is not listed, or none at all, finds no text and leaves the entry without a
 * description.
 */
const taxTexts: Readonly<Record<string, string>> = {
  YES: 'private.personalInfoManage.tax_residency.status_tax_residency.yes',
  NO: 'private.personalInfoManage.tax_residency.status_tax_residency.none',
  I_REFUSE_TO_DISCLOSE: 'private.personalInfoManage.tax_residency.status_tax_residency.disclose',
};

/**
 * Typed by EkycStatus, so a new status without a text does not compile.
 */
const statusTexts: Readonly<Record<EkycStatus, string>> = {
  updated: 'private.personalInfoManage.manage_view.ekyc_status_updated',
  pending: 'private.personalInfoManage.manage_view.ekyc_status_pending',
  updatable: 'private.personalInfoManage.manage_view.ekyc_status_updatable',
  expired: 'private.personalInfoManage.manage_view.ekyc_status_expired',
  risk_customer: 'private.personalInfoManage.manage_view.ekyc_status_risk_customer',
};

/**
 * Missing parts vanish together with their separators: '12', 'Main Street' and 'North' give '12
 * Main Street • North', without the number 'Main Street • North', and with nothing an empty
 * string.
 */
const addressLine = (number?: string, street?: string, district?: string) =>
  [[number, street].filter(Boolean).join(' '), district].filter(Boolean).join(' • ');

/** The icon and today's value of each entry that the page has a row for. */
export function overviewRows(
  overview: Overview & { userName?: string },
  translate: TranslateService,
  wording: Wording,
): Record<string, Pick<MenuRow, 'icon' | 'description'> | undefined> {
  const { userName, record, id, mail, nationalAddress: national, deliveryAddress: delivery, tax } = overview;
  const { email, mobile } = record?.personalInformation ?? {};
  const date = wording.date(id?.expiryDate);
  // Undefined while the risk or the updatability is unknown; the entry then has no description and
  // keeps the edit icon.
  const status = kycStatusOf(overview);
  // The label is translated first and then placed in the district's text. Without a district the
  // value stays falsy and addressLine leaves it out.
  const district =
    national?.district &&
    translate.instant('private.personalInfoManage.manage_view.district', {
      name: national.district,
      label: translate.instant('private.personalInfoManage.national_address.labels.district'),
    });
  // The invitation to add an email needs a loaded record, so a failed load is not taken for a
  // missing address. Likewise the warning needs an explicit false from the mail request, not just
  // a missing answer. The mobile number starts with a left-to-right mark, which keeps its order in
  // right-to-left text.
  return {
    [steps.user]: { icon: 'user', description: userName },
    [steps.email]: {
      icon: 'envelope',
      description: email || (record && 'private.personalInfoManage.manage_view.add_email'),
    },
    [steps.emailVerify]:
      email && mail?.verified === false
        ? { icon: 'exclamation-circle', description: 'private.personalInfoManage.manage_view.not_verified' }
        : undefined,
    [events.mobile]: {
      icon: 'mobile',
      description: mobile && `\u200e${mobileNumber(mobile).replaceAll('\u00a0', ' ')}`,
    },
    [steps.nationalId]: {
      icon: 'calendar',
      description: isExpired(id)
        ? translate.instant('private.personalInfoManage.manage_view.expired_on', { date })
        : date,
    },
    [steps.nationalAddress]: {
      icon: 'home',
      description: national?.nationalAddressFlag && addressLine(national.basicNumber, national.street, district),
    },
    [deliveryAddressEdit.steps.deliveryAddress]: {
      icon: 'map-pin',
      description: addressLine(delivery?.buildingNumber, delivery?.streetName, delivery?.neighborhood),
    },
    [steps.taxResidency]: { icon: 'globe', description: taxTexts[tax?.taxResident ?? ''] },
    [privatePersonalInfoEkyc.flowName]: {
      icon: status === EkycStatus.UPDATED ? 'check' : 'edit',
      description: status && statusTexts[status],
    },
  };
}
