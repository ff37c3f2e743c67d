/*
 * Sample data for customers of the merged bank and for newcomers who still have no account. The
 * maps are keyed by the customer's sample, and the customers they leave out get nothing from them.
 * The inactive states set here are what the routes look for: `TUNDRA_INACTIVE` on an account,
 * `tundraInactive` on a standing order. Activation changes both.
 */
import type { Area } from '#stand-in/bank/area';
import { type Wording } from '#stand-in/bank/language';
import { type BankAccount, type StandingOrder } from '#stand-in/data/accounts';

export const customers: Area['customers'] = [
  {
    id: '1000002400',
    username: 'tala_24',
    fullName: 'TALA MAJED RASHID',
    arabicName: 'تالا ماجد فهد راشد',
    mobile: '966500002400',
    cif: '100240',
    merged: 'from-tundra',
  },
  {
    id: '2000002408',
    username: 'tariq24',
    fullName: 'TARIQ ADEL MANSOUR',
    arabicName: 'طارق عادل علي منصور',
    mobile: '966500002408',
    cif: '100241',
    merged: 'from-tundra',
  },
  // These two have no account yet.
  {
    id: '1000002418',
    username: 'omar_24',
    fullName: 'OMAR HANI YOUSEF',
    arabicName: 'عمر هاني سعد يوسف',
    mobile: '966500002418',
    cif: '100242',
  },
  {
    id: '2000002416',
    username: 'lina_24',
    fullName: 'LINA FADI KHALIL',
    arabicName: 'لينا فادي عمر خليل',
    mobile: '966500002416',
    cif: '100243',
  },
];

/**
 * Read once, when the module is loaded. It keeps the end of the first old order in the future,
 * while the third ended long ago.
 */
const nextYear = new Date().getFullYear() + 1;

/**
 * The extra fields come last and win: order 1 gets template 91, but order 4 brings its own, 243.
 */
const oldOrder = (id: number, to: Wording, value: number, more: Partial<StandingOrder> = {}): StandingOrder => ({
  id,
  to,
  value,
  state: 'tundraInactive',
  templateId: `9${id}`,
  ...more,
});

/** The first one has no reference number, as some of its age. The beneficiary of the last one is inactive. */
const oldOrders = [
  oldOrder(1, ['Huda Majed', 'هدى ماجد'], 200, {
    hasNoReference: true,
    schedule: { startDate: '2024-01-07', endDate: `${nextYear}-12-15`, frequency: ['Every week', 'كل أسبوع'] },
  }),
  oldOrder(2, ['Palm School', 'مدرسة النخيل'], 1_500),
  oldOrder(3, ['Gym Club', 'النادي الرياضي'], 250, {
    schedule: { startDate: '2019-02-03', endDate: '2020-02-03', frequency: ['Every month', 'كل شهر'] },
  }),
  oldOrder(4, ['Nabil Homes', 'نبيل للعقارات'], 3_000, { templateId: '243' }),
];

/**
 * Functions, because the accounts and their numbers don't exist yet when this module is loaded.
 * `stateOf` calls them when it first needs the state of an owner.
 */
export const savedApplications: Record<string, (accounts: readonly BankAccount[]) => object> = {
  // Only the first two of the three accounts have an answer, so the application is half filled in.
  // The purpose is the id plus one, as text: id 1 gives purpose 2.
  tala_24: (accounts) => ({
    accountsPurpose: accounts
      .slice(0, 2)
      .map(({ id, number }) => ({ id: String(id), accountNumber: number, purpose: String(id + 1) })),
  }),
};

/**
 * The first name arrives as a pair, English before Arabic, and is split into two fields. The other
 * names are fixed to those of the one father, so a child of someone else needs more parameters.
 * The kinship stays a pair until the route picks the language.
 */
const child = (dependentId: string, [englishFirstName, firstName]: Wording, kinshipDesc: Wording) => ({
  dependentId,
  englishFirstName,
  firstName,
  kinshipDesc,
  englishSecondName: 'Omar',
  englishLastName: 'Yousef',
  fatherName: 'عمر',
  familyName: 'يوسف',
});

export const dependants: Record<string, ReturnType<typeof child>[]> = {
  omar_24: [
    child('1000002426', ['Hani', 'هاني'], ['Son', 'ابن']),
    child('1000002434', ['Sara', 'سارة'], ['Daughter', 'ابنة']),
  ],
};

/**
 * The old standing orders all hang on the first account of `tala_24`. `tariq24` has an account to
 * activate but no old orders to move.
 */
export const accounts: Area['accounts'] = {
  tala_24: [
    {
      nickName: ['Current account', 'الحساب الجاري'],
      balance: 12_400,
      status: 'TUNDRA_INACTIVE',
      standingOrders: oldOrders,
    },
    { nickName: ['Savings', 'حساب التوفير'], balance: 30_000, status: 'TUNDRA_INACTIVE' },
    { nickName: ['Household', 'مصروف البيت'], balance: 2_750.5, status: 'TUNDRA_INACTIVE' },
  ],
  tariq24: [{ nickName: ['Current account', 'الحساب الجاري'], balance: 6_200, status: 'TUNDRA_INACTIVE' }],
};

export const roles: Area['roles'] = [{ names: ['FUNC_LM_HIGH_RISK_PEP'], only: ['tala_24', 'omar_24'] }];
