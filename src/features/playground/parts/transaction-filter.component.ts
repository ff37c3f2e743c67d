/*
 * Places the tab bar for transactions beside a filter icon. The tabs come from the list shared in
 * the tab bar's file, and this component adds only the layout around them.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { TabBarComponent, transactionTabs } from './tab-bar.component';

/** The tabs over a list of transactions, with the way to its filter. */
@Component({
  selector: 'app-transaction-filter',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, TabBarComponent, TranslatePipe],
  template: `
    <div class="qui-tabs__navigation qui-tabs__navigation--secondary qui-tabs__navigation--has-filter">
      <div class="qui-tabs__tabs-holder"><app-tab-bar [tabs]="tabs" /></div>
      <div class="qui-tabs__button-holder dot-notification">
        <qui-icon icon="filter" [label]="'playground.filter' | translate" />
      </div>
    </div>
  `,
})
export class TransactionFilterComponent {
  /**
   * No active tab is passed on, so the tab bar falls back to the first entry, "all", and marks
   * that one.
   */
  protected readonly tabs = transactionTabs;
}
