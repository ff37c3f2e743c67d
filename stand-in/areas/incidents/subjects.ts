/*
 * Holds the tree of complaint subjects and decides which form fields a complaint needs. subjectOf
 * walks the tree from area to sub-area to service and accepts a subject just when nothing lies
 * below it. fieldsOf builds its list for the signed-in customer, with labels in the request's
 * language and choices taken from that customer's accounts and cards.
 */
import type { Request } from 'express';

import { debitCardsOf } from '#stand-in/areas/debit-cards/debit-cards';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { accountsOf } from '#stand-in/data/accounts';
import { cardsOf, maskedNumber } from '#stand-in/data/cards';

export interface Subject {
  code: string;
  name: Wording;
  /**
   * Missing on a last level. subjectOf takes its presence to mean that the choice isn't finished,
   * so even an empty list here would make the subject unselectable.
   */
  below?: Subject[];
}

export const subjects: Subject[] = [
  {
    code: 'ACCOUNTS',
    name: ['Accounts', 'الحسابات'],
    below: [
      {
        code: 'BOOKINGS',
        name: ['Transactions', 'العمليات'],
        below: [
          { code: 'UNKNOWN', name: ['Unknown transaction', 'عملية غير معروفة'] },
          { code: 'FEE', name: ['Wrong fee', 'رسوم غير صحيحة'] },
        ],
      },
    ],
  },
  {
    code: 'DIGITAL',
    name: ['Mobile app', 'تطبيق الجوال'],
    below: [{ code: 'LOGIN', name: ['Logging in', 'تسجيل الدخول'] }],
  },
  {
    code: 'CARDS',
    name: ['Cards and ATMs', 'البطاقات والصراف الآلي'],
    below: [{ code: 'ATM', name: ["Cash wasn't paid out", 'لم يُصرف المبلغ'] }],
  },
];

/** The last level that a request names. Refuses codes that don't belong together. */
export function subjectOf({ areaCode, subAreaCode, serviceCode }: Record<string, unknown>): Subject {
  // The sub-area is looked up under its own area, so ACCOUNTS with LOGIN finds nothing, although
  // both codes exist.
  const subArea = subjects.find(({ code }) => code === areaCode)?.below?.find(({ code }) => code === subAreaCode);
  // A service code that matches nothing is not ignored: DIGITAL, LOGIN and FEE together are
  // refused. Without a service code LOGIN itself is the answer, while BOOKINGS is refused because
  // it has a level below it.
  const subject = serviceCode ? subArea?.below?.find(({ code }) => code === serviceCode) : subArea;
  return subject && !subject.below
    ? subject
    : refuse('SUBJECT', ['Choose the subject again.', 'اختر الموضوع مرة أخرى.']);
}

export function fieldsOf(request: Request, areaCode: unknown) {
  const owner = customer(request);
  const say = (text: Wording) => inLanguageOf(request, text);
  // A field is required unless more says otherwise, which works because more is spread last.
  const field = (attributeName: string, name: Wording, more = {}) => ({
    attributeName,
    fieldName: attributeName,
    description: say(name),
    required: true,
    ...more,
  });
  const choice = (selectValues: object[], more = {}) => ({ selectable: true, selectValues, ...more });
  // The code is the card's position, so '0' means the first card, and whoever reads the answer
  // needs the same list in the same order. Accounts use their number as the code instead.
  const cards = (numbers: string[], valueOrigin: string) =>
    choice(
      numbers.map((description, index) => ({ code: String(index), description })),
      { valueOrigin, required: false },
    );

  const description = field('srDescription', ['Description', 'الوصف']);
  const account = field(
    'account',
    ['Account', 'الحساب'],
    choice(
      accountsOf(owner).map(({ number }) => ({ code: number })),
      { valueOrigin: 'ACCOUNT' },
    ),
  );
  if (areaCode === 'DIGITAL') return [description];
  if (areaCode === 'ACCOUNTS') return [description, account];
  // Reached for CARDS and for codes that neither line above names. A district's parentCode ties it
  // to a city through parentId, so OLAYA belongs to RUH and SAFA to JED.
  return [
    description,
    field('channel', ['Channel', 'القناة'], {
      readOnly: true,
      fixedValue: 'APP',
      fixedValueToShow: say(['Mobile app', 'تطبيق الجوال']),
    }),
    account,
    field(
      'debitCard',
      ['Debit card', 'بطاقة الخصم'],
      cards(
        debitCardsOf(owner).map(({ number }) => number),
        'DEBITCARD',
      ),
    ),
    field(
      'creditCard',
      ['Credit card', 'البطاقة الائتمانية'],
      cards(cardsOf(owner).slice(0, 2).map(maskedNumber), 'CREDITCARD'),
    ),
    field('amount', ['Amount in SAR', 'المبلغ بالريال'], { digitType: 'N', maxLength: 6 }),
    field(
      'city',
      ['City', 'المدينة'],
      choice([
        { code: 'RUH', description: say(['Riyadh', 'الرياض']) },
        { code: 'JED', description: say(['Jeddah', 'جدة']) },
      ]),
    ),
    field(
      'district',
      ['District', 'الحي'],
      choice(
        [
          { code: 'OLAYA', parentCode: 'RUH', description: say(['Olaya', 'العليا']) },
          { code: 'SAFA', parentCode: 'JED', description: say(['As Safa', 'الصفا']) },
        ],
        { parentId: 'city' },
      ),
    ),
    field('atmBranch', ['Branch of the ATM', 'فرع الصراف الآلي'], { required: false }),
    field('homeBranch', ['Your branch', 'فرعك'], { required: false }),
    field('noticedOn', ['When did you notice?', 'متى لاحظت ذلك؟'], { dataType: 'DATE', required: false }),
    field('happenedAt', ['When did it happen?', 'متى حدث ذلك؟'], { dataType: 'DATETIME', required: false }),
  ];
}
