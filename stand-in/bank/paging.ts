import type { Request, Response } from 'express';

/** Answers one page of a list, with the links to its neighbours that the app follows. */
export function sendPage<T>(request: Request, response: Response, rows: readonly T[], defaultSize = 25): void {
  const page = Math.max(0, Number(request.query['page']) || 0);
  const size = Math.max(1, Number(request.query['size']) || defaultSize);
  const last = Math.max(0, Math.ceil(rows.length / size) - 1);
  const link = (to: number, relation: string) => {
    const query = new URLSearchParams(request.originalUrl.split('?')[1] ?? '');
    query.set('page', String(to));
    query.set('size', String(size));
    const address = `${request.protocol}://${request.headers.host}${request.originalUrl.split('?')[0]}?${query}`;
    // The app splits this header at its commas.
    return `<${address.replaceAll(',', '%2C')}>; rel="${relation}"`;
  };
  const links = [link(0, 'first'), link(last, 'last')];
  if (page > 0) links.push(link(page - 1, 'prev'));
  if (page < last) links.push(link(page + 1, 'next'));
  response.setHeader('link', links.join(', '));
  response.setHeader('x-total-count', String(rows.length));
  response.json(rows.slice(page * size, (page + 1) * size));
}
