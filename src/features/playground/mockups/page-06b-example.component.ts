import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiShellModule } from '#kit/shell/shell-container.component';

import { AccountPanelComponent } from '../parts/account-panel.component';
import { backItem, PageHeaderComponent } from '../parts/page-header.component';
import { PrivateFooterComponent } from '../parts/private-footer.component';

/** One account of the private area. */
@Component({
  selector: 'app-page-06b-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountPanelComponent, PageHeaderComponent, PrivateFooterComponent, QuiShellModule],
  template: `
    <qui-shell-container class="qui-shell-container--private">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page06b" center="playground.page.trading-account" [left]="back" />
      </ng-template>
      <div class="qui-tabs__content"><app-account-panel amount="50,000.00 SAR" /></div>
      <ng-template #quiShellFooterTemplate><app-private-footer /></ng-template>
    </qui-shell-container>
  `,
})
export class Page06bExampleComponent {
  protected readonly back = backItem;
}
