/*
 * Holds the fixed catalogue of government billers with their services, and answers two questions
 * about it. `serviceOf` turns a pair of codes from a request or a ledger entry into the biller and
 * the service name, and doubles as the validity check for fees, payments and refunds.
 * `billersJson` renders the whole catalogue in the language of the request for the configuration
 * answer. The data is read-only and shared by all customers, so nothing here depends on who asks.
 */
import type { Request } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';

/**
 * A biller is looked up by `billerId`, and its services by number within it. A service code
 * therefore has a meaning here only together with its biller.
 */
export interface Biller {
  /**
   * Kept as a string because of the leading zero: "090" must match exactly, and the number 90
   * finds nothing.
   */
  billerId: string;
  name: Wording;
  /** The names of its services by their keys. */
  services: Readonly<Record<number, Wording>>;
}

/**
 * Service numbers don't repeat between billers: 38 and 39 sit under "095", while 40 and 41 sit
 * under "093". Keep it so when adding one, because the fee calculation in the payments picks the
 * amount by service code alone, without looking at the biller. Ledger entries and the sample data
 * also refer to these codes, so removing a pair that is in use makes the histories refuse to list
 * it.
 */
export const billers: readonly Biller[] = [
  {
    billerId: '090',
    name: ['Residents & visitors', 'خدمات المقيمين والزوار'],
    services: {
      1: ['Extend a visit visa', 'تمديد تأشيرة زيارة'],
      2: ['Issue an Iqama', 'إصدار إقامة'],
      3: ['Renew an Iqama', 'تجديد إقامة'],
      4: ['Single exit and re-entry visa', 'تأشيرة خروج وعودة مفردة'],
      5: ['Multiple exit and re-entry visa', 'تأشيرة خروج وعودة متعددة'],
      6: ['Cancel a visa', 'إلغاء تأشيرة'],
      7: ['Transfer of services', 'نقل خدمات'],
      8: ['Replace an Iqama', 'إصدار بدل إقامة'],
      9: ['Make a dependant head of household', 'نقل تابع ليصبح رب أسرة'],
      10: ['Make a head of household a dependant', 'نقل رب أسرة ليصبح تابعاً'],
      11: ['Move a dependant to another household', 'نقل تابع إلى رب أسرة آخر'],
      12: ['Change of occupation', 'تعديل مهنة'],
      13: ['Entry visa fees for dependants', 'رسوم تأشيرة دخول التابعين'],
      14: ['Add a dependant born in the Kingdom', 'إضافة مولود داخل المملكة'],
      15: ['Separate a dependant', 'فصل تابع'],
      16: ["Issue an Iqama for a citizen's wife", 'إصدار إقامة لزوجة مواطن'],
      52: ['Lost passport fine', 'غرامة فقدان جواز'],
      57: ['Extend an exit and re-entry visa', 'تمديد تأشيرة خروج وعودة'],
      58: ['Fees for one associate', 'رسوم مرافق محدد'],
      59: ['Fees for all associates', 'رسوم جميع المرافقين'],
    },
  },
  {
    billerId: '091',
    name: ['Driving licences', 'رخص القيادة'],
    services: {
      22: ['Issue a driving licence', 'إصدار رخصة قيادة'],
      23: ['Issue a licence from an old one', 'إصدار رخصة بدلاً من رخصة قديمة'],
      24: ['Replace a driving licence', 'إصدار بدل رخصة قيادة'],
      25: ['Renew a driving licence', 'تجديد رخصة قيادة'],
    },
  },
  {
    billerId: '092',
    name: ['Passports', 'الجوازات'],
    services: {
      35: ['Issue a passport', 'إصدار جواز سفر'],
      36: ['Replace a passport', 'إصدار بدل جواز سفر'],
      37: ['Renew a passport', 'تجديد جواز السفر'],
    },
  },
  {
    billerId: '093',
    name: ['Traffic violations', 'المخالفات المرورية'],
    services: {
      40: ['Pay all traffic violations', 'سداد جميع المخالفات المرورية'],
      41: ['Pay a violation', 'سداد مخالفة'],
    },
  },
  {
    billerId: '094',
    name: ['Motor vehicles', 'المركبات'],
    services: {
      26: ['Renew a vehicle registration', 'تجديد رخصة سير'],
      27: ['Transfer ownership', 'نقل ملكية مركبة'],
      28: ['Replace a registration card', 'إصدار بدل رخصة سير'],
      29: ['Replace a number plate', 'إصدار بدل لوحة'],
      30: ['Export a vehicle', 'تصدير مركبة'],
      31: ['Exchange plates between own vehicles', 'تبديل اللوحات لنفس المالك'],
      32: ['Exchange plates with another owner', 'تبديل اللوحات مع مالك آخر'],
      42: ['Register a vehicle', 'تسجيل مركبة'],
      43: ['Re-import a vehicle', 'إعادة استيراد مركبة'],
      44: ['Change registration, without plates', 'تغيير نوع التسجيل دون لوحات'],
      45: ['Change registration, with plates', 'تغيير نوع التسجيل مع اللوحات'],
      49: ['Scrap a vehicle', 'إسقاط مركبة تالفة'],
    },
  },
  {
    billerId: '095',
    name: ['Recruitment', 'الاستقدام'],
    services: {
      38: ['Family visa', 'تأشيرة عائلية'],
      39: ['Work visa', 'تأشيرة عمل'],
    },
  },
  {
    billerId: '096',
    name: ['Civil affairs', 'الأحوال المدنية'],
    services: {
      17: ['Register a birth', 'تسجيل مولود'],
      18: ['Register a death', 'تسجيل وفاة'],
      19: ['Register a marriage', 'تسجيل زواج'],
      20: ['Register a divorce', 'تسجيل طلاق'],
      21: ['Issue an ID card', 'إصدار بطاقة هوية'],
      53: ['Issue a family card', 'إصدار سجل أسرة'],
      54: ['Other fees and fines', 'رسوم وغرامات أخرى'],
    },
  },
  {
    billerId: '126',
    name: ['Deportation control', 'إدارة الوافدين'],
    services: {
      48: ['Cancel an absence report', 'إلغاء بلاغ تغيّب'],
    },
  },
  {
    billerId: '127',
    name: ['National violations platform', 'المنصة الوطنية للمخالفات'],
    services: {
      60: ['Pay violations by category', 'سداد المخالفات حسب الفئة'],
    },
  },
];

/** The biller and the name of the service that a request names. Refuses a pair that does not exist. */
export function serviceOf(billerId: unknown, key: unknown): { biller: Biller; service: Wording } {
  // The comparison is strict, so `billerId` has to be the string itself; a number or a missing
  // value leaves `biller` undefined.
  const biller = billers.find((one) => one.billerId === billerId);
  // The key may be a number or a string, since `Number` brings "41" and 41 to the same entry. With
  // "093" that gives "Pay a violation"; with "090" the entry is undefined, because 41 isn't among
  // that biller's services, and the pair is refused. A missing key becomes NaN and an empty string
  // 0, neither of which is a service number.
  const service = biller?.services[Number(key)];
  return biller && service
    ? { biller, service }
    : refuse('SERVICE', ["This service isn't available.", 'هذه الخدمة غير متاحة.']);
}

/**
 * Object keys that are whole numbers come out of `Object.entries` in ascending order and as
 * strings, so services are listed by number however they are written above, and `serviceCode` is
 * sent as "1", not 1. The same name fills both the full and the short form, and the same code both
 * `id` and `billerId`.
 */
export const billersJson = (request: Request) =>
  billers.map(({ billerId, name, services }) => ({
    id: billerId,
    billerId,
    fullName: inLanguageOf(request, name),
    shortName: inLanguageOf(request, name),
    services: Object.entries(services).map(([key, service]) => ({
      key,
      service: { name: inLanguageOf(request, service), serviceCode: key },
    })),
  }));
