import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiActionLayoutModule } from '#kit/layout/action-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { PageHeaderComponent } from '../parts/page-header.component';

/** Something is done. */
@Component({
  selector: 'app-page-03-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiActionLayoutModule,
    QuiButtonModule,
    QuiShellModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public qui-shell-container--information">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page03" [type]="3" [right]="{ text: 'playground.page.done' }" />
      </ng-template>
      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <img
            class="img--s"
            src="assets/images/lumen/lock-shield.svg"
            [alt]="'playground.page.identity-verified' | translate"
          />
          <h3>{{ 'playground.page.password-reset' | translate }}</h3>
          <h5>{{ 'playground.page.reset-success' | translate }}</h5>
          <qui-action-layout layoutStyle="noPadding">
            <ng-template #centerActionTemplate>
              <qui-button type="compact" [text]="'playground.page.contact' | translate" />
            </ng-template>
          </qui-action-layout>
        </div>
        <div class="qui-page--layout-action"><app-page-actions [buttons]="['playground.page.go-login']" /></div>
      </div>
    </qui-shell-container>
  `,
})
export class Page03ExampleComponent {}
