import { defer, interval, map, type Observable, startWith, takeWhile } from 'rxjs';

/** The whole seconds that are left: the first value at once, then one each second down to 0. A phone that slept catches up. */
export function countdown(seconds: number): Observable<number> {
  return defer(() => {
    const end = Date.now() + seconds * 1000;
    const secondsLeft = () => Math.max(0, Math.ceil((end - Date.now()) / 1000));
    return interval(1000).pipe(
      startWith(0),
      map(secondsLeft),
      takeWhile((left) => left > 0, true),
    );
  });
}
