import { fromAreas } from '../bank/area.ts';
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
  type: TransactionType;
  /** The bank's own code, where the app tells bookings apart by it. */
  code?: string;
  /** "JM" and "SF" mark transfers that can be called back. */
  promoCode: string | null;
  beneficiary: { id: string; type: string } | null;
  note: string | null;
  isSaved: boolean;
}

export interface StandingOrder {
  id: number;
  to: Wording | string;
  value: number;
  /** The account's unless given. */
  currency?: string;
  /** Without it the order runs monthly for a year, from next month. */
  schedule?: { startDate: string; endDate: string; frequency: Wording };
  state: 'active' | 'inactive' | 'tundraInactive';
  templateId: string;
  hasNoReference?: boolean;
}

export const GOLD = 'GGM';

/** Each kind of booking in words: the app shows them as they come. */
export const transactionTypes = {
  CARD: ['Card payment', 'دفع بالبطاقة'],
  TRANSFER: ['Transfer', 'تحويل'],
  BILL: ['Bill payment', 'سداد فاتورة'],
  SALARY: ['Salary', 'راتب'],
  CASH: ['Cash withdrawal', 'سحب نقدي'],
  PAYMENT: ['Payment', 'سداد'],
  FEE: ['Fee', 'رسوم'],
  REFUND: ['Refund', 'استرداد'],
} satisfies Record<string, Wording>;

export type TransactionType = keyof typeof transactionTypes;

export interface AccountSample extends Partial<BankAccount> {
  nickName: BankAccount['nickName'];
  balance: number;
  /** How many everyday bookings of the last month it begins with. */
  bookingCount?: number;
}

export const accountsOf = rememberedFor((owner: Person): BankAccount[] =>
  fromAreas((area) => area.accounts?.[owner.sample]).map(({ bookingCount = 0, ...sample }, id) => {
    const account = accountFrom(owner, id, structuredClone(sample));
    account.bookings.push(...monthOfBookings(account, bookingCount));
    return account;
  }),
);

/** Gives a customer one more account, without money. */
export function openAccount(owner: Person, sample: Omit<AccountSample, 'balance'>): BankAccount {
  const accounts = accountsOf(owner);
  const account = accountFrom(owner, accounts.length, { ...sample, balance: 0, primary: accounts.length === 0 });
  accounts.push(account);
  return account;
}

const accountFrom = (owner: Person, id: number, sample: AccountSample): BankAccount => ({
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
