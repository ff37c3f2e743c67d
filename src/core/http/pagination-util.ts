import type { Observable } from 'rxjs';

import type { RecordBase, RecordClass } from '../records/record-base';
import { recordNamed } from '../records/record-lookup';
import type { ApiCallOptions, PageCall } from './json-request';
import type { ParamMap, QueryMap } from './request';
import { isMap } from './request-values';
import type { Response } from './response';

/** How the records are laid out in the response's JSON. */
interface Arrangements<R> {
  single: R;
  array: R[];
  map: Record<string, R>;
  arraymap: Record<string, R>[];
  maparray: Record<string, R[]>;
}
export type ParseMode = keyof Arrangements<unknown>;

/** Fetches a neighbouring page; a relation that the bank did not name is missing. */
export interface PageLinks<Items> {
  first?: () => Observable<PagedResult<Items>>;
  next?: () => Observable<PagedResult<Items>>;
  prev?: () => Observable<PagedResult<Items>>;
  last?: () => Observable<PagedResult<Items>>;
  goToPage?: (page: number) => Observable<PagedResult<Items>>;
}

/** One page of a long list. The totals are there when the bank counts the items. */
export interface PagedResult<Items> {
  items?: Items;
  pagination: PageLinks<Items>;
  total?: number;
  page?: number;
  size?: number;
}

type Links = Record<string, string>;
type PagedOperation<Items> = (options: ApiCallOptions, page: PageCall) => Observable<PagedResult<Items>>;

/** Turns a page of a list into records and into functions for its neighbours. */
export class PaginationUtil {
  /**
   * `operation` is the name of the service's operation that requested this page: the links call it again, with
   * `{ pagination: true }` as its second argument. `record` is a record class or its registered name.
   */
  getPagination<M extends ParseMode, R extends RecordBase, S extends object>(
    mode: M | undefined,
    answer: Response,
    operation: keyof S & string,
    record: RecordClass<R> | string,
    params: ParamMap | undefined,
    service: S,
  ): PagedResult<Arrangements<R>[M]> {
    const { request, headers, json } = answer;
    const { link, 'x-total-count': total } = headers;
    const follow = (query: QueryMap) =>
      (service[operation] as PagedOperation<Arrangements<R>[M]>)({ query, params }, { pagination: true });

    const links = link ? this.getParsedLink(link) : {};
    const pagination: PageLinks<Arrangements<R>[M]> = Object.fromEntries(
      Object.entries(links).map(([relation, url]) => [relation, () => follow(this.getQueryParams(url))]),
    );
    if (link && total) pagination.goToPage = (page) => follow(this.getGoToPageQueryParams(links, page));

    const result: PagedResult<Arrangements<R>[M]> = { pagination };
    const Item = typeof record === 'string' ? (recordNamed(record) as RecordClass<R>) : record;
    if (mode) result.items = recordsOf(mode, json, Item);
    if (!total) return result;
    const size = this.resolveSize(request.query, headers);
    return {
      ...result,
      total: Number(total),
      page: this.resolvePage(request.query),
      ...(size !== undefined && { size }),
    };
  }

  /** The address of each relation in a "Link" header. */
  getParsedLink(header: string): Links {
    // An address may hold commas of its own, such as "sort=date,desc".
    const links = header.matchAll(/<([^>]*)>\s*;\s*rel="([^"]*)"/g);
    return Object.fromEntries([...links].map(([, url, relation]) => [relation, url]));
  }

  /** The query of an address, decoded, because the driver encodes it again. Of two equal names the first holds. */
  getQueryParams(url: string): Record<string, string> {
    const members = [...new URLSearchParams(url.slice(url.indexOf('?') + 1))].filter(([name]) => name);
    return Object.fromEntries(
      members.filter(([name], index) => members.findIndex(([other]) => other === name) === index),
    );
  }

  resolveBaseQueryParams({ first, next, last, prev }: Links): Record<string, string> {
    const url = first ?? next ?? last ?? prev;
    return url ? this.getQueryParams(url) : {};
  }

  getGoToPageQueryParams(links: Links, page: number): Record<string, string> {
    return { ...this.resolveBaseQueryParams(links), page: String(page) };
  }

  resolvePage(query: QueryMap = {}): number {
    return Number(query['page'] ?? 0);
  }

  /** As requested, else as in the links, else everything there is. */
  resolveSize(query: QueryMap = {}, { link, 'x-total-count': total }: Response['headers']): number | undefined {
    if (query['size'] !== undefined) return Number(query['size']);
    const inLinks = link && this.resolveBaseQueryParams(this.getParsedLink(link))['size'];
    return Number(inLinks || total) || undefined;
  }
}

function recordsOf<M extends ParseMode, R>(mode: M, json: unknown, Item: new (json: unknown) => R): Arrangements<R>[M] {
  const one = (item: unknown) => new Item(item);
  const list = <T>(items: unknown, read: (item: unknown) => T) => ((items ?? []) as unknown[]).map(read);
  const map = <T>(members: unknown, read: (item: unknown) => T) => {
    if (!isMap(members)) throw new TypeError('A map of records was expected');
    return Object.fromEntries(Object.entries(members).map(([name, member]) => [name, read(member)]));
  };
  const arrangements: { [K in ParseMode]: () => Arrangements<R>[K] } = {
    single: () => one(json),
    array: () => list(json, one),
    map: () => map(json, one),
    arraymap: () => list(json, (members) => map(members, one)),
    maparray: () => map(json, (items) => list(items, one)),
  };
  return arrangements[mode]();
}
