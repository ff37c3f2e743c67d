/*
 * Keeps a limit in riyals for each type of transfer and remembers how much of it a customer has
 * used. checkLimit compares an amount with what is left but reserves nothing; usage grows when
 * useLimit is called, which has to follow once the transfer goes through.
 */
import { Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

/** Riyals a day. */
const limits: Readonly<Record<string, number>> = {
  OWN: 500_000,
  BANK: 100_000,
  LOCAL: 50_000,
  INTERNATIONAL: 30_000,
  CHARITY: 10_000,
  FLEET: 5_000,
};

const usedBy = rememberedFor((_owner: Person): Record<string, number> => ({}));

/** Instant payments count as local transfers. */
const limitTypeOf = (type: string) => (type === 'IPS' ? 'LOCAL' : type);

/**
 * An unknown type ends in notFound. With 12,000 of the LOCAL 50,000 used, 38,000 is available.
 */
function limitOf(owner: Person, type: string) {
  const effective = limits[limitTypeOf(type)] ?? notFound();
  const used = usedBy(owner)[limitTypeOf(type)] ?? 0;
  return { availableLimit: money(effective - used), effectiveLimit: money(effective), utilizedLimit: money(used) };
}

export function checkLimit(owner: Person, type: string, riyals: number): void {
  const { display, value } = limitOf(owner, type).availableLimit;
  // An amount equal to the rest still passes.
  if (riyals <= value) return;
  refuse('LIMIT_EXCEEDED', [
    `This is over your daily limit. You can still send ${display} SAR today.`,
    `المبلغ يتجاوز حدّك اليومي. المتاح لك اليوم ${display} ر.س.`,
  ]);
}

export function useLimit(owner: Person, type: string, riyals: number): void {
  // Written under the mapped type, so an IPS payment also lowers what is left for LOCAL.
  usedBy(owner)[limitTypeOf(type)] = limitOf(owner, type).utilizedLimit.value + riyals;
}

export const limitRoutes = Router().get('/private/v1/limits/:type', (request, response) => {
  response.json(limitOf(customer(request), request.params.type.toUpperCase()));
});
