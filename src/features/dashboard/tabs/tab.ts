import type { Signal, Type } from '@angular/core';

import type { FlowTexts } from '#core/flows/journey';
import type { AppLinkData } from '#shared/links/app-link';

/** The component of a tab. It is created whenever its tab opens, and again after each feature. */
export interface TabView {
  /** The customer has pulled the page down. A tab without it cannot be pulled. */
  refresh?(): void;
  /** A link has named a page behind this tab. Called once for each link, after the first render. */
  land?(link: AppLinkData): void;
  /** While true, the tab needs the downward movement for itself. */
  readonly isPullToRefreshDisabled?: Signal<boolean>;
}

/** Its static `texts` are the tables that it needs beside the dashboard's: they are there before it shows. */
export type TabViewType = Type<object & TabView> & { readonly texts?: readonly FlowTexts[] };

/** What the dashboard knows of a tab before the tab's code has loaded. */
export interface Tab {
  /** The key of its name. */
  readonly title: string;
  /** The key of what it tells a customer of the merged bank who has no account yet. */
  readonly withoutAccount?: string;
  /** The values of a link's `step` that open it. */
  readonly landings?: readonly string[];
  readonly view: () => Promise<TabViewType>;
}
