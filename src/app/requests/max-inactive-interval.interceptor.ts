import { type Observable, of } from 'rxjs';

import { Interceptor } from '#core/http/interceptor';
import type { Response } from '#core/http/response';
import type { LoginFacade } from '#shared/session/login.facade';

/** Every answer of the bank shows that the customer is still there. */
export class MaxInactiveIntervalInterceptor extends Interceptor {
  constructor(private readonly loginFacade: LoginFacade) {
    super(70);
  }

  override shouldInterceptResponse(): boolean {
    return true;
  }
  override response(answer: Response): Observable<Response> {
    this.loginFacade.refreshMaxInactiveIntervalCountdown();
    return of(answer);
  }
}
