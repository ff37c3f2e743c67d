import { concatMap, type Observable, of, throwError } from 'rxjs';

import type { AuthDriveRest } from '#api/records/vehicles/driving-authorisations';
import { State } from '#core/records/state';
import type { Operation, TwoPhaseResource } from '#core/records/transaction-call';

/** The resource with a PATCH that cancels no request whose fee is paid: the money would be gone with it. */
export function keepPaid<Resource extends TwoPhaseResource<AuthDriveRest>>(resource: Resource): Resource {
  const patch: Operation<AuthDriveRest> = (options) => {
    const isCancel = (options.body as AuthDriveRest).state === State.CANCELLED;
    const found$: Observable<AuthDriveRest | undefined> =
      (isCancel ? resource.read?.({ params: options.params }) : undefined) ?? of(undefined);
    return found$.pipe(
      concatMap((found) =>
        found?.feeJournalId
          ? throwError(() => new Error('The fee of this request is paid'))
          : // eslint-disable-next-line no-restricted-syntax -- a wrapper that only TransactionalUtil calls
            resource.patch(options),
      ),
    );
  };
  return { ...resource, patch, isPaid: ({ feeJournalId }: AuthDriveRest) => !!feeJournalId };
}
