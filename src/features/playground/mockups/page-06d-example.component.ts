import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { LogoutFooterComponent } from '../parts/logout-footer.component';
import { PageHeaderComponent } from '../parts/page-header.component';

/** The first home page of a customer without an account. */
@Component({
  selector: 'app-page-06d-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    LogoutFooterComponent,
    PageHeaderComponent,
    QuiButtonModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page06d" />
        <div class="qui-subheader">
          <div class="qui-subheader__title">{{ 'playground.page.hi' | translate }}</div>
        </div>
      </ng-template>
      <div class="qui-tabs__content qui-tabs__content--home qui-tabs__content--no-account">
        <div class="qui-tabs__no-account-box qui-tabs__no-account-box--border">
          <qui-text type="h3">{{ 'playground.page.no-account' | translate }}</qui-text>
          <qui-text fontSize="l">{{ 'playground.page.no-account-text' | translate }}</qui-text>
          <qui-separator type="empty" />
          <qui-separator type="empty" />
          <ol class="number-list number-list--dark">
            @for (step of [1, 2, 3, 4, 5]; track step) {
              <li class="number-list__item" [class.number-list__item--active]="step === 1">
                <span class="number-list__number">{{ step }}</span>
                {{ 'playground.page.activate-' + step | translate }}
              </li>
              @if (step === 1) {
                <li>
                  <qui-button
                    class="qui-button--primary-dark"
                    type="full"
                    typeStyle="primary"
                    leftIcon="lock-fill"
                    [text]="'playground.page.activate-button' | translate"
                  />
                  <qui-separator type="empty" />
                </li>
              }
            }
          </ol>
          <qui-text fontSize="l">{{ 'playground.page.always-sar' | translate }}</qui-text>
        </div>
      </div>
      <ng-template #quiShellFooterTemplate><app-logout-footer /></ng-template>
    </qui-shell-container>
  `,
})
export class Page06dExampleComponent {}
