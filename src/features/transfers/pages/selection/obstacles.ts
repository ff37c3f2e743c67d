import { Amount } from '#api/records/common/amount';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { DonationBeneficiary } from '#api/records/transfers/donations';
import { covers, RIYAL } from '#shared/money/money';

import { ACTIVE } from '../../beneficiary-facts';
import { type Payee } from './payee';

/** Each has its sheet. The first three end the tap; the others are settled in turn, and then the next page opens. */
export type Obstacle = 'dailyLimit' | 'activation' | 'riyalsOnly' | 'address' | 'relationship' | 'currency';

/** In another currency only the bank can tell. */
export const isOverLimit = (amount?: Amount, available?: Amount): boolean =>
  !!available && available.currency === amount?.currency && !covers(available, amount);

/** What stands between a tap on a payee and the next page. */
export function obstaclesTo(payee: Payee['source'], amount?: Amount, available?: Amount): Obstacle[] {
  if (isOverLimit(amount, available)) return ['dailyLimit'];
  if (payee instanceof DonationBeneficiary) return amount?.currency === RIYAL ? [] : ['riyalsOnly'];
  const isBeneficiary = payee instanceof Beneficiary;
  if (isBeneficiary && payee.status !== ACTIVE) return ['activation'];
  const obstacles: Obstacle[] = isBeneficiary && payee.type === 'INTERNATIONAL' ? ['address', 'relationship'] : [];
  const currency = payee.currency?.currency ?? amount?.currency;
  return currency === amount?.currency ? obstacles : [...obstacles, 'currency'];
}
