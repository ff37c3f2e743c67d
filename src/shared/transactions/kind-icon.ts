import type { Amount } from '#api/records/common/amount';

const icons: Record<string, string | undefined> = {
  BILL: 'receipt',
  CARD: 'shop',
  CASH: 'banknote',
  TRANSFER: 'transfer',
};

/** Shows where money went, by the bank's code. Money that came keeps its arrow, as does what has another code. */
export const kindIcon = (amount: Amount | undefined, code: string | undefined): string | undefined =>
  (amount?.value ?? 0) < 0 ? icons[code ?? ''] : undefined;
