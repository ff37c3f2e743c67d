import { inject } from '@angular/core';
import { tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { type PageLoad, pageLoad } from '#shared/page/page-load';

import { AutoLeaseFacade } from '../../leases.facade';
import { privateAutoLeaseManageAccount } from '../../leases.flow-names';

/** The lease of a page, up to date after a payment. When the bank no longer lists it, the flow ends. */
export function loadCurrentLease(): PageLoad<Account | undefined> {
  const activeFlow = inject(ActiveFlow);
  const leases = inject(AutoLeaseFacade);
  const leave = () => activeFlow.sendEvent({ name: privateAutoLeaseManageAccount.events.backToDashBoard });
  return pageLoad(() => leases.followCurrentLease().pipe(tap((lease) => lease ?? leave())));
}
