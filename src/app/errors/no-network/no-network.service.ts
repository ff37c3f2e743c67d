import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { FlowManager } from '#core/flows/flow-manager';
import { ConnectionType, NetworkInformationService } from '#native/device/network-information.service';

import { noNetworkError } from './no-network.flow-names';

const OFFLINE_STATUSES: readonly (ConnectionType | false)[] = [ConnectionType.NONE, ConnectionType.UNKNOWN, false];

/** Knows whether the phone is connected, and says so when it is not. */
@Injectable({ providedIn: 'root' })
export class NoNetworkService {
  private readonly flowManager = inject(FlowManager);
  private readonly status$ = inject(NetworkInformationService).isOnlineSubject$;

  readonly isOffline$: Observable<boolean> = this.status$.pipe(map((status) => OFFLINE_STATUSES.includes(status)));

  get isOffline(): boolean {
    return OFFLINE_STATUSES.includes(this.status$.value);
  }

  /** For a request that got no answer: opens the page that says why, unless it is open already. */
  checkConnectionAndRaiseError({ json }: { json: { defaultPrevented?: boolean } }): void {
    if (!this.isOffline) return;
    json.defaultPrevented = true;
    const { flowName } = noNetworkError;
    if (!this.flowManager.flowStack.some(({ name }) => name === flowName)) void this.flowManager.startFlow(flowName);
  }
}
