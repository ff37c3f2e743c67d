import type { FlowData } from '#core/flows/flow-events';

/** The transaction that a notification is about. Its ids come as texts or as numbers, and the first account is 0. */
export function notifiedTransaction(data: FlowData): { accountId: number; transactionId: number } | undefined {
  const [accountId, transactionId] = [data['accountId'], data['transactionId']].map(String);
  if (![accountId, transactionId].every((id) => /^\d+$/.test(id))) return undefined;
  return { accountId: Number(accountId), transactionId: Number(transactionId) };
}
