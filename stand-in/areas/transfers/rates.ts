/*
 * Converts between currencies by way of riyals and serves the exchange rates. A value is
 * multiplied by the price of its currency and divided by that of the other, so 100 USD make 375
 * SAR; a currency without a price is refused.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { GOLD } from '#stand-in/data/accounts';

import { gramPrice } from '../gold/price.ts';

/** What one unit costs in riyals. */
// prettier-ignore
const riyals: Readonly<Record<string, number>> = {
  SAR: 1, USD: 3.75, EUR: 4.1, GBP: 4.8, AED: 1.02, AUD: 2.45, BDT: 0.031, BHD: 9.95, CAD: 2.7, CHF: 4.3, EGP: 0.075,
  INR: 0.044, JOD: 5.29, JPY: 0.025, KWD: 12.2, LBP: 0.000042, MAD: 0.38, OMR: 9.74, PHP: 0.065, PKR: 0.0134, QAR: 1.03,
  TRY: 0.095,
};

const inRiyals = (currency: unknown): number =>
  riyals[String(currency)] ??
  refuse('CURRENCY', [
    "We don't exchange this currency. Choose another one.",
    'لا تتوفر هذه العملة لدينا. اختر عملة أخرى.',
  ]);

/** So much of `from` in `to`, to two decimals. */
export const convert = (value: number, from: unknown, to: unknown): number =>
  money((value * inRiyals(from)) / inRiyals(to)).value;

export const rateRoutes = Router().get('/private/v1/rates', (request, response) => {
  const { fromCurrency, toCurrency } = request.query;
  // Gold is answered before the two currencies are read, so such a request needs neither.
  if (request.query['currencyForRate'] === GOLD) return void response.json(money(gramPrice()));
  // The price of one toCurrency in fromCurrency: from SAR to USD it is 3.75. Five significant
  // digits keep tiny rates from being rounded to zero.
  const value = Number((inRiyals(toCurrency) / inRiyals(fromCurrency)).toPrecision(5));
  const display = value.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 9 });
  response.json({ value, display, currency: fromCurrency });
});
