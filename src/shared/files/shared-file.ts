import { DestroyRef, ErrorHandler, inject, type Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { defer, finalize, type Observable, switchMap, take } from 'rxjs';

import { LinkPause } from '../links/link-pause';
import { ActionCover } from '../page/action-cover';
import { type FileName, FileSharing } from './file-sharing';

/** A file that a screen offers. `Args` is what tells one of several apart, such as the id of a transaction. */
export interface SharedFile<Args extends unknown[] = []> {
  /** True from the tap until the phone's share sheet has returned. */
  readonly isSharing: Signal<boolean>;
  /** Requests the file and opens the phone's share sheet. Does nothing while that is under way. */
  share(...args: Args): void;
}

/**
 * For a field of a screen. Every share makes its own request, so it never hands out an earlier file. A failure goes
 * to the app's error handler, and a response that comes after the screen was left is dropped.
 */
export function sharedFile<Args extends unknown[] = []>(
  request: (...args: Args) => Observable<Blob>,
  name: FileName | ((...args: NoInfer<Args>) => FileName),
  { folder }: { folder?: string } = {},
): SharedFile<Args> {
  const cover = inject(ActionCover);
  const destroyRef = inject(DestroyRef);
  const errorHandler = inject(ErrorHandler);
  const fileSharing = inject(FileSharing);
  const linkPause = inject(LinkPause);
  const isSharing = signal(false);
  return {
    isSharing: isSharing.asReadonly(),
    share(...args) {
      if (isSharing()) return;
      const fileName = typeof name === 'string' ? name : name(...args);
      isSharing.set(true);
      linkPause
        .during(defer(() => request(...args)))
        .pipe(
          take(1),
          switchMap((bytes) => fileSharing.share(bytes, fileName, folder)),
          takeUntilDestroyed(destroyRef),
          finalize(() => isSharing.set(false)),
        )
        .subscribe({
          error: (error: unknown) => {
            cover.reportSilence(error);
            errorHandler.handleError(error);
          },
        });
    },
  };
}
