import type { Observable } from 'rxjs';

import type { Request } from './request';
import type { Response } from './response';

/** The one place where requests become calls of the platform. Inject it by this class. */
export abstract class Driver {
  /** Emits one response and completes, or fails with an error response. */
  abstract request(request: Request): Observable<Response>;
}
