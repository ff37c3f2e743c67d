import type { Wording } from '../bank/language.ts';
import { rememberedFor } from '../bank/state.ts';
import { monthOfBookings } from './bookings.ts';
import type { Person } from './people.ts';

export interface BankAccount {
  /** Its place in the customer's list; it stays the same for as long as the bank runs. */
  id: number;
  number: string;
  nickName: Wording | string;
  balance: number;
  currency: string;
  status: 'ACTIVE' | 'TUNDRA_INACTIVE';
  primary: boolean;
  /** Left out of the lists, unless these are asked for. */
  hidden: boolean;
  hideBalance: boolean;
  linkedAccountId: number | null;
  /** Newest first. */
  bookings: Booking[];
  standingOrders: StandingOrder[];
}

/** Money that came (above 0) or went. */
export interface Booking {
  /** The same number never stands for two bookings, whatever the account. */
  id: number;
  time: Date;
  value: number;
  /** The balance afterwards. */
  balance: number;
  text: Wording | string;
  /** A key of `transactionTypes`. */
  type: string;
  /** "JM" and "SF" mark transfers that can be called back. */
  promoCode: string | null;
  beneficiary: { id: string; type: string } | null;
  note: string | null;
  isSaved: boolean;
}

export interface StandingOrder {
  id: number;
  to: Wording;
  value: number;
  state: 'active' | 'inactive' | 'tundraInactive';
  templateId: string;
}

export const GOLD = 'GGM';

export const transactionTypes: Record<string, Wording> = {
  CARD: ['Card payment', 'دفع بالبطاقة'],
  TRANSFER: ['Transfer', 'تحويل'],
  BILL: ['Bill payment', 'سداد فاتورة'],
  SALARY: ['Salary', 'راتب'],
  CASH: ['Cash withdrawal', 'سحب نقدي'],
};

type Sample = Pick<BankAccount, 'nickName' | 'balance'> & Partial<BankAccount>;

const samples: Record<string, readonly Sample[]> = {
  amal_01: [
    { nickName: ['Current account', 'الحساب الجاري'], balance: 84_250.75 },
    { nickName: ['Everyday account', 'حساب المصروف اليومي'], balance: 21_480.35, standingOrders: standingOrders() },
    { nickName: ['US dollars', 'حساب الدولار'], balance: 3_150.4, currency: 'USD' },
    { nickName: ['Gold account', 'حساب الذهب'], balance: 32.5, currency: GOLD, linkedAccountId: 0 },
    { nickName: ['Tundra account', 'حساب تندرا'], balance: 900, status: 'TUNDRA_INACTIVE' },
    { nickName: ['Put aside', 'المدخرات'], balance: 25_000, hidden: true },
  ],
  basim02: [
    { nickName: ['Family account', 'حساب العائلة'], balance: 5_120.05 },
    { nickName: ['Savings', 'حساب التوفير'], balance: 18_000 },
  ],
  jana_06: [
    { nickName: ['Rainy days', 'لوقت الحاجة'], balance: 500, primary: false, hidden: true },
    { nickName: ['Current account', 'الحساب الجاري'], balance: 9_310.6, primary: true },
    { nickName: ['Savings', 'حساب التوفير'], balance: 42_000 },
    { nickName: ['US dollars', 'حساب الدولار'], balance: 640, currency: 'USD' },
  ],
};
const others: readonly Sample[] = [{ nickName: ['Current account', 'الحساب الجاري'], balance: 1_500 }];

/** How many bookings of the last month each account of the samples begins with. */
const bookingCounts: Record<string, readonly number[]> = { amal_01: [8, 60, 3, 4], basim02: [5, 1000] };

export const accountsOf = rememberedFor((owner: Person): BankAccount[] => {
  const username = owner.username ?? '';
  return (samples[username] ?? others).map((sample, id) => {
    const account = accountFrom(owner, id, sample);
    const count = bookingCounts[username]?.[id] ?? 0;
    account.bookings = monthOfBookings(account, count);
    return account;
  });
});

/** Gives a customer one more account, without money. */
export function openAccount(owner: Person, sample: Omit<Sample, 'balance'>): BankAccount {
  const accounts = accountsOf(owner);
  const account = accountFrom(owner, accounts.length, { ...sample, balance: 0, primary: accounts.length === 0 });
  accounts.push(account);
  return account;
}

const accountFrom = (owner: Person, id: number, sample: Sample): BankAccount => ({
  id,
  number: `0${owner.id.slice(-6)}${String(id + 1).padStart(5, '0')}`,
  currency: 'SAR',
  status: 'ACTIVE',
  primary: id === 0,
  hidden: false,
  hideBalance: false,
  linkedAccountId: null,
  bookings: [],
  standingOrders: [],
  ...sample,
});

function standingOrders(): StandingOrder[] {
  const orders: [Wording, number, StandingOrder['state']][] = [
    [['Rent', 'الإيجار'], 2_500, 'active'],
    [['School fees', 'الرسوم الدراسية'], 1_200, 'active'],
    [['Savings', 'التوفير'], 500, 'active'],
    [['Charity', 'صدقة'], 100, 'tundraInactive'],
  ];
  return orders.map(([to, value, state], id) => ({ id, to, value, state, templateId: String(700 + id) }));
}
