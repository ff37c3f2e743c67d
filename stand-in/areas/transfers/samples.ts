/*
 * Supplies the sample data of the transfers area: banks, saved beneficiaries, recipients of
 * instant payments, charities and purposes. The sets refer to each other by plain values that
 * nothing here checks: a bankId has to be a key of banks, and an IBAN that appears in two sets
 * comes from one constant. Part of the beneficiaries is generated when the module loads, in a
 * fixed order, so ids and numbers are the same on each start.
 */
import { ibanOf } from '#stand-in/areas/accounts/accounts';
import type { ByCustomer } from '#stand-in/bank/area';
import type { Wording } from '#stand-in/bank/language';

/**
 * A recipient whom a customer has saved. recipientOf in the transfers also builds one, with id 0,
 * for somebody reached by alias or IBAN, so an id of 0 must stay unused here.
 */
export interface SavedBeneficiary {
  /** It never changes, and bookings name it. */
  id: number;
  /**
   * BANK, LOCAL, INTERNATIONAL or FLEET for the saved ones; an instant payment carries IPS
   * instead. The type decides the fee, the limit and whether the booking can be called back.
   */
  type: string;
  name: Wording | string;
  /**
   * Takes the place of the name on bookings and standing orders where it is set.
   */
  nickName?: Wording | string;
  /** An account number at this bank, else an IBAN or a foreign number. */
  number: string;
  /**
   * A key of banks.
   */
  bankId?: string;
  /**
   * Left out for those paid in riyals, because sourceOf assumes SAR when it gets no currency.
   */
  currency?: string;
  /** The moment from which money can be sent; Infinity until the activation call is asked for. */
  activeFrom?: number;
  /**
   * Set for the beneficiaries of tala_24.
   */
  isFromMergedBank?: boolean;
}

/**
 * Both a key of banks and the bankId of beneficiaries whose number is an account at this bank.
 */
export const OWN_BANK = '80';

/** Those in the country go by the two digits that their IBANs have after the check digits. */
export const banks: Readonly<Record<string, { name: Wording; colour: string; bicCode?: string; city?: string }>> = {
  [OWN_BANK]: { name: ['Orla Bank', 'بنك أورلا'], colour: '#0b2d41' },
  '91': { name: ['Oasis Bank', 'بنك الواحة'], colour: '#17694a' },
  '92': { name: ['Falcon Bank', 'بنك الصقر'], colour: '#a9501f' },
  '93': { name: ['Dunes Bank', 'بنك الكثبان'], colour: '#8a5a00' },
  DE: {
    name: ['Orla Bank Frankfurt', 'بنك أورلا فرانكفورت'],
    colour: '#1c7396',
    bicCode: 'ORLADEFF',
    city: 'Frankfurt',
  },
  US: { name: ['Harbour Trust', 'هاربر ترست'], colour: '#4c5966', bicCode: 'HRBRUS33', city: 'New York' },
};

/**
 * Used for saved beneficiary 21 and again among the instant recipients, so both lead to the same
 * account. The 91 after the check digits 16 is the key of its bank.
 */
const ALI = 'SA1691000000001000000101';
/**
 * At bank 92, as the digits after the check digits 27 show. Saved beneficiary 22 has the same name
 * but another IBAN.
 */
export const KHALID = 'SA2792000000001000000202';

/**
 * For entries whose nickname equals the name; spread into the object, it sets both fields.
 */
const named = (name: Wording) => ({ name, nickName: name });
const firstNames: Wording[] = [
  ['Adel', 'عادل'],
  ['Badr', 'بدر'],
  ['Fahd', 'فهد'],
  ['Hind', 'هند'],
  ['Huda', 'هدى'],
  ['Majid', 'ماجد'],
  ['Reem', 'ريم'],
  ['Sami', 'سامي'],
  ['Yasser', 'ياسر'],
  ['Ziad', 'زياد'],
];
const familyNames: Wording[] = [
  ['Amin', 'أمين'],
  ['Farouk', 'فاروق'],
  ['Hamdan', 'حمدان'],
  ['Jaber', 'جابر'],
  ['Mansour', 'منصور'],
  ['Nasser', 'ناصر'],
  ['Rashid', 'راشد'],
  ['Taher', 'طاهر'],
];

/**
 * Pairs each of the 10 first names with each of the 8 family names, in both languages. The 80
 * results get the ids 100 to 179, which lie between the ids written by hand, 11 to 41 and 501 to
 * 503; longer lists of names must not reach 501.
 */
const manyLocal = firstNames
  .flatMap((first) => familyNames.map((family): Wording => [`${first[0]} ${family[0]}`, `${first[1]} ${family[1]}`]))
  .map((name, index): SavedBeneficiary => {
    // The remainder deals the banks out in turn: index 4 leaves 1 and gives "92". The same id goes
    // into the IBAN, so number and bankId agree.
    const bankId = String(91 + (index % 3));
    return {
      id: 100 + index,
      type: 'LOCAL',
      ...named(name),
      bankId,
      number: ibanOf(String(3_000_000 + index), bankId),
    };
  });

/**
 * For amal_01 just id 12 waits for its activation. The map at the end of tala_24 sets activeFrom
 * to Infinity for the whole list, so none of those can be paid until activated.
 */
export const beneficiaries: ByCustomer<readonly SavedBeneficiary[]> = {
  amal_01: [
    { id: 11, type: 'BANK', ...named(['Ali Saleh', 'علي صالح']), bankId: OWN_BANK, number: '00000002200001' },
    {
      id: 12,
      type: 'BANK',
      ...named(['Mona', 'منى']),
      bankId: OWN_BANK,
      number: '00000009900001',
      activeFrom: Infinity,
    },
    { id: 21, type: 'LOCAL', name: ['Ali Hassan', 'علي حسن'], nickName: ['Ali', 'علي'], bankId: '91', number: ALI },
    { id: 22, type: 'LOCAL', name: ['Khalid Omar', 'خالد عمر'], bankId: '92', number: ibanOf('1000000222', '92') },
    {
      id: 31,
      type: 'INTERNATIONAL',
      ...named(['Anna', 'آنا']),
      bankId: 'DE',
      number: 'DE73990000000100000002',
      currency: 'EUR',
    },
    { id: 32, type: 'INTERNATIONAL', ...named(['John', 'جون']), bankId: 'US', number: '4400123456', currency: 'USD' },
    { id: 41, type: 'FLEET', ...named(['Omar', 'عمر']), bankId: OWN_BANK, number: '00000009900041' },
    { id: 501, type: 'LOCAL', ...named(['Omar Saleh', 'عمر صالح']), bankId: '92', number: ibanOf('1000000501', '92') },
    {
      id: 502,
      type: 'INTERNATIONAL',
      ...named(['Lina Haddad', 'لينا حداد']),
      bankId: 'US',
      number: '4400654321',
      currency: 'USD',
    },
    { id: 503, type: 'BANK', ...named(['Noura Ali', 'نورة علي']), bankId: OWN_BANK, number: '00000009900503' },
    ...manyLocal,
  ],
  tala_24: [
    { id: 241, type: 'BANK', ...named(['Huda Majed', 'هدى ماجد']), bankId: OWN_BANK, number: '00000009900241' },
    { id: 242, type: 'BANK', ...named(['Sami Rashid', 'سامي راشد']), bankId: OWN_BANK, number: '00000009900242' },
    {
      id: 243,
      type: 'LOCAL',
      ...named(['Nabil Homes', 'نبيل للعقارات']),
      bankId: '92',
      number: ibanOf('1000000243', '92'),
    },
    {
      id: 244,
      type: 'INTERNATIONAL',
      ...named(['Rima Rashid', 'ريما راشد']),
      bankId: 'US',
      number: '4400000244',
      currency: 'USD',
    },
  ].map((sample) => ({ ...sample, activeFrom: Infinity, isFromMergedBank: true })),
};

/** Customers of other banks whom an instant payment can reach, and the aliases that they have registered. */
export const instantRecipients: readonly { name: Wording; iban: string; aliases: readonly string[] }[] = [
  {
    name: ['Ali Hassan', 'علي حسن'],
    iban: ALI,
    aliases: ['966500000001', 'ali@example.com', '1000000123', '700000000000001'],
  },
  { name: ['Khalid Omar', 'خالد عمر'], iban: KHALID, aliases: ['khalid@example.com', '2000000123'] },
];

/** Whether the owner of a number takes part in payments by mobile number. */
export const p2pContacts: Readonly<Record<string, boolean>> = { '966500000001': true, '966500000002': false };

/**
 * The id goes into the charity's account number and its purpose codes, so changing it changes
 * both. The order of the purposes matters too: their codes count positions, and the first is sent
 * as the default one. A colour may be missing, as for charity 3.
 */
export const charities: readonly { id: number; name: Wording; colour?: string; purposes: readonly Wording[] }[] = [
  {
    id: 1,
    name: ['Orphan Care Society', 'جمعية رعاية الأيتام'],
    colour: '#17694a',
    purposes: [
      ['General donation', 'صدقة عامة'],
      ['Zakat', 'زكاة'],
      ['Sponsor an orphan', 'كفالة يتيم'],
    ],
  },
  {
    id: 2,
    name: ['Food Bank', 'بنك الطعام'],
    colour: '#a9501f',
    purposes: [
      ['Food parcels', 'سلال غذائية'],
      ['Iftar meals', 'إفطار صائم'],
    ],
  },
  {
    id: 3,
    name: ['Clean Water Fund', 'صندوق سقيا الماء'],
    purposes: [
      ['Wells', 'حفر الآبار'],
      ['Water deliveries', 'توزيع المياه'],
    ],
  },
];

/**
 * A code must be unique across the groups, since the lookup of a default purpose stops at the
 * first group that has it.
 */
export const purposeGroups: readonly { heading: Wording; purposes: Readonly<Record<string, Wording>> }[] = [
  {
    heading: ['Personal', 'شخصي'],
    purposes: {
      FAM: ['Family support', 'إعالة الأسرة'],
      GFT: ['Gift', 'هدية'],
      LON: ['Repaying a friend', 'سداد دين'],
    },
  },
  {
    heading: ['Payments', 'مدفوعات'],
    purposes: {
      RNT: ['Rent', 'إيجار'],
      EDU: ['Education', 'تعليم'],
      MED: ['Medical care', 'علاج'],
      GDS: ['Goods and services', 'سلع وخدمات'],
      SAL: ['Wages', 'أجور'],
    },
  },
];
