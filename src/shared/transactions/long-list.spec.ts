/*
 * Checks the paging, search and error handling of `LongList` against a fake loader. Each requested
 * page is recorded with a subject, through which a test answers when it likes, also late or with
 * an error. The setup already calls `restart`, so every test begins with page 0 requested and
 * unanswered.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';

import { LongList, type RowsPage } from './long-list';

describe('LongList', () => {
  const handleError = vi.fn();
  let requests: { page: number; response: Subject<RowsPage<string>> }[];
  let list: LongList<string>;

  const pages = () => requests.map(({ page }) => page);
  // Answers the newest request; the list takes one value from it and needs no completion.
  const respond = (rows: string[], hasMore = true) => requests.at(-1)?.response.next({ rows, hasMore });

  beforeEach(() => {
    requests = [];
    TestBed.configureTestingModule({
      providers: [{ provide: ErrorHandler, useValue: { handleError: handleError.mockReset() } }],
    });
    // `push` returns the new length, so one less is the index of the entry just added.
    const load = (page: number) => requests[requests.push({ page, response: new Subject() }) - 1].response;
    list = TestBed.runInInjectionContext(() => new LongList({ load, keyOf: (row) => row, textsOf: (row) => [row] }));
    list.restart();
  });

  it('requests one page at a time, skips rows that moved on, and stops at the last page', () => {
    // Ignored, since page 0 is still loading.
    list.loadMore();
    respond(['a', 'b']);
    list.loadMore();
    // The known "b" adds no row while more are promised, so the list requests page 2 by itself,
    // and the next answer goes there.
    respond(['b']); // nothing new, so nobody could scroll to the end again
    respond(['b', 'c'], false);
    list.loadMore();
    expect([pages(), list.rows(), list.hasMore()]).toEqual([[0, 1, 2], ['a', 'b', 'c'], false]);
  });

  it('ends at an empty page, whatever it promises', () => {
    respond([]);
    expect([pages(), list.isLoading(), list.hasMore()]).toEqual([[0], false, false]);
  });

  it('drops a late response for the list before', () => {
    list.restart();
    // The second restart has unsubscribed from this first request, so its row goes nowhere.
    requests[0].response.next({ rows: ['old'], hasMore: false });
    expect([list.rows(), list.isLoading()]).toEqual([[], true]);
  });

  // The second number is how often the error handler is called: not for 500, once for 401.
  it.each([
    [500, 0],
    [401, 1],
  ])('keeps its rows after status %d, and requests the same page again', (status, reports) => {
    respond(['a']);
    list.loadMore();
    requests[1].response.error({ status });
    expect([list.rows(), list.failed(), handleError.mock.calls.length]).toEqual([['a'], true, reports]);
    list.retry();
    expect([pages(), list.failed()]).toEqual([[0, 1, 1], false]);
  });

  it('searches the loaded rows, in Arabic digits too, and requests no more meanwhile', () => {
    respond(['Rent 1200', 'Salary']);
    // The blank at the end is trimmed, and ١٢ finds the 12 in "Rent 1200".
    list.searchText.set('rent ١٢ ');
    list.loadMore();
    expect([list.rows(), pages()]).toEqual([['Rent 1200'], [0]]);
  });

  it('shows a row that came alone only until its page comes', () => {
    respond(['a']);
    list.include('b', (row) => row === 'b');
    expect(list.rows()).toEqual(['a', 'b']);
    list.loadMore();
    respond(['b', 'c']);
    // Once a loaded row satisfies the test given to `include`, the extra one is left out, so "b"
    // shows once.
    expect(list.rows()).toEqual(['a', 'b', 'c']);
  });
});
