import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiActionLayoutModule } from '#kit/layout/action-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';

/** Something is done, and the app goes on by itself. */
@Component({
  selector: 'app-page-03b-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageActionsComponent, QuiActionLayoutModule, QuiButtonModule, QuiShellModule, TranslatePipe],
  template: `
    <qui-shell-container class="qui-shell-container--public qui-shell-container--information">
      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <figure class="img--xl">
            <img src="assets/images/OrlaLogo.svg" [alt]="'playground.page.logo' | translate" />
          </figure>
          <h3>{{ 'playground.page.password-reset' | translate }}</h3>
          <h5>
            {{ 'playground.page.reset-success' | translate }}<br />{{ 'playground.page.reset-login' | translate }}
          </h5>
          <qui-action-layout layoutStyle="noPadding">
            <ng-template #centerActionTemplate>
              <qui-button type="compact" [text]="'playground.page.contact' | translate" />
            </ng-template>
          </qui-action-layout>
        </div>
        <div class="qui-page--layout-action">
          <app-page-actions>
            <div class="loading">
              <div class="loading__bar"></div>
              <div class="loading__text">{{ 'playground.page.signing-in' | translate }}</div>
            </div>
          </app-page-actions>
        </div>
      </div>
    </qui-shell-container>
  `,
})
export class Page03bExampleComponent {}
