/*
 * Puts together the top of an account page: the shared page header with a back item and an info
 * item, a fixed sample balance and number, and an optional row of three buttons. The inputs only
 * choose the header's id and the row; the buttons have no handlers.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { backItem, PageHeaderComponent } from './page-header.component';

/** The header of an account's pages: its balance, its name and what can be done with it. */
@Component({
  selector: 'app-account-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageHeaderComponent, QuiButtonModule, QuiIconsModule, TranslatePipe],
  template: `
    <app-page-header
      [page]="page()"
      [left]="back"
      [right]="{ icon: 'info-circle', text: 'playground.page.account-info' }"
    />
    <div class="qui-subheader">
      <div class="qui-subheader__title"><bdi dir="ltr">50,000.00 SAR</bdi></div>
      <div class="qui-subheader__subtitle">
        {{ 'playground.page.main-account' | translate }}<br /><bdi dir="ltr">00000000000000</bdi>
      </div>
    </div>
    @if (hasNavigation()) {
      <div class="qui-tabs__navigation">
        <qui-button class="nav1" type="compact" [text]="'playground.page.transfer' | translate" />
        <qui-button class="nav2" type="compact" [text]="'playground.page.cards' | translate" />
        <qui-button class="nav3" type="compact" [label]="'playground.page.more' | translate">
          <qui-icon icon="ellipsis" />
          {{ moreText() }}
        </qui-button>
      </div>
    }
  `,
})
export class AccountHeaderComponent {
  /**
   * Passed on to the page header as its id, so it has to differ between pages that are on screen
   * together.
   */
  readonly page = input.required<string>();
  readonly hasNavigation = input(false);
  /**
   * Shown exactly as given, without translation, after the ellipsis icon; it has no effect while
   * `hasNavigation` is false.
   */
  readonly moreText = input('');
  /**
   * The shared back item, made a member so that the template can reach it.
   */
  protected readonly back = backItem;
}
