import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageHeaderComponent } from '../parts/page-header.component';
import { PrivateFooterComponent } from '../parts/private-footer.component';
import { TabBarComponent } from '../parts/tab-bar.component';

/** The home page of a customer who has no account yet. */
@Component({
  selector: 'app-page-08b-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageHeaderComponent,
    PrivateFooterComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiShellModule,
    QuiTextModule,
    TabBarComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page08b" [right]="{ icon: 'plus', text: 'playground.page.add' }" />
        <div class="qui-subheader">
          <div class="qui-subheader__title">{{ 'playground.page.evening' | translate }}</div>
        </div>
        <div class="qui-tabs__navigation qui-tabs__navigation--negative-margins">
          <app-tab-bar [tabs]="['overview', 'accounts', 'cards', 'loans', 'payments']" />
        </div>
      </ng-template>
      <div id="nav1" class="qui-tabs__content qui-tabs__content--home qui-tabs__content--no-account">
        <div class="qui-tabs__no-account-box">
          <h3>{{ 'playground.page.hey' | translate }}</h3>
          <qui-text>{{ 'playground.page.open-account' | translate }}</qui-text>
          <qui-form-layout layoutStyle="noPadding">
            <qui-button
              buttonId="buttonActivateAccount"
              type="full"
              typeStyle="tertiary"
              leftIcon="lock"
              [text]="'playground.page.activate-1' | translate"
            />
          </qui-form-layout>
        </div>
      </div>
      <ng-template #quiShellFooterTemplate><app-private-footer /></ng-template>
    </qui-shell-container>
  `,
})
export class Page08bExampleComponent {}
