import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { ModuleCallbackRequest } from '#api/records/common/call-backs';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';

/** Asks customer care to call the customer. */
@Injectable({ providedIn: 'root' })
export class CallBackFacade {
  private readonly usersApi = inject(UsersPrivateApi);

  /** `moduleName` tells the bank what the call is about. */
  askForCall(moduleName: 'COMPLAINTS' | 'FAQ'): Observable<unknown> {
    return this.usersApi.postContactTicket({ body: new ModuleCallbackRequest({ moduleName, type: 'CALLBACK' }) });
  }
}
