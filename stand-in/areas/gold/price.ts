import { refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import type { Money } from '#stand-in/bank/money';
import { setting } from '#stand-in/bank/settings';
import { remembered } from '#stand-in/bank/state';

const market = remembered(() => ({ gram: 320 }));

/** How long a quoted price or rate holds. */
export const quoteSeconds = setting('quoteSeconds', 60);

/** The price of a gram in riyals: the last one quoted. */
export const gramPrice = (): number => market().gram;

/** Each quote is a little above the one before, so that an old price can be told from a new one. */
export const nextGramPrice = (): number => (market().gram += 0.5);

/** A price or a rate as the bank quotes it. */
export const dealOf = (unit: Money, rate: Money, convertedAmount: Money | null) => ({
  convertedAmount,
  currencyExpiryTime: quoteSeconds(),
  rateOriginAmount: { rateOriginAmount: unit, rateFinalAmount: rate },
  timeOfConversion: new Date().toISOString(),
});

/** `wayOn` says what the customer can do where the refusal is told. */
export function refuseOldQuote({ crossCurrencyDeal }: Record<string, unknown>, wayOn: Wording): void {
  const deal = crossCurrencyDeal as ReturnType<typeof dealOf> | null;
  if (!deal || Date.now() <= Date.parse(deal.timeOfConversion) + deal.currencyExpiryTime * 1000) return;
  refuse('RATE_EXPIRED', [`This rate has expired. ${wayOn[0]}`, `انتهت صلاحية هذا السعر. ${wayOn[1]}`]);
}
