import { InjectionToken } from '@angular/core';

/** Resolves when the first page is rendered and accepts input. Whatever that page can do without waits for it. */
export const AFTER_FIRST_PAGE = new InjectionToken<Promise<void>>('AFTER_FIRST_PAGE', {
  factory: () => Promise.resolve(),
});
