import { inject, Injectable } from '@angular/core';

import { AppLinksService } from '#native/apps/app-links.service';
import type { AppLinkPayload } from '#shared/links/app-link';
import { OpenFromOutside } from '#shared/links/open-from-outside';

/** Opens the feature that a link of another app names. */
@Injectable({ providedIn: 'root' })
export class AppLinksHandler {
  private readonly appLinks = inject(AppLinksService);
  private readonly outside = inject(OpenFromOutside);

  registerAppLinksCallback(): void {
    this.appLinks
      .setAppLinksCallbackListener((link) => void this.setAppLinksCallback(link))
      .subscribe({
        next: (answer) => console.log(`AppComponent AppLinks ${JSON.stringify(answer)}`),
        error: (error: unknown) => console.log('AppComponent AppLinks', error),
      });
  }

  /** The last part of the link's path is the name of the flow; its query may say where in it to go. */
  async setAppLinksCallback({ url }: { url?: string }): Promise<void> {
    if (!url) return;
    const [path, query] = url.split('?');
    console.log('[APPLinks] setAppLinksCallback()', path); // the query may name accounts and cards
    await this.outside.open(this.setCommunicationPayload(path.slice(path.lastIndexOf('/') + 1), query));
  }

  setCommunicationPayload(appLink: string, query = ''): AppLinkPayload {
    const values = new URLSearchParams(query);
    const [step, type, accountId, cardId] = ['step', 'type', 'accountId', 'cardId'].map((key) => values.get(key) ?? '');
    return { appLink, appLinkData: { step, type, accountId, cardId } };
  }
}
