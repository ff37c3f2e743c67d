import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { DonationBeneficiary } from '#api/records/transfers/donations';
import { breakableNumber } from '#shared/wording/account-number';

import { ACTIVE, nameOf, numberOf } from '../../beneficiary-facts';

/** One row of the selection: an own account, a beneficiary or a charity. */
export interface Payee {
  readonly source: Account | Beneficiary | DonationBeneficiary;
  readonly name: string;
  /** In groups. */
  readonly number: string;
  readonly bankName?: string;
  readonly balance?: Amount;
  readonly isPending?: boolean;
  /** Shown until a logo is there; without it, the initials are. */
  readonly icon?: string;
  /** Rows that share a logo have the same. */
  readonly logoId?: string;
}

export function payeeOf(source: Payee['source']): Payee {
  if (source instanceof Account) {
    const { nickName = '', number, balance, hideBalance } = source;
    return {
      source,
      name: nickName,
      number: breakableNumber(number),
      balance: hideBalance ? undefined : balance,
      icon: 'wallet',
    };
  }
  if (source instanceof DonationBeneficiary) {
    return {
      source,
      name: source.charityName ?? '',
      number: breakableNumber(source.accountNumber),
      logoId: `charity-${source.id}`,
    };
  }
  const { bankId, bankName, status } = source;
  return {
    source,
    name: nameOf(source),
    number: breakableNumber(numberOf(source)),
    bankName,
    isPending: status !== ACTIVE,
    icon: 'bank',
    logoId: bankId && `bank-${bankId}`,
  };
}
