import type { Account } from '#api/records/accounts/account';
import { accountNumber } from '#shared/wording/account-number';

/** "Toyota Camry 2024" */
export const carName = (lease: Account | undefined): string =>
  [lease?.carBrand, lease?.carModel, lease?.carModelYear].filter(Boolean).join(' ');

/** The same for a place that can't stay empty: without a car, the number of the lease. */
export const leaseName = (lease: Account | undefined): string => carName(lease) || accountNumber(lease?.number);
