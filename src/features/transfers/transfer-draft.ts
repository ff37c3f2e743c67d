import { signal } from '@angular/core';

import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { Purpose } from '#api/records/transfers/purposes';
import { isCurrent } from '#shared/accounts/account-kinds';
import { PayingAccount } from '#shared/accounts/paying-account';
import { type Schedule } from '#shared/schedule/schedule';

import { ACTIVE, isOtherBeneficiary } from './beneficiary-facts';

/** The tabs of the selection: the customer's own accounts, the kinds of beneficiaries, and charities. */
export type TransferTab = 'ME' | 'BANK' | 'LOCAL' | 'INTERNATIONAL' | 'FLEET' | 'CHARITY';

/** What the details page asks for. */
interface TransferDetails {
  choices: { purpose?: Purpose; additionalNotes?: string };
  schedule?: Schedule;
}

/** Each list of the bank has ids of its own. */
const isSameBeneficiary = (one: Beneficiary | undefined, other: Beneficiary): boolean =>
  !!one && one.id === other.id && one.type === other.type && !isOtherBeneficiary(one, other);

/** The one transfer that is being prepared, from its amount to its result. */
export class TransferDraft {
  readonly paymentAmount = signal<Amount | undefined>(undefined);
  readonly selectedTab = signal<TransferTab>('ME');
  /** For a transfer between own accounts, one that is made up of the target account. */
  readonly selectedBeneficiary = signal<Beneficiary | undefined>(undefined);
  isOwnTransfer = false;
  /** A code for how the customer knows a beneficiary abroad. */
  relationship?: string;
  choices: TransferDetails['choices'] = {};
  /** With it the transfer is a standing order. */
  readonly schedule = signal<Schedule | undefined>(undefined);
  readonly payer = new PayingAccount({
    offers: (account) => isCurrent(account) && account.number !== this.selectedBeneficiary()?.account?.number,
  });

  /** The details for the saved beneficiary that was chosen last. */
  private last?: TransferDetails & { beneficiary: Beneficiary };

  /** Nothing that was chosen for one beneficiary reaches the next. Whoever returns to the same one finds it again. */
  choose(beneficiary?: Beneficiary, { isOwnTransfer = false } = {}): void {
    const left = this.selectedBeneficiary();
    if (left?.id) this.last = { beneficiary: left, choices: this.choices, schedule: this.schedule() };
    const isLast = !!beneficiary && isSameBeneficiary(this.last?.beneficiary, beneficiary);
    const { choices, schedule }: TransferDetails = (isLast && this.last) || { choices: {} };
    this.selectedBeneficiary.set(beneficiary);
    this.isOwnTransfer = isOwnTransfer;
    this.relationship = undefined;
    this.choices = choices;
    this.schedule.set(schedule);
  }

  chooseOwnAccount(account: Account): void {
    const { currency, nickName } = account;
    this.choose(new Beneficiary({ account, currency, nickName, status: ACTIVE }), { isOwnTransfer: true });
  }

  /** Standing orders within the bank have no place for notes. */
  get takesNotes(): boolean {
    return !this.schedule() || this.isToOtherBank;
  }

  get isToOtherBank(): boolean {
    const type = this.selectedBeneficiary()?.type;
    return type === 'LOCAL' || type === 'INTERNATIONAL';
  }

  /** A beneficiary without a currency takes whatever is sent. */
  get beneficiaryCurrency(): string | undefined {
    return this.selectedBeneficiary()?.currency?.currency ?? this.paymentAmount()?.currency;
  }

  /** The bank converts once: the amount must be in the account's currency or in the beneficiary's. */
  get isCurrencyMismatch(): boolean {
    const account = this.payer.account();
    return (
      !!account && ![account.currency?.currency, this.beneficiaryCurrency].includes(this.paymentAmount()?.currency)
    );
  }
}
