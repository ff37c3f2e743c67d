import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiQrModule } from '#kit/display/qr/qr.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { backItem, PageHeaderComponent } from '../parts/page-header.component';

/** The customer's QR codes. */
@Component({
  selector: 'app-page-02e-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiPanelModule,
    QuiQrModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page02e" [type]="3" [left]="back" [right]="{ text: 'playground.page.add-new' }" />
      </ng-template>
      <qui-form>
        <div class="qui-page--layout">
          <div class="qui-page--layout-info">
            <qui-form-layout layoutStyle="noPadding">
              <h2>{{ 'playground.page.qr-codes' | translate }}</h2>
              <qui-text>{{ 'playground.page.optional' | translate }}</qui-text>
              <qui-separator type="empty" />
              <qui-text fontSize="l" fontType="primary-medium">
                {{ 'playground.page.primary-account' | translate }}
              </qui-text>
              <qui-panel class="qui-panel--qr" [content]="false">
                <ng-template #headerTemplate>
                  <div class="qui-panel--qr__header-icon-holder"><qui-qr options="SA4420000001234567891234" /></div>
                  <div class="qui-panel--qr__header-text">
                    {{ 'playground.page.qr-title' | translate }}
                    <qui-text color="secondary" fontSize="xxs">{{ 'playground.page.qr-text' | translate }}</qui-text>
                  </div>
                </ng-template>
                <ng-template #headerOutRightTemplate>
                  <qui-icon icon="ellipsis" [label]="'playground.page.more' | translate" />
                </ng-template>
              </qui-panel>
            </qui-form-layout>
          </div>
          <div class="qui-page--layout-action"><app-page-actions /></div>
        </div>
      </qui-form>
    </qui-shell-container>
  `,
})
export class Page02eExampleComponent {
  protected readonly back = backItem;
}
