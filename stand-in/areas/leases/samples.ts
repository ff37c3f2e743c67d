import type { Area } from '#stand-in/bank/area';

export const customers: Area['customers'] = [
  // She leases a car and has no account at the bank.
  { id: '1000001808', username: 'rana_18', fullName: 'RANA WALID SABER', mobile: '966500001808', cif: '100180' },
];
