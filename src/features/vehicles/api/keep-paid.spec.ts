/*
 * Checks which PATCH calls `keepPaid` lets through. Each case gives the wrapper a fake `read` and
 * a target state, then counts the calls that reach the wrapped `patch`.
 */
import { firstValueFrom, of, throwError } from 'rxjs';

import { AuthDriveRest } from '#api/records/vehicles/driving-authorisations';
import type { Operation } from '#core/records/transaction-call';

import { keepPaid } from './keep-paid';

// The columns are the name, the lookup, the new state and whether the PATCH goes out. A failed
// lookup must stop a cancel too, while SUCCESS passes even with a paid fee, since only a cancel is
// checked.
it.each<[string, Operation<AuthDriveRest>, string, boolean]>([
  ['whose fee is paid', () => of(new AuthDriveRest({ feeJournalId: '7' })), 'CANCELLED', false],
  ['that the bank can not look up', () => throwError(() => ({ status: 502 })), 'CANCELLED', false],
  ['without a fee', () => of(new AuthDriveRest()), 'CANCELLED', true],
  ['whose fee is paid', () => of(new AuthDriveRest({ feeJournalId: '7' })), 'SUCCESS', true],
])('a request %s may be set to a state only if no fee is lost', async (_case, read, state, isSent) => {
  const patch = vi.fn<Operation<AuthDriveRest>>(() => of(new AuthDriveRest({ state })));
  const resource = keepPaid({ resource: '/authorisations', post: patch, patch, read, receipt: () => of(new Blob()) });
  const sent$ = resource.patch({ params: { id: 'a' }, body: new AuthDriveRest({ state }) });
  // A refused cancel ends in an error; it is dropped here because the number of calls decides the
  // test.
  await firstValueFrom(sent$).catch(() => undefined);
  expect(patch).toHaveBeenCalledTimes(isSent ? 1 : 0);
});
