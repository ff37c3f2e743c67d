import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiShellModule } from '#kit/shell/shell-container.component';

import { AccountPanelComponent } from '../parts/account-panel.component';
import { PageHeaderComponent } from '../parts/page-header.component';
import { PrivateFooterComponent } from '../parts/private-footer.component';
import { TabBarComponent } from '../parts/tab-bar.component';

/** The home of the private area: the accounts. */
@Component({
  selector: 'app-page-06-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountPanelComponent,
    PageHeaderComponent,
    PrivateFooterComponent,
    QuiShellModule,
    TabBarComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header
          page="page06"
          [left]="{ text: 'playground.page.edit' }"
          [right]="{ icon: 'stack-badge-plus', text: 'playground.page.add' }"
        />
        <div class="qui-subheader">
          <div class="qui-subheader__title">{{ 'playground.page.wip' | translate }}</div>
        </div>
        <div class="qui-tabs__navigation"><app-tab-bar [tabs]="['accounts', 'credit-cards', 'lease']" /></div>
      </ng-template>
      <div id="nav1" class="qui-tabs__content qui-tabs__content-info">
        @for (amount of amounts; track $index) {
          <app-account-panel [amount]="amount" [hasNavigation]="true" />
        }
      </div>
      <div id="nav2"></div>
      <div id="nav3"></div>
      <ng-template #quiShellFooterTemplate><app-private-footer /></ng-template>
    </qui-shell-container>
  `,
})
export class Page06ExampleComponent {
  protected readonly amounts = ['50,000.00 SAR', '40,000.00 SAR', '30,000.00 SAR', '30,000.00 SAR'];
}
