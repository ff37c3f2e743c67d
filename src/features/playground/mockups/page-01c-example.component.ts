import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { PageHeaderComponent } from '../parts/page-header.component';

/** A notice that sends customers to the bank's other app. */
@Component({
  selector: 'app-page-01c-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiPanelModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container
      class="qui-shell-container--public qui-shell-container--login qui-shell-container--public--background"
    >
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page01c" [type]="1" [right]="{ text: 'playground.page.help' }" />
      </ng-template>
      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <div class="headline">
            <figure class="headline__image headline__image--xl">
              <img src="assets/images/KNQlogo.svg" [alt]="'playground.page.merged-logo' | translate" />
            </figure>
          </div>
          <qui-separator type="empty" />
          <qui-panel class="qui-panel--generic-message" [content]="false">
            <ng-template #headerTemplate>
              <div>
                <qui-text fontSize="l" fontType="primary-medium" color="secondary">
                  {{ 'playground.page.dear-customer' | translate }}
                </qui-text>
                <qui-text fontSize="xs" color="secondary">{{ 'playground.page.download-text' | translate }}</qui-text>
              </div>
              <div class="qui-panel--generic-message__header-icon-holder"><qui-icon icon="exclamation-circle" /></div>
            </ng-template>
          </qui-panel>
          <qui-separator type="empty" />
          <qui-button
            class="qui-button__login--primary"
            type="full"
            typeStyle="primary"
            [text]="'playground.page.download' | translate"
          />
          <qui-separator type="empty" />
          <qui-button type="full" typeStyle="secondary" [text]="'playground.page.login' | translate" />
        </div>
        <div class="qui-page--layout-action"><app-page-actions [buttons]="['playground.page.contact']" /></div>
      </div>
    </qui-shell-container>
  `,
})
export class Page01cExampleComponent {}
