import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiShellModule } from '#kit/shell/shell-container.component';

import { AccountPanelComponent } from '../parts/account-panel.component';
import { LogoutFooterComponent } from '../parts/logout-footer.component';
import { PageHeaderComponent } from '../parts/page-header.component';

/** A home page with a greeting and an invitation. */
@Component({
  selector: 'app-page-06e-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountPanelComponent, LogoutFooterComponent, PageHeaderComponent, QuiShellModule, TranslatePipe],
  template: `
    <qui-shell-container class="qui-shell-container--private">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page06e" [left]="{ text: 'playground.page.edit' }" />
        <div class="qui-subheader">
          <div class="qui-subheader__title">{{ 'playground.page.evening' | translate }}</div>
          <div class="qui-subheader__subtitle">{{ 'playground.page.caught-up' | translate }}</div>
          <div class="qui-subheader__subtitle">{{ 'playground.page.download-text' | translate }}</div>
        </div>
      </ng-template>
      <div class="qui-tabs__content"><app-account-panel amount="50,000.00 SAR" /></div>
      <ng-template #quiShellFooterTemplate><app-logout-footer /></ng-template>
    </qui-shell-container>
  `,
})
export class Page06eExampleComponent {}
