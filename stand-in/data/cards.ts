import { fromAreas } from '../bank/area.ts';
import { rememberedFor } from '../bank/state.ts';
import type { Person } from './people.ts';

/** A credit or prepaid card, as far as several areas need it. An area keeps the rest by the card's `id`. */
export interface BankCard {
  /** Its place in the customer's list: new cards go to the end, closed ones stay. */
  id: number;
  /** All sixteen digits; lists show `maskedNumber`. */
  number: string;
  isPrepaid: boolean;
  isPlastic: boolean;
  isCashback: boolean;
  /** The API's `cardStatusCode`: NORMAL, FREEZE_TEMPORARY, RISK_STOPPED, ISSUED_NOT_ACTIVATED, LOST and others. */
  status: string;
  limit: number;
  /** What can still be spent, in SAR. The customer owes the rest of a credit card's limit. */
  available: number;
  /** Month and year: 08/29. */
  expiry: string;
  /** The `id` of the card that a supplementary one belongs to. */
  primaryId: number | null;
  /** "1" or "2" when payments are overdue. */
  delinquentCode: string;
}

export type CardSample = Pick<BankCard, 'id' | 'number' | 'limit' | 'available'> & Partial<BankCard>;

/** A usable plastic credit card, unless the sample says otherwise. */
export const cardFrom = (sample: CardSample): BankCard => ({
  isPrepaid: false,
  isPlastic: true,
  isCashback: false,
  status: 'NORMAL',
  expiry: '08/29',
  primaryId: null,
  delinquentCode: '0',
  ...sample,
});

export const cardsOf = rememberedFor((owner: Person): BankCard[] =>
  fromAreas((area) => area.cards?.[owner.sample])
    .map(cardFrom)
    .sort((one, other) => one.id - other.id),
);

export const owedOn = ({ isPrepaid, limit, available }: BankCard): number =>
  isPrepaid ? 0 : Math.round((limit - available) * 100) / 100;

/** 520000******0015 */
export const maskedNumber = ({ number }: { number: string }): string =>
  `${number.slice(0, 6)}******${number.slice(-4)}`;
