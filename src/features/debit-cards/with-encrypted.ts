import type { RecordBase, RecordClass } from '#core/records/record-base';
import type { Operation, TwoPhaseResource } from '#core/records/transaction-call';
import type { EncryptionToServerUtil } from '#shared/encryption/encryption-to-server.util';

/** The resource with a POST that encrypts one field. The body stays as typed, so that a second try is known as the same. */
export function withEncrypted<R>(
  resource: TwoPhaseResource<R>,
  field: string,
  encryption: EncryptionToServerUtil,
): TwoPhaseResource<R> {
  const post: Operation<R> = ({ body, ...options }) => {
    const json = body?.json() ?? {};
    const secret = json[field];
    if (body && typeof secret === 'string') {
      const Type = body.constructor as RecordClass<RecordBase>;
      body = new Type({ ...json, [field]: encryption.encryptOrFail(secret) });
    }
    // eslint-disable-next-line no-restricted-syntax -- a wrapper that only TransactionalUtil calls
    return resource.post({ ...options, body });
  };
  return { ...resource, post };
}
