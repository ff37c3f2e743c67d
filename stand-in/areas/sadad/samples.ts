/*
 * Holds the bills, saved mobiles and past payments that a sample customer starts with, keyed by
 * the name of the sample. Dates are kept as distances from today, so the data doesn't age. The
 * past payments aren't written out but derived from the first four bills of the sample.
 */
import { dayFromToday } from '#stand-in/bank/dates';
import type { Wording } from '#stand-in/bank/language';

import { type Biller, billerOf } from './billers.ts';

export interface Bill {
  biller: string;
  subscription: string;
  /** What is still to be paid. */
  due: number;
  /**
   * Counted from today; a negative number lies in the past, as with the first bill below, which
   * was due six days ago.
   */
  dueInDays: number;
  isPartlyPaid?: boolean;
  /** Only a saved bill has one. */
  id?: number;
  nickname?: Wording | string;
}

/**
 * A sample without an entry yields undefined despite the declared type, so look-ups have to allow
 * for that.
 */
export const sampleBills: Record<string, Bill[]> = {
  amal_01: [
    { id: 1, biller: '010', subscription: '30012345', nickname: ['Home', 'المنزل'], due: 1250, dueInDays: -6 },
    { id: 2, biller: '011', subscription: '40022871', nickname: ['Villa', 'الفيلا'], due: 100, dueInDays: 9 },
    {
      id: 3,
      biller: '020',
      subscription: '7700451',
      nickname: ['Internet', 'الإنترنت'],
      due: 187.5,
      dueInDays: 12,
      isPartlyPaid: true,
    },
    { id: 4, biller: '012', subscription: '5100210', nickname: 'بيت الوالدة', due: 0.1, dueInDays: 15 },
    { id: 5, biller: '032', subscription: '880020', due: 0.2, dueInDays: 20 },
    { id: 6, biller: '021', subscription: '6600199', nickname: ['Landline', 'الهاتف الثابت'], due: 75, dueInDays: 4 },
    {
      id: 7,
      biller: '031',
      subscription: '20260017',
      nickname: ['Tuition for the winter session', 'رسوم الفصل الدراسي الشتوي'],
      due: 120_000,
      dueInDays: 40,
    },
    { id: 8, biller: '022', subscription: '9100345', nickname: ['Sports', 'الرياضة'], due: 0, dueInDays: -12 },
  ],
};

export interface Mobile {
  id: number;
  biller: string;
  subscription: string;
  /**
   * Either a pair of English and Arabic or one plain text for both.
   */
  nickname: Wording | string;
  fullname: Wording | string;
}

/**
 * The ids start at 21 and so stay apart from those of the bills above.
 */
export const sampleMobiles: Record<string, Mobile[]> = {
  amal_01: [
    {
      id: 21,
      biller: '005',
      subscription: '966540000011',
      nickname: ['Sara', 'سارة'],
      fullname: ['Sara Nasser', 'سارة ناصر'],
    },
    {
      id: 22,
      biller: '005',
      subscription: '966540000022',
      nickname: ['Driver', 'السائق'],
      fullname: ['Imran Ali', 'عمران علي'],
    },
    { id: 23, biller: '001', subscription: '966550000033', nickname: 'أمي', fullname: ['Huda Salem', 'هدى سالم'] },
    {
      id: 24,
      biller: '001',
      subscription: '966550000044',
      nickname: ['Khalid', 'خالد'],
      fullname: ['Khalid Nasser', 'خالد ناصر'],
    },
    {
      id: 25,
      biller: '001',
      subscription: '966550000099',
      nickname: ['Old phone', 'الجوال القديم'],
      fullname: ['Amal Nasser', 'أمل ناصر'],
    },
    {
      id: 26,
      biller: '184',
      subscription: '966570000055',
      nickname: ['Maria', 'ماريا'],
      fullname: ['Maria Santos', 'ماريا سانتوس'],
    },
  ],
};

export interface PastPayment {
  biller: Pick<Biller, 'id' | 'name'> & { group?: number };
  subscription: string;
  value: number;
  time: string;
  channel: number;
  reference: number;
}

/**
 * Gives 30 payments to a sample that has bills and none to any other; the length of 0 also keeps
 * the callback from reading a missing list.
 */
export const samplePayments = (sample: string): PastPayment[] =>
  Array.from({ length: sampleBills[sample] ? 30 : 0 }, (_, index) => {
    // Goes round the first four bills, so index 5 takes the second one again. A sample with bills
    // needs at least four of them, or the destructuring throws.
    const { biller, subscription } = sampleBills[sample][index % 4];
    // One payment a week, newest first: index 0 was three days ago and index 29 was 206 days ago.
    const time = `${dayFromToday(-3 - index * 7)}T10:15:00`;
    // The values vary but are the same on every call, between 85.5 and 384.5: index 10 gives 370 %
    // 300 = 70 and so 155.5. Each fifth payment has channel 3, and the references fall with age,
    // so the newest has the highest.
    return {
      biller: billerOf(biller),
      subscription,
      value: 85.5 + ((index * 37) % 300),
      time,
      channel: index % 5 === 4 ? 3 : 5,
      reference: 700_100 - index,
    };
  });
