import { map, type Observable, defer, takeWhile, timer } from 'rxjs';

/** The whole seconds that are left: the first value at once, then one each second down to 0. A phone that slept catches up. */
export function countdown(seconds: number): Observable<number> {
  return defer(() => {
    const end = Date.now() + seconds * 1000;
    const secondsLeft = () => Math.max(0, Math.ceil((end - Date.now()) / 1000));
    return timer(0, 1000).pipe(
      map(secondsLeft),
      takeWhile((left) => left > 0, true),
    );
  });
}
