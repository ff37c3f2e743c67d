import { inject, Injectable, signal } from '@angular/core';

import { FLOW_TEXTS_LOADER } from '#core/flows/provide-flows';

import type { DashboardTab } from '../dashboard.types';
import { HomeTabComponent } from './accounts/home-tab.component';
import type { TabViewType } from './tab';
import { tabs } from './tabs';

/** The components of the tabs, each fetched with its texts when its tab first opens. */
@Injectable({ providedIn: 'root' })
export class TabViews {
  private readonly loadTexts = inject(FLOW_TEXTS_LOADER);
  // The accounts come with the dashboard: nobody waits for code to see a balance.
  private readonly views = signal<Partial<Record<DashboardTab, TabViewType>>>({ ACCOUNTS: HomeTabComponent });

  /** Undefined until `load` has brought it. */
  of(tab: DashboardTab): TabViewType | undefined {
    return this.views()[tab];
  }

  async load(tab: DashboardTab): Promise<void> {
    if (this.of(tab)) return;
    const view = await tabs[tab].view();
    await Promise.all(view.texts?.map((table) => this.loadTexts(table)) ?? []);
    this.views.update((views) => ({ ...views, [tab]: view }));
  }
}
