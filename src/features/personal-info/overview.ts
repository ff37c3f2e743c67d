/*
 * Defines what the main page loads and the rules that derive a state from it. kycStatusOf reduces
 * the values to one status, with isExpired making the last distinction.
 */
import { MailResponse } from '#api/records/common/mail';
import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { NationalAddressODS } from '#api/records/personal-info/addresses';
import { CustomerFATCADetails } from '#api/records/personal-info/fatca';
import { KycIdInformation } from '#api/records/personal-info/identity';
import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { readDate } from '#core/ui/date-text';

import { EkycStatus } from './personal-info.types';

/** What the main page shows. Whatever failed, or is not offered to this customer, is absent. */
export interface Overview {
  record?: CustomerKYCInformationDto;
  id?: KycIdInformation;
  mail?: MailResponse;
  nationalAddress?: NationalAddressODS;
  deliveryAddress?: DeliveryAddress;
  tax?: CustomerFATCADetails;
  /**
   * Undefined is not false here: it means no answer and leaves the status open.
   */
  isUpdatable?: boolean;
  isHighRisk?: boolean;
}

/** A document counts as expired from the beginning of its last day. */
export const isExpired = (id?: KycIdInformation, now = new Date()): boolean => {
  // Date counts months from 0, so March, read as 3, is passed as 2. Without a readable date the
  // document does not count as expired.
  const expiry = readDate(id?.expiryDate ?? '');
  return !!expiry && new Date(expiry.year, expiry.month - 1, expiry.day) <= now;
};

/**
 * The order decides: high risk outranks a pending record, and an expired document matters only if
 * the record is updatable.
 */
export function kycStatusOf({ record, id, isUpdatable, isHighRisk }: Overview): EkycStatus | undefined {
  if (isUpdatable === undefined || isHighRisk === undefined) return undefined;
  if (isHighRisk) return EkycStatus.RISK_CUSTOMER;
  if (record?.kycFlag === 'PENDING') return EkycStatus.PENDING;
  if (!isUpdatable) return EkycStatus.UPDATED;
  return isExpired(id) ? EkycStatus.EXPIRED : EkycStatus.UPDATABLE;
}
