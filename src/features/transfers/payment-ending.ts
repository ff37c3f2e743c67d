import { tap } from 'rxjs';
import { type Observable } from 'rxjs';

import { isRefusal } from '#core/http/response';

/** Drops a record that the bank has refused to carry out, and passes the failure on. */
export const withdrawIfRefused = <T>(withdraw: () => Observable<boolean>) =>
  tap<T>({ error: (failure: unknown) => void (isRefusal(failure) && withdraw().subscribe()) });
