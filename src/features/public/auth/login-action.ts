import { inject, Injector } from '@angular/core';

import { AFTER_FIRST_PAGE } from '#core/flows/after-first-page';
import type { ActionCover } from '#shared/page/action-cover';
import type { pageAction } from '#shared/page/page-action';
import { plainAction } from '#shared/page/plain-action';

/** A `pageAction` for the login page, which is part of the start: its overlays are fetched while the customer types. */
export const loginAction: typeof pageAction = (request, options) => {
  const injector = inject(Injector);
  let cover: ActionCover | undefined;
  // Without its cover an action still runs only once.
  const load = () =>
    import('#shared/page/action-cover').then((m) => (cover = injector.get(m.ActionCover))).catch(() => undefined);
  void inject(AFTER_FIRST_PAGE).then(load);

  return plainAction(request, options ?? {}, {
    hideNotices: () => cover?.hideNotices(),
    waitFor: (work) => (cover ? cover.waitFor(work) : void load().then(() => work.closed || cover?.waitFor(work))),
  });
};
