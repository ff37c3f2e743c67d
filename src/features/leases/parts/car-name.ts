import type { Account } from '#api/records/accounts/account';

/** "Toyota Camry 2024" */
export const carName = (lease: Account | undefined): string =>
  [lease?.carBrand, lease?.carModel, lease?.carModelYear].filter(Boolean).join(' ');
