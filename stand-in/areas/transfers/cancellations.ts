/*
 * Registers two-phase resources that call back a SARIE transfer, a SWIFT transfer or a standing
 * order. The two kinds of transfer share one factory: create refuses a booking whose promoCode
 * differs from the given one, and commit sets that code to null, so a later create for the same
 * booking is refused.
 */
import { Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { twoPhase, type TwoPhaseResource } from '#stand-in/bank/two-phase';
import { accountsOf, type Booking } from '#stand-in/data/accounts';
import type { Person } from '#stand-in/data/people';

type CancellationRecord = Record<string, unknown>;

/** Calls a transfer back; `promoCode` says which kind of transfers the resource takes. */
function transferCancellation(promoCode: string): TwoPhaseResource {
  const find = (owner: Person, record: CancellationRecord): Booking => {
    const bookings = accountsOf(owner).flatMap((account) => account.bookings);
    // Just the owner's own accounts are searched, and the ids are compared strictly, so the record
    // must carry the id in the type that the booking has.
    return bookings.find(({ id }) => id === record['cancelTransactionIndex']) ?? notFound();
  };
  return {
    create: (owner, record) => {
      if (find(owner, record).promoCode !== promoCode) {
        refuse('NOT_CANCELLABLE', ['This transfer can no longer be cancelled.', 'لم يعد بالإمكان إلغاء هذا التحويل.']);
      }
    },
    commit: (owner, record) => void (find(owner, record).promoCode = null),
  };
}

const standingOrderCancellation: TwoPhaseResource = {
  commit: (owner, { accountIndex, standingOrdersIndex }) => {
    const account = accountsOf(owner).find(({ id }) => id === accountIndex) ?? notFound();
    // An id that no order has leaves the list as it was, without an error.
    account.standingOrders = account.standingOrders.filter(({ id }) => id !== standingOrdersIndex);
  },
};

export const cancellationRoutes = Router();
twoPhase(cancellationRoutes, '/private/v1/sarie/cancellations', transferCancellation('JM'));
twoPhase(cancellationRoutes, '/private/v1/swift/cancellations', transferCancellation('SF'));
twoPhase(cancellationRoutes, '/private/v2/standingorders/cancel', standingOrderCancellation);
