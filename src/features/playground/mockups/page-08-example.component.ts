import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAccountCardModule } from '#kit/display/account-card/account-card.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageHeaderComponent } from '../parts/page-header.component';
import { PrivateFooterComponent } from '../parts/private-footer.component';
import { TabBarComponent } from '../parts/tab-bar.component';

/** A home page with a card. */
@Component({
  selector: 'app-page-08-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageHeaderComponent,
    PrivateFooterComponent,
    QuiAccountCardModule,
    QuiShellModule,
    TabBarComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header
          page="page08"
          [left]="{ text: 'playground.page.edit' }"
          [right]="{ icon: 'plus', text: 'playground.page.add' }"
        />
        <div class="qui-subheader">
          <div class="qui-subheader__title">{{ 'playground.page.hi' | translate }}</div>
        </div>
        <div class="qui-tabs__navigation">
          <app-tab-bar [tabs]="['overview', 'accounts', 'cards', 'loans', 'payments']" />
        </div>
      </ng-template>
      <div class="qui-tabs__content">
        <qui-account-card
          class="qui-account-card--new qui-account-card--landscape qui-account-card--front qui-account-card--size-l qui-account-card--withBackground"
          backgroundImage="assets/images/cards/bkg-newworld.png"
        >
          <ng-template #frontAccountCardTemplate>
            <img
              class="logo"
              src="assets/images/orla-logo-white-outline.svg"
              [alt]="'playground.page.logo' | translate"
            />
            <div>
              {{ 'playground.page.name-1' | translate }}<br />
              <bdi dir="ltr">**** 1234</bdi>
            </div>
          </ng-template>
        </qui-account-card>
      </div>
      <ng-template #quiShellFooterTemplate><app-private-footer /></ng-template>
    </qui-shell-container>
  `,
  styles: `
    .logo {
      block-size: 1.75rem;
      align-self: flex-start;
    }
  `,
})
export class Page08ExampleComponent {}
