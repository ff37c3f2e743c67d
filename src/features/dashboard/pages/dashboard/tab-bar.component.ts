/*
 * Feeds the shared footer with four entries and marks the one that belongs to the open tab. The
 * open tab is kept in the dashboard facade: a choice in the footer writes it there, and `current`
 * is derived from it again.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { FooterDashboardComponent } from '#shared/results/footer-dashboard.component';
import { Logout } from '#shared/session/logout';

import { DashboardFacade } from '../../dashboard.facade';
import { DashboardTab } from '../../dashboard.types';

/** The dashboard's footer. With "Log out" it has five entries, and a phone has no room for a sixth. */
@Component({
  selector: 'app-tab-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FooterDashboardComponent],
  template: `
    <app-footer-dashboard-component
      testPrefix="dash-tab-"
      [entries]="entries()"
      [current]="current()"
      (chosen)="open($event)"
      (logout)="logout.logOut()"
    />
  `,
})
export class TabBarComponent {
  protected readonly facade = inject(DashboardFacade);
  protected readonly logout = inject(Logout);

  /**
   * Three entries have a fixed tab; the products entry leads to whichever product tab the facade
   * names.
   */
  protected readonly entries = computed(() => [
    { id: 'ACCOUNTS', tab: DashboardTab.ACCOUNTS, icon: 'house', text: 'private.dashboard.tabs.accounts' },
    { id: 'PAYMENTS', tab: DashboardTab.PAYMENTS, icon: 'receipt', text: 'private.dashboard.tabs.payments' },
    { id: 'CCARDS', tab: DashboardTab.CCARDS, icon: 'card', text: 'private.dashboard.tabs.cards' },
    { id: 'PRODUCTS', tab: this.facade.productTab, icon: 'grid', text: 'private.dashboard.tabs.products' },
  ]);
  /**
   * Undefined when no entry has the open tab, and then none is marked.
   */
  protected readonly current = computed(() => this.entries().find(({ tab }) => tab === this.facade.tab)?.id);

  protected open(id: string): void {
    // An unknown id leaves the open tab as it is.
    this.facade.tab = this.entries().find((entry) => entry.id === id)?.tab ?? this.facade.tab;
  }
}
