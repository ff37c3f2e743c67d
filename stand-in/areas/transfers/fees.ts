/*
 * Prices transfers and standing orders from one fixed table and answers the requests about fees
 * and instant payments. The fee routes all go through feeOf and differ in the names under which
 * they send its three amounts.
 */
import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { money, valueOf } from '#stand-in/bank/money';
import type { Person } from '#stand-in/data/people';

import { OWN_BANK } from './samples.ts';

/** Fee and VAT in riyals. Transfers within the bank are free. */
const fees: Readonly<Record<string, readonly [number, number]>> = {
  INTERNATIONAL: [50, 7.5],
  LOCAL: [5, 0.75],
  IPS: [0.5, 0.08],
  STANDING_ORDER: [10, 1.5],
};

/**
 * A kind without an entry, such as BANK or FREE, costs nothing. For LOCAL, 5 and 0.75 add up to a
 * feeAmount of 5.75.
 */
export function feeOf(kind: string) {
  const [net, vat] = fees[kind] ?? [0, 0];
  return { feeAmount: money(net + vat), feeWithoutVAT: money(net), vatAmount: money(vat) };
}

/** The name of the segment ends with a blank at the real bank too. */
export const segmentsOf = ({ sample }: Person): string[] => (sample === 'amal_01' ? ['platinum '] : []);

export const INSTANT_LIMIT = 20_000;

export const feeRoutes = Router()
  .post('/private/v1/ipsTransfer/checkAvailability', (request, response) => {
    const { amount, bankId } = request.body;
    // The limit itself is still allowed. Without an amount the currency test fails first, so
    // valueOf isn't reached.
    const ipsEnabled = bankId === '91' && amount?.currency === 'SAR' && valueOf(amount) <= INSTANT_LIMIT;
    response.json({ ipsEnabled, proxyEnabled: ipsEnabled, fleetEnabled: bankId === OWN_BANK });
  })
  .post('/private/v1/accounts/standingorders/populate_account_from', (request, response) => {
    // vatAmount is taken out so that it can be sent as vat; the fee fields follow the body and
    // replace those of the same name.
    const { vatAmount, ...fee } = feeOf('STANDING_ORDER');
    response.json({ ...request.body, ...fee, vat: vatAmount });
  })
  .get('/private/v2/accounts/:id/standingorders/fee', (_request, response) => {
    const { feeWithoutVAT, vatAmount } = feeOf('STANDING_ORDER');
    response.json({ feeWithoutVAT, vatAmount });
  });

for (const [path, type] of Object.entries({ int: 'INTERNATIONAL', local: 'LOCAL', ips: 'IPS' })) {
  feeRoutes.post(`/private/v1/fee/${path}`, (_request, response) => {
    const { feeAmount: fee, feeWithoutVAT, vatAmount: vat } = feeOf(type);
    // This entry comes before the current one, so a client has to choose by status and not by
    // position.
    const outdated = {
      status: 'I',
      type,
      date: '2020-01-01',
      fee: money(115),
      feeWithoutVAT: money(100),
      vat: money(15),
    };
    response.json([outdated, { status: 'A', type, date: dayOf(new Date()), fee, feeWithoutVAT, vat }]);
  });
}
