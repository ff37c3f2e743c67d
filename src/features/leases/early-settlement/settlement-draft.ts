import { signal } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import type { DeliveryAddress } from '#api/records/credit-cards/delivery';
import type { EarlySettlementCheckRest, LeaseEarlySettlement } from '#api/records/leases/settlement';
import { FacadeStore } from '#core/records/response-store';
import type { FileModel } from '#core/ui/file-model';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { PayingAccount } from '#shared/accounts/paying-account';
import { amountIn } from '#shared/money/money';

import type { EarlySettlementRejectionType } from './rejection';

export type SettlementDocument = 'nationalId' | 'insuranceCertificate' | 'checkValidation';

/** One early settlement from its first page to its last. A page keeps it, so it stays in sight while the flow ends. */
export class SettlementDraft {
  lease?: Account;
  fromTabLeaseNotification = false;
  /** Pays from an own account with the bank; everybody else pays through Sadad. */
  isORLACustomer = false;
  rejectionType?: EarlySettlementRejectionType;
  /** A quote becomes a request once it is paid and its documents are handed in. */
  successType: 'quotedSuccess' | 'earlySettlementSuccess' = 'quotedSuccess';
  checkResponse?: EarlySettlementCheckRest;
  /** The bank's figures, and with them an open quote. */
  preLoadResponse?: LeaseEarlySettlement;
  deliveryAddress?: DeliveryAddress;

  /** For a sum of this size no account is preset. */
  readonly payer = new PayingAccount({ preset: () => undefined });
  readonly files = signal<Partial<Record<SettlementDocument, FileModel>>>({});
  readonly signature = new QuiCheckboxFieldModel();
  readonly deliverySelectedMethod = signal(false);
  readonly newEarlySettlementResponse = new FacadeStore<LeaseEarlySettlement>();

  /** In the order in which the bank expects them. */
  get neededDocuments(): SettlementDocument[] {
    const always: SettlementDocument[] = ['nationalId', 'insuranceCertificate'];
    return this.checkResponse?.hasPeriodicCheckValidation ? [...always, 'checkValidation'] : always;
  }

  /** Absent when the bank's text is no amount. */
  get total(): Amount | undefined {
    const fees = this.preLoadResponse?.feesDto;
    return amountIn(fees?.totalAmountToBePaid, fees?.totalAmountToBePaidCurrency);
  }

  /** What the bank has filed in this run, or else the quote that it knows from an earlier one. */
  get record(): LeaseEarlySettlement | undefined {
    return this.newEarlySettlementResponse.value ?? this.preLoadResponse;
  }
}
