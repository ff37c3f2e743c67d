/*
 * Switches between the tabs of the IPO dashboard. The chosen tab lives in the dashboard facade,
 * not in this component. Subscribing and selling have components that load their own data, while
 * capital increases are loaded from here.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject, viewChild } from '@angular/core';

import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChipsComponent } from '#shared/pickers/chips.component';

import { IpoCapitalIncreaseFacade } from '../../ipo-capital-increase.facade';
import { IpoDashboardFacade } from '../../ipo-dashboard.facade';
import { ipoMenuOptions } from '../../ipos.options';
import { IpoSellTabContentComponent } from './sell-tab.component';
import { IpoSubscribeTabContentComponent } from './subscribe-tab.component';

/** Offerings to subscribe to, and shares to sell. */
@Component({
  selector: 'app-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChipsComponent,
    IpoSellTabContentComponent,
    IpoSubscribeTabContentComponent,
    LoadingComponent,
    PageComponent,
  ],
  template: `
    <app-page heading="private.ipoDashboard.ipo.sub">
      <app-chips testPrefix="ipo-tab-" [chips]="ipoTabs()" [(selected)]="facade.activeTab" (chosenAgain)="reload()" />
      @switch (facade.activeTab()) {
        @case ('SUBSCRIBE') {
          <app-ipo-subscribe-tab-content #tab />
        }
        @case ('SELL') {
          <app-ipo-sell-tab-content #tab />
        }
        @default {
          <app-loading [load]="capitalIncreases" />
        }
      }
    </app-page>
  `,
})
export class IpoDashboardComponent {
  private readonly capitalIncreaseFacade = inject(IpoCapitalIncreaseFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  /**
   * Both tab components carry the `#tab` name and offer `reload`. Undefined while the default case
   * is shown, as that has no such component.
   */
  private readonly tab = viewChild<{ reload(): void }>('tab');
  protected readonly facade = inject(IpoDashboardFacade);

  protected readonly ipoTabs = computed(() => this.menuOptions.getAvailableFeatures(ipoMenuOptions));
  /**
   * Lazy, so opening the dashboard on another tab does not ask for capital increases.
   */
  protected readonly capitalIncreases = pageLoad(() => this.capitalIncreaseFacade.loadData(), { isLazy: true });

  constructor() {
    // Starts the lazy load when the tab becomes active, including when the page opens on it.
    // Tapping the active tab again leaves the signal unchanged, so that case goes through
    // `reload`.
    effect(() => {
      if (this.facade.activeTab() === 'CAPITAL_INCREASE') this.capitalIncreases.retry();
    });
  }

  /**
   * Runs when the active tab is chosen again. A tab component reloads itself; without one, the
   * capital increases are asked for once more.
   */
  protected reload(): void {
    const tab = this.tab();
    if (tab) tab.reload();
    else this.capitalIncreases.retry();
  }
}
