/*
 * Supplies the investments that the fund, IPO and portfolio routes read and change. investmentsOf
 * builds a customer's set from the sample that owner.sample names, and rememberedFor keeps it for
 * later calls. Deposits, subscriptions and sales write straight into these objects, with no
 * separate step to save them.
 */
import { dayFromToday } from '#stand-in/bank/dates';
import type { Wording } from '#stand-in/bank/language';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

export interface CashAccount {
  id: number;
  nickName: Wording;
  number: string;
  balance: number;
  currency: string;
}

export interface FundAccount {
  id: number;
  nickName: Wording;
  /**
   * The currency of the account's total. Its cash accounts and funds may use others, as in account
   * 21, which mixes USD and SAR.
   */
  currency: string;
  cashAccounts: CashAccount[];
  funds: { code: string; name: Wording | ''; currency: string; units: number; unitPrice: number; openDate: string }[];
}

export interface Portfolio {
  id: number;
  nickName: Wording;
  /**
   * Grows by the proceeds when a holding that names this portfolio is sold.
   */
  cash: number;
  /**
   * cost and price are for one share. With a cost of 0, as for code 4002, the whole value counts
   * as profit.
   */
  shares: { code: string; name: Wording; quantity: number; cost: number; price: number }[];
}

export interface Offering {
  index: number;
  name: Wording;
  /**
   * While this is null, the offering is dated in the future and can't be subscribed to.
   */
  price: number | null;
  /**
   * Its presence means that the customer has subscribed. The date in the samples is worked out
   * once, when the module loads.
   */
  datePaid?: string;
}

/**
 * Shares that can be sold, kept apart from Portfolio.shares: a sale removes the holding and leaves
 * that list alone.
 */
export interface Holding {
  /**
   * Names the holding in requests, so it has to be unique within the customer's list. withIndex
   * takes the first match.
   */
  index: number;
  name: Wording;
  quantity: number;
  price: number;
  /**
   * Has to be the id of one of the same customer's portfolios, or the sale ends in notFound.
   */
  portfolioId: number;
}

export interface Investments {
  fundAccounts: FundAccount[];
  portfolios: Portfolio[];
  offerings: Offering[];
  holdings: Holding[];
}

const riyalCash: Wording = ['Cash in riyals', 'النقد بالريال'];

// prettier-ignore
const samples: Record<string, Partial<Investments>> = {
  amal_01: {
    fundAccounts: [
      {
        id: 21, nickName: ['Global growth', 'النمو العالمي'], currency: 'USD',
        cashAccounts: [
          { id: 211, nickName: ['Cash in dollars', 'النقد بالدولار'], number: '800016000211', balance: 1_200, currency: 'USD' },
          { id: 212, nickName: riyalCash, number: '800016000212', balance: 3_750, currency: 'SAR' },
        ],
        funds: [
          { code: 'GEF', name: ['Global Equity Fund', 'صندوق الأسهم العالمية'], currency: 'USD', units: 412.5, unitPrice: 24.8, openDate: '2023-02-14' },
          { code: 'SMF', name: ['Riyal Murabaha Fund', 'صندوق المرابحة بالريال'], currency: 'SAR', units: 1_000, unitPrice: 11.25, openDate: '2024-05-02' },
          { code: 'SKF', name: '', currency: 'USD', units: 80, unitPrice: 10.5, openDate: '2024-10-20' },
        ],
      },
      {
        id: 22, nickName: ['Education', 'التعليم'], currency: 'SAR',
        cashAccounts: [{ id: 221, nickName: riyalCash, number: '800016000221', balance: 500, currency: 'SAR' }],
        funds: [{ code: 'SEF', name: ['Saudi Equity Fund', 'صندوق الأسهم السعودية'], currency: 'SAR', units: 950, unitPrice: 31.4, openDate: '2022-09-01' }],
      },
      { id: 23, nickName: ['Retirement', 'التقاعد'], currency: 'SAR', cashAccounts: [], funds: [] },
    ],
    portfolios: [
      {
        id: 31, nickName: ['Long term', 'المدى الطويل'], cash: 2_400,
        shares: [{ code: '2010', name: ['Najd Petrochemicals', 'نجد للبتروكيماويات'], quantity: 300, cost: 72, price: 84.5 }],
      },
      {
        id: 32, nickName: ['Trading', 'المضاربة'], cash: 815.25,
        shares: [
          { code: '4001', name: ['Waha Retail', 'الواحة للتجزئة'], quantity: 100, cost: 40, price: 46 },
          { code: '4002', name: ['Waha Retail', 'الواحة للتجزئة (منحة)'], quantity: 10, cost: 0, price: 46 },
          { code: '7020', name: ['Sahil Telecom', 'الساحل للاتصالات'], quantity: 250, cost: 18, price: 15.2 },
        ],
      },
      { id: 33, nickName: ['For the children', 'للأبناء'], cash: 5, shares: [] },
    ],
    offerings: [
      { index: 0, name: ['Rawabi Foods', 'الروابي للأغذية'], price: 40 },
      { index: 1, name: ['Shams Energy', 'شمس للطاقة'], price: null },
      { index: 2, name: ['Darb Logistics', 'درب للخدمات اللوجستية'], price: 40, datePaid: dayFromToday(-2) },
      { index: 3, name: ['Afiya Health', 'عافية الصحية'], price: 40 },
    ],
    holdings: [
      { index: 0, name: ['Nakheel Water', 'مياه النخيل'], quantity: 3, price: 12.5, portfolioId: 31 },
      { index: 1, name: ['Tuwaiq Cement', 'أسمنت طويق'], quantity: 200, price: 81.2, portfolioId: 31 },
    ],
  },
  basim02: {
    portfolios: [
      {
        id: 34, nickName: ['My shares', 'أسهمي'], cash: 150,
        shares: [{ code: '7020', name: ['Sahil Telecom', 'الساحل للاتصالات'], quantity: 120, cost: 14, price: 15.2 }],
      },
    ],
    holdings: [{ index: 0, name: ['Nakheel Water', 'مياه النخيل'], quantity: 40, price: 12.5, portfolioId: 34 }],
  },
};

/**
 * The empty lists come first, so a sample replaces just what it names: basim02 keeps fundAccounts
 * and offerings empty. Without a sample all four stay empty, because structuredClone passes
 * undefined through and spreading that adds nothing. The clone keeps one customer's changes out of
 * samples.
 */
export const investmentsOf = rememberedFor((owner: Person): Investments => ({
  fundAccounts: [],
  portfolios: [],
  offerings: [],
  holdings: [],
  ...structuredClone(samples[owner.sample]),
}));
