/** "1234567.5" as it is read: "1,234,567.5". */
export function groupThousands(text: string): string {
  const [whole, ...fraction] = text.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.');
}

/** A number in digits only: very small and very large ones would come out as "1e-7" otherwise. */
export function toDecimalText(value: number): string {
  const text = String(value);
  return text.includes('e') ? value.toLocaleString('en', { useGrouping: false, maximumFractionDigits: 20 }) : text;
}
