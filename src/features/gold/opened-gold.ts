/*
 * Prepares the opening of the gold account for a page's load. The returned function emits the
 * account or, if there is none, warns, sends Back to the flow and completes. Callers can therefore
 * chain further requests without checking for an account themselves.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { EMPTY, type Observable, of, switchMap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { NotificationService } from '#core/ui/notification.service';

import { GoldAccountFacade } from './gold-account.facade';

/** The first request of every gold flow. A customer without a gold account is told so and sent back. */
export function openedGold(): () => Observable<Account> {
  // inject needs an injection context, so the services are taken now and not when the returned
  // function runs.
  const activeFlow = inject(ActiveFlow);
  const facade = inject(GoldAccountFacade);
  const notifications = inject(NotificationService);
  const translate = inject(TranslateService);
  return () =>
    facade.openGold().pipe(
      switchMap((gold) => {
        if (gold) return of(gold);
        notifications.warning({ description: translate.instant('private.goldAccount.dashboard.noAccount') });
        activeFlow.sendEvent({ name: FlowEvents.Back });
        // Completes without a value, so a switchMap that follows starts nothing.
        return EMPTY;
      }),
    );
}
