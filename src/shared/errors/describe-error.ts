import { Response, ToldFailure } from '#core/http/response';

/** What may be written down about a failed request: its body and headers hold passwords, codes and the login token. */
export function describeRequest({ request, status, statusText }: Response): string {
  const { pathname } = new URL(request.url, location.origin);
  return `${request.method} ${pathname}: ${status} ${statusText}`.trim();
}

/** An error in the form in which the console may have it. */
export function forConsole(error: unknown): unknown {
  if (error instanceof ToldFailure) return `Told the customer: ${error.message}`;
  return error instanceof Response ? describeRequest(error) : error;
}
