import type { Request } from '#core/http/request';
import type { Scalar } from '#core/http/request-values';
import type { FieldList } from '#shared/settings';

/** The first entry for the request's address. */
export const entryFor = (lists: readonly FieldList[], { url }: Request): FieldList | undefined =>
  lists.find((entry) => url.includes(entry.url));

/** The renewal of the login token shares its address with the login, but must wait for nothing. */
export const renewsToken = ({ headers }: Request): boolean =>
  headers['Content-Type'] === 'application/x-www-form-urlencoded';

/** A text that only its receiver can read: a block of a 1024-bit key. */
export const isEncrypted = (value: unknown): value is string =>
  typeof value === 'string' && /^[A-Za-z0-9+/]{171}=$/.test(value);

/** A copy of the request with one more header. */
export function withHeader(request: Request, name: string, value: Scalar): Request {
  const copy = request.clone();
  copy.headersExtra = { ...copy.headersExtra, [name]: value };
  return copy;
}
