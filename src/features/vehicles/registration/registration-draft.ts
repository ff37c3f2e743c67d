import { signal } from '@angular/core';

import type { Amount } from '#api/records/common/amount';
import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { ComplaintUpdate } from '#api/records/incidents/registration';
import type { NationalAddressODS } from '#api/records/personal-info/addresses';
import { FileModel } from '#core/ui/file-model';
import { PayingAccount } from '#shared/accounts/paying-account';

import { attachmentsOf } from '../parts/attachments';

export enum CarRegistrationType {
  RENEW = 'RENEW',
  LOST = 'LOST',
}

export enum CarRegistrationIssueType {
  SELF_SERVICE = 'SELF_SERVICE',
  DELIVER_TO_ME = 'DELIVER_TO_ME',
  DONT_NEED_COPY = 'DONT_NEED_COPY',
}

const isSame = (one = '', other = '') => one.trim() === other.trim();

/** All that one visit of the registration flow collects. */
export class RegistrationDraft {
  readonly selectedRegistrationType = signal<CarRegistrationType | undefined>(undefined);
  readonly selectedRegistrationIssue = signal<CarRegistrationIssueType | undefined>(undefined);
  readonly payer = new PayingAccount();
  readonly report: { complaintNumber?: string; comments?: string } = {};
  readonly reportFile = signal<FileModel | undefined>(undefined);
  /** The national address as the bank has it. */
  addressOnFile?: NationalAddressODS;
  deliveryAddress?: DeliveryAddress;
  isSuccessProcess = false;
  /** What was paid, and the bank's reference. */
  paid?: { readonly amount: Amount; readonly reference?: string };

  get isRenewal(): boolean {
    return this.selectedRegistrationType() === CarRegistrationType.RENEW;
  }

  get isDelivered(): boolean {
    return this.selectedRegistrationIssue() !== CarRegistrationIssueType.DONT_NEED_COPY;
  }

  /** The report of the loss; a renewal has none. */
  get statusReport(): ComplaintUpdate | undefined {
    return this.isRenewal
      ? undefined
      : new ComplaintUpdate({ ...this.report, filesBase64: attachmentsOf([this.reportFile()]) });
  }

  /** Building, district and postcode are those of the street on file, so a changed city or street goes without them. */
  deliverTo(address: Partial<NationalAddressODS>): void {
    const { street, district, city, postCode, basicNumber } = address;
    const isAsOnFile = (['city', 'street'] as const).every((part) => isSame(address[part], this.addressOnFile?.[part]));
    this.deliveryAddress = new DeliveryAddress({
      streetName: street,
      city,
      ...(isAsOnFile ? { neighborhood: district, postalCode: postCode, buildingNumber: basicNumber } : {}),
    });
  }

  /** The two kinds are issued in different ways. */
  chooseType(type: CarRegistrationType): void {
    if (type !== this.selectedRegistrationType()) this.selectedRegistrationIssue.set(undefined);
    this.selectedRegistrationType.set(type);
  }
}
