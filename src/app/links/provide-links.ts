import { type EnvironmentProviders, inject, Injector, makeEnvironmentProviders } from '@angular/core';
import { concatMap, from } from 'rxjs';

import { SiriShortcutsService } from '#native/device/siri-shortcuts.service';
import {
  type InboxCopy,
  MAY_START_FLOW,
  type NoticeFlow,
  SAVE_INBOX_COPY,
} from '#native/notifications/notification-slots';
import { OpenFromOutside } from '#shared/links/open-from-outside';

import { AppLinksHandler } from './app-links.handler';

/** Tapped notices follow the rules of links, and the inbox keeps a copy of them. */
export const provideLinks = (): EnvironmentProviders =>
  makeEnvironmentProviders([
    {
      provide: MAY_START_FLOW,
      useFactory: () => {
        const outside = inject(OpenFromOutside);
        return (flow: NoticeFlow) => {
          // Opened here, it waits for a request that begins while its page is fetched.
          void (outside.mayOpen(flow) ? outside.open(flow) : outside.startAnew(flow));
          return false;
        };
      },
    },
    {
      provide: SAVE_INBOX_COPY,
      useFactory: () => {
        const injector = inject(Injector);
        return (copy: InboxCopy) =>
          from(import('#features/notifications/notification-center.facade')).pipe(
            concatMap((m) => injector.get(m.NotificationCenterFacade).saveNotificationInApp(copy)),
          );
      },
    },
  ]);

/** Listens to everything on the phone that may open a part of the app. */
export function listenToLinks(injector: Injector): void {
  injector.get(AppLinksHandler).registerAppLinksCallback();
  injector
    .get(SiriShortcutsService)
    .onActivated()
    .subscribe({
      next: async (activation) => {
        const { SiriShortcutsHandler } = await import('../private/links/siri-shortcuts.handler');
        injector.get(SiriShortcutsHandler).activateSiriShortcut(activation);
      },
      error: () => undefined, // a phone without a voice assistant
    });
}
