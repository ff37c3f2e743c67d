import type { Area, ByCustomer } from '#stand-in/bank/area';

export const customers: Area['customers'] = [
  // She leases a car and has no account at the bank.
  { id: '1000001808', username: 'rana_18', fullName: 'RANA WALID SABER', mobile: '966500001808', cif: '100180' },
];

export interface Lease {
  id: number;
  number: string;
  car: readonly [brand: string, model: string, year: string];
  paid: number;
  left: number;
  numberOfDrivers: number;
  /** What is overdue. */
  arrears: number;
}

const lease = (
  id: number,
  number: string,
  car: Lease['car'],
  paid: number,
  left: number,
  more: Partial<Lease> = {},
): Lease => ({ id, number, car, paid, left, numberOfDrivers: 1, arrears: 0, ...more });

export const sampleLeases: ByCustomer<readonly Lease[]> = {
  amal_01: [
    lease(0, '770000100001', ['Toyota', 'Camry', '2024'], 40_000, 50_000, { numberOfDrivers: 2 }),
    lease(1, '770000100002', ['Hyundai', 'Tucson', '2025'], 14_400, 57_600, { numberOfDrivers: 3, arrears: 1_200 }),
    lease(2, '770000100003', ['Kia', 'Sportage', '2020'], 78_000, 0),
    lease(3, '770000100004', ['Nissan', 'Sunny', '2019'], 48_000, 0),
    lease(4, '770000100005', ['Mazda', 'CX-5', '2019'], 96_000, 0),
  ],
  faris05: [lease(0, '770000500001', ['Ford', 'Taurus', '2023'], 63_000, 42_000)],
  rana_18: [lease(0, '770001800001', ['Honda', 'Accord', '2023'], 66_000, 33_000)],
};
