/*
 * Checks both ways to make a `KindError`: directly, and within `catchError`, where it replaces the
 * stream's own failure.
 */
import { catchError, firstValueFrom, throwError as failWith } from 'rxjs';

import { createError, throwError } from './errors';

it('makes an error of the kind that the caller chose', () => {
  expect(createError('INPUT_EXCEPTION', 'No such flow')).toMatchObject({
    kind: 'INPUT_EXCEPTION',
    message: 'No such flow',
  });
});

it.each([
  ['an error', new Error('disk full'), 'disk full'],
  ['a text', 'disk full', 'disk full'],
  ['a plain object of a plug-in', { message: 'disk full', code: 3 }, 'disk full'],
  ['nothing', undefined, 'Unknown failure'],
])('fails again with an error of the kind after %s', async (_case, cause, message) => {
  // The message is the cause itself or its `message`, if that is a text; `undefined` offers
  // neither, so the fixed text stands in.
  const stream$ = failWith(() => cause).pipe(catchError(throwError('platformexception')));
  await expect(firstValueFrom(stream$)).rejects.toMatchObject({ kind: 'platformexception', message, cause });
});
