/*
 * Supplies the form model and tab lists for a set of tab samples whose markup lives in a separate
 * HTML template. Both lists of variants pair a short "no-scroll" set with a longer "scroll" set.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTabsModule } from '#kit/display/tabs/tab-control.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { SearchBarComponent } from '../parts/search-bar.component';
import { SearchFormModel } from '../parts/search-form.model';
import { TabBarComponent, transactionTabs } from '../parts/tab-bar.component';

@Component({
  selector: 'app-tabs-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiIconsModule,
    QuiSeparatorModule,
    QuiTabsModule,
    QuiTextModule,
    SearchBarComponent,
    TabBarComponent,
    TranslatePipe,
  ],
  templateUrl: './tabs-example.component.html',
})
export class TabsExampleComponent {
  protected readonly myForm = new SearchFormModel();
  protected readonly contents = ['first', 'second', 'third'];
  protected readonly navigationTabs = [
    { scroll: 'no-scroll', tabs: ['accounts', 'credit-cards', 'lease'] },
    { scroll: 'scroll', tabs: ['overview', 'accounts', 'credit-cards', 'finance', 'payments', 'wealth', 'takaful'] },
  ];
  /**
   * slice(0, 4) copies the first four entries and leaves the imported list whole, so the scroll
   * variant still gets every tab.
   */
  protected readonly filterTabs = [
    { scroll: 'no-scroll', tabs: transactionTabs.slice(0, 4), hasFilter: false },
    { scroll: 'scroll', tabs: transactionTabs, hasFilter: true },
  ];
  /**
   * Templates can read class members but not imports, so the imported list is exposed here under
   * the same name.
   */
  protected readonly transactionTabs = transactionTabs;
}
