/*
 * Describes the sample leases and the one customer who comes with them. Each entry of
 * `sampleLeases` is a function that passes short samples to `leases`, which fills in the defaults,
 * while `driver`, `renewed` and `abroad` build the people who may drive. Dates are counted from
 * today, so a sample keeps its situation, such as overdue or paid off, whenever it is made.
 * Payments and removed drivers change these objects in place, so no two leases may share one.
 */
import type { Area, ByCustomer } from '#stand-in/bank/area';
import { dayFromToday } from '#stand-in/bank/dates';
import type { Wording } from '#stand-in/bank/language';

import { hijriFromToday } from './days.ts';

export const customers: Area['customers'] = [
  // She leases a car and has no account at the bank.
  {
    id: '1000001808',
    username: 'rana_18',
    fullName: 'RANA WALID SABER',
    arabicName: 'رنا وليد خالد صابر',
    mobile: '966500001808',
    cif: '100180',
  },
];

export const IN_PROGRESS: Wording = ['In progress', 'قيد التنفيذ'];

/** As the bank's records have it. */
export interface Driver {
  /**
   * Names the driver when one is to be removed. It is text, and is compared as such.
   */
  serialNumber: string;
  driverName: Wording | string;
  driverId: string;
  driverMobileNumber: string;
  driverNationality: string;
  /**
   * This and the dates below are in the calendar of the function that `driver` was given, so they
   * can't be compared between drivers without knowing it.
   */
  driverDateOfBirth: string;
  driverAuthorizationStartDate: string;
  authExpiryDate: string;
  idExpiryDate: string;
  licenseExpiryDate: string;
  /**
   * The oldest comes first. An entry for driving abroad has further fields for the country and the
   * service.
   */
  authorizationDetails: Record<string, Wording | string>[];
}

/**
 * What `paid` and `left` add up to is the total price; a payment moves value from one to the
 * other. `repay` keeps the amounts and the due date in step, so they shouldn't be changed one by
 * one.
 */
export interface Lease {
  /**
   * The position in the owner's list, from 0.
   */
  id: number;
  number: string;
  car: readonly [brand: Wording, model: Wording | string, year: string];
  plate: string;
  paid: number;
  left: number;
  installment: number;
  /** What is to be paid by `dueDate`, the arrears included. */
  due: number;
  /**
   * Still set when nothing is left, so look at `left` first.
   */
  dueDate: string;
  /** What is overdue. */
  arrears: number;
  /** What has been paid towards the next instalment. */
  advance: number;
  /**
   * The start of the lease is counted back from this date.
   */
  maturityDate: string;
  drivers: Driver[];
  hasFines: boolean;
  needsRenewal: boolean;
  needsInspection: boolean;
  /** How far the transfer of the car has come, once it is asked for. */
  transferStatus?: Wording;
  /** Once it was renewed or replaced in this run. */
  registration?: { istemaraNumber: string; istemaraExpiryDate: string };
  registrationFee?: number;
  latePenalty?: number;
  /** What was paid in this run, newest first. */
  payments: number[];
}

/** Authorised for a year that ends in `days`, with dates in the calendar of `dayIn`. */
function driver(
  serialNumber: string,
  driverName: Wording,
  driverId: string,
  days = 200,
  dayIn = hijriFromToday,
): Driver {
  // With 200 days to go it began 154 days ago, a lunar year of 354 days in all. The cap keeps the
  // start in the past: 370 days would put it 16 days ahead, so it becomes 10 days ago.
  const [start, end] = [dayIn(Math.min(days - 354, -10)), dayIn(days)];
  // The same start and end go into the driver and the first entry of the details, so the two
  // agree. The mobile number ends in the last eight digits of the id: 1000000016 gives
  // 966500000016.
  return {
    serialNumber,
    driverName,
    driverId,
    driverMobileNumber: `9665${driverId.slice(-8)}`,
    driverNationality: 'SA',
    driverDateOfBirth: dayIn(-12_000),
    driverAuthorizationStartDate: start,
    authExpiryDate: end,
    idExpiryDate: dayIn(1_100),
    licenseExpiryDate: dayIn(800),
    authorizationDetails: [{ localAuthorizationStartDate: start, localAuthorizationExpiryDate: end }],
  };
}

/**
 * These five have no sensible default. Whatever else a sample states replaces the default in
 * `leases`.
 */
type Sample = Pick<Lease, 'car' | 'plate' | 'paid' | 'left' | 'installment'> & Partial<Lease>;

/**
 * The sample is spread last, so that its own fields win. Numbers count from 1 while ids count from
 * 0: the first lease of prefix 77000010000 is 770000100001. The holder is cloned for each lease,
 * so a change to the driver on one doesn't reach the others. A lease with nothing left has nothing
 * due, and matured 30 days ago.
 */
const leases = (prefix: string, holder: Driver, samples: Sample[]): Lease[] =>
  samples.map((sample, id) => ({
    id,
    number: `${prefix}${id + 1}`,
    due: Math.min(sample.installment, sample.left),
    dueDate: dayFromToday(20),
    arrears: 0,
    advance: 0,
    maturityDate: dayFromToday(sample.left ? 700 : -30),
    drivers: [structuredClone(holder)],
    hasFines: false,
    needsRenewal: false,
    needsInspection: false,
    payments: [],
    ...sample,
  }));

/**
 * A function, so that each use gets a record of its own, with dates from the day it is called.
 */
const amal = () => driver('1', ['Amal Nasser Salem', 'أمل ناصر سالم'], '1000000016');
/** An older authorisation comes first. */
function renewed(known: Driver): Driver {
  // Also 354 days long, and over well before the current authorisation began.
  const earlier = {
    localAuthorizationStartDate: hijriFromToday(-900),
    localAuthorizationExpiryDate: hijriFromToday(-546),
  };
  // A new object with a new list; the driver passed in stays as it was.
  return { ...known, authorizationDetails: [earlier, ...known.authorizationDetails] };
}

/** With an authorisation abroad that ends in `days`; without them it is still pending. */
function abroad(known: Driver, country: Wording, days?: number): Driver {
  // Keeps the local period of the first entry and adds the country. The service number takes the
  // last five digits of the id: 2000002002 gives 7002002. With 45 days to go, the authorisation
  // began 15 days ago. Without `days` the spread adds nothing, and the missing dates mark it as
  // pending.
  const entry = {
    ...known.authorizationDetails[0],
    internationalAuthorizationCountries: country,
    internationalAuthorizationService: `70${known.driverId.slice(-5)}`,
    ...(days && {
      internationalAuthorizationStartDate: dayFromToday(days - 60),
      internationalAuthorizationExpiryDate: dayFromToday(days),
    }),
  };
  return { ...known, authorizationDetails: [entry] };
}

/**
 * Two obstacles at once for `obstaclesOf`: fines and a registration that ran out.
 */
const blocked = { hasFines: true, needsRenewal: true };

/** Made when they are first asked for: their dates count from that day. */
export const sampleLeases: ByCustomer<() => Lease[]> = {
  // One lease that runs normally, one that is overdue and three that are paid off. The overdue one
  // has 2_400 due, which is 1_200 in arrears and the instalment of 1_200. Each of the paid ones
  // comes to 60 instalments, as 78_000 / 1_300 does. Where a sample lists its own drivers, they
  // replace the holder, so the one with serial number 1 is repeated there.
  amal_01: () =>
    leases('77000010000', amal(), [
      {
        car: [['Toyota', 'تويوتا'], ['Camry', 'كامري'], '2024'],
        plate: 'ABD 4821',
        paid: 40_000,
        left: 50_000,
        installment: 1_850,
        dueDate: dayFromToday(8),
        registrationFee: 1_000,
        drivers: [renewed(amal()), driver('3', ['Huda Nasser Salem', 'هدى ناصر سالم'], '2000003003', -20)],
      },
      {
        car: [['Hyundai', 'هيونداي'], ['Tucson', 'توسان'], '2025'],
        plate: 'KLN 7390',
        paid: 14_400,
        left: 57_600,
        installment: 1_200,
        due: 2_400,
        arrears: 1_200,
        dueDate: dayFromToday(-3),
        maturityDate: dayFromToday(-181), // too long ago to renew its registration, so only a lost card is replaced
        latePenalty: 100,
        drivers: [
          driver('1', ['Amal Nasser Salem', 'أمل ناصر سالم'], '1000000016', 370, dayFromToday),
          abroad(
            { ...driver('2', ['Ravi Kumar', 'رافي كومار'], '2000002002', 120, dayFromToday), driverNationality: 'IN' },
            ['Bahrain', 'البحرين'],
            45,
          ),
          abroad(driver('3', ['Majed Nasser Salem', 'ماجد ناصر سالم'], '1000003003'), ['Jordan', 'الأردن']),
        ],
        ...blocked,
      },
      {
        car: [['Kia', 'كيا'], ['Sportage', 'سبورتاج'], '2020'],
        plate: 'HJR 1156',
        paid: 78_000,
        left: 0,
        installment: 1_300,
        needsInspection: true,
      },
      {
        car: [['Nissan', 'نيسان'], ['Sunny', 'صني'], '2019'],
        plate: 'SXT 6204',
        paid: 48_000,
        left: 0,
        installment: 800,
        ...blocked,
      },
      {
        car: [['Mazda', 'مازدا'], 'CX-5', '2019'],
        plate: 'EGZ 9013',
        paid: 96_000,
        left: 0,
        installment: 1_600,
        transferStatus: IN_PROGRESS,
      },
    ]),
  // 42_000 at 1_750 leaves 24 instalments, so the 37th is the current one.
  faris05: () =>
    leases('77000050000', driver('1', ['Faris Ziad Amin', 'فارس زياد أمين'], '1000000057'), [
      {
        car: [['Ford', 'فورد'], ['Taurus', 'توروس'], '2023'],
        plate: 'UVB 3378',
        paid: 63_000,
        left: 42_000,
        installment: 1_750,
        needsRenewal: true,
      },
    ]),
  // Both are paid off, and each has a single obstacle to its transfer: a renewal for one, fines
  // for the other.
  jana_06: () =>
    leases('77000060000', driver('1', ['Jana Karim Hatem', 'جنى كريم حاتم'], '1000000099'), [
      {
        car: [['Lexus', 'لكزس'], 'ES', '2020'],
        plate: 'JNA 6060',
        paid: 120_000,
        left: 0,
        installment: 2_000,
        needsRenewal: true,
      },
      {
        car: [['Toyota', 'تويوتا'], ['Yaris', 'يارس'], '2019'],
        plate: 'JNB 6161',
        paid: 54_000,
        left: 0,
        installment: 900,
        hasFines: true,
      },
    ]),
  // The second lease is paid off with no obstacle and no transfer under way, so it is the plain
  // case for a transfer.
  rana_18: () =>
    leases('77000180000', driver('1', ['Rana Walid Saber', 'رنا وليد صابر'], '1000001808'), [
      {
        car: [['Honda', 'هوندا'], ['Accord', 'أكورد'], '2023'],
        plate: 'RNA 1808',
        paid: 66_000,
        left: 33_000,
        installment: 1_650,
        needsInspection: true,
      },
      {
        car: [['Suzuki', 'سوزوكي'], ['Swift', 'سويفت'], '2018'],
        plate: 'RNB 1809',
        paid: 45_000,
        left: 0,
        installment: 750,
      },
    ]),
};
