import { from, map, type Observable } from 'rxjs';

import { Interceptor } from '#core/http/interceptor';
import type { Request } from '#core/http/request';
import { isMap } from '#core/http/request-values';
import type { ApplicationFacade } from '#shared/application/application.facade';
import type { EncryptionToServerUtil } from '#shared/encryption/encryption-to-server.util';
import { settings } from '#shared/settings';

import { entryFor, isEncrypted, renewsToken } from './request-util';

/** Encrypts card numbers, PINs and passwords on their way to the bank. */
export class EncryptInterceptor extends Interceptor {
  constructor(
    private readonly encryption: EncryptionToServerUtil,
    private readonly application: ApplicationFacade,
  ) {
    super(20);
  }

  override shouldInterceptRequest(request: Request): boolean {
    return !renewsToken(request) && this.openFields(request).length > 0;
  }
  override request(request: Request): Observable<Request> {
    const mayBePlain = request.url.includes(settings.requests.plainWithoutKey);
    return from(this.withNewestKey()).pipe(
      map((hasKey) => (!hasKey && mayBePlain ? request : this.encrypted(request))),
    );
  }

  /** Answers whether the bank has given a key. */
  private async withNewestKey(): Promise<boolean> {
    await this.application.refreshForRequest();
    if (this.encryption.hasPublicKey) await this.encryption.prepare();
    return this.encryption.hasPublicKey;
  }

  /** The listed fields that hold a readable value. A transaction that is confirmed brings encrypted ones back. */
  private openFields(request: Request): [name: string, value: unknown][] {
    const { parameters = [] } = entryFor(settings.requests.encryptedFields, request) ?? {};
    const body = isMap(request.body) ? request.body : {};
    return parameters.map((name): [string, unknown] => [name, body[name]]).filter(([, it]) => it && !isEncrypted(it));
  }

  /** Fails when a value cannot be encrypted: the bank would count anything else as a wrong try. */
  private encrypted(request: Request): Request {
    const fields = this.openFields(request).map(([name, value]) => [
      name,
      this.encryption.encryptOrFail(String(value)),
    ]);
    const copy = request.clone();
    copy.body = { ...(request.body as Record<string, unknown>), ...Object.fromEntries(fields) };
    return copy;
  }
}
