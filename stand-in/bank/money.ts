export interface Money {
  value: number;
  display: string;
  currency: string;
  decimals: number;
  customDisplay: string;
}

/** An amount as the bank writes it. Gold is counted in grams under the code GGM. */
export function money(value: number, currency = 'SAR'): Money {
  const rounded = Math.round(value * 100) / 100;
  const display = rounded.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
  return { value: rounded, display, currency, decimals: 2, customDisplay: `${display} ${currency}` };
}
