import { from, map, type Observable, of, timeout } from 'rxjs';

import { Interceptor } from '#core/http/interceptor';
import type { Request } from '#core/http/request';
import { isMap } from '#core/http/request-values';
import type { Response } from '#core/http/response';
import type { ApplicationFacade } from '#shared/application/application.facade';
import type { DecryptionFromServerUtil } from '#shared/encryption/decryption-from-server.util';
import { settings } from '#shared/settings';

import { entryFor, isEncrypted, withHeader } from './request-util';

const RELOAD_PATIENCE_MS = 5000;

/** Hands the app's key to the bank where it answers with encrypted fields, and reads them. */
export class DecryptInterceptor extends Interceptor {
  constructor(
    private readonly decryption: DecryptionFromServerUtil,
    private readonly application: ApplicationFacade,
  ) {
    super(60);
  }

  override shouldInterceptRequest(request: Request): boolean {
    return !!entryFor(settings.requests.decryptedFields, request);
  }
  override request(request: Request): Observable<Request> {
    return from(this.decryption.prepare()).pipe(
      map(() => withHeader(request, 'X-CLIENT-PLUBLIC-KEY', headerForm(this.decryption.getPublicKey()))),
    );
  }

  override shouldInterceptResponse({ request }: Response): boolean {
    return this.shouldInterceptRequest(request);
  }
  override response(answer: Response): Observable<Response> {
    // The bank has done its work: a reload that fails or hangs must not turn the answer into a failure.
    return from(Promise.allSettled([this.application.refreshForRequest()])).pipe(
      timeout({ first: RELOAD_PATIENCE_MS, with: () => of(undefined) }),
      map(() => this.decrypted(answer)),
    );
  }

  private decrypted(answer: Response): Response {
    const { parameters = [] } = entryFor(settings.requests.decryptedFields, answer.request) ?? {};
    const read = (record: unknown) => {
      if (!isMap(record)) return record;
      const encrypted = parameters.filter((name) => isEncrypted(record[name]));
      const texts = encrypted.map((name) => [name, this.decryption.decrypt(record[name] as string)]);
      return { ...record, ...Object.fromEntries(texts) };
    };
    const copy = answer.clone();
    copy.json = Array.isArray(answer.json) ? answer.json.map(read) : read(answer.json);
    return copy;
  }
}

/** The body of a PEM text, its line breaks written as the two characters "\n". */
function headerForm(pem: string): string {
  return pem
    .split(/\r?\n/)
    .filter((line) => line && !line.startsWith('-----'))
    .join('\\n');
}
