import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { FooterDashboardComponent } from '#shared/results/footer-dashboard.component';
import { Logout } from '#shared/session/logout';

import { DashboardFacade } from '../../dashboard.facade';
import { DashboardTab } from '../../dashboard.types';

/** The dashboard's footer. With "Log out" it has five entries, and a phone has no room for a sixth. */
@Component({
  selector: 'app-tab-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FooterDashboardComponent, QuiIconsModule, TranslatePipe],
  template: `
    <app-footer-dashboard-component (logout)="logout.logOut()">
      @for (entry of entries(); track entry.id) {
        <button
          type="button"
          class="qui-footer__picker-item"
          [class.isActive]="entry.tab === facade.tab"
          [attr.aria-current]="entry.tab === facade.tab ? 'page' : null"
          [attr.data-test]="'dash-tab-' + entry.id"
          (click)="facade.tab = entry.tab"
        >
          <span class="qui-footer__icon-holder">
            <qui-icon [icon]="entry.icon" />
            <qui-icon class="qui-footer__icon--fill" [icon]="entry.icon + '-fill'" />
          </span>
          <span class="qui-footer__text">{{ entry.text | translate }}</span>
        </button>
      }
    </app-footer-dashboard-component>
  `,
})
export class TabBarComponent {
  protected readonly facade = inject(DashboardFacade);
  protected readonly logout = inject(Logout);

  protected readonly entries = computed(() => [
    { id: 'ACCOUNTS', tab: DashboardTab.ACCOUNTS, icon: 'house', text: 'private.dashboard.tabs.accounts' },
    { id: 'PAYMENTS', tab: DashboardTab.PAYMENTS, icon: 'receipt', text: 'private.dashboard.tabs.payments' },
    { id: 'CCARDS', tab: DashboardTab.CCARDS, icon: 'card', text: 'private.dashboard.tabs.cards' },
    { id: 'PRODUCTS', tab: this.facade.productTab, icon: 'grid', text: 'private.dashboard.tabs.products' },
  ]);
}
