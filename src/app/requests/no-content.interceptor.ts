import { type Observable, of } from 'rxjs';

import { Interceptor } from '#core/http/interceptor';
import type { Response } from '#core/http/response';

/** Takes an answer that has nothing to say for what it is: a success. */
export class NoContentInterceptor extends Interceptor {
  constructor() {
    super(10);
  }

  override shouldInterceptError({ status, json, text }: Response): boolean {
    return status >= 200 && status < 300 && !json && !text;
  }
  override error(answer: Response): Observable<Response> {
    return of(Object.assign(answer.clone(), { isError: false, json: null }));
  }
}
