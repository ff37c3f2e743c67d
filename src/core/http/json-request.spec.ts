/*
 * Checks that a list answer gives the same records whether `listOf` reads it whole or
 * `PaginationUtil` reads it as pages, and that null or no content counts as an empty list.
 */
import { record } from '../records/record';
import { listOf } from './json-request';
import { PaginationUtil } from './pagination-util';
import type { Request } from './request';
import { Response } from './response';

class Bill extends record({ id: 'number' }) {}

describe('a list of the bank', () => {
  it.each([
    ['records', [{ id: 5 }], [5]],
    ['an empty list', [], []],
    ['null', null, []],
    ['no content', undefined, []],
  ])('reads %s, in one piece or in pages', (_, json, ids) => {
    const answer = Object.assign(new Response({} as Request), { json });
    const { items } = new PaginationUtil().getPagination('array', answer, 'getBills', Bill, {}, { getBills: () => [] });
    // Both ways must agree, hence the same ids twice.
    expect([listOf(Bill)(answer), items].map((bills) => bills?.map(({ id }) => id))).toEqual([ids, ids]);
  });
});
