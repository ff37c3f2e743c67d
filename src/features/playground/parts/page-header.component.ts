import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';

/** What stands in a slot of the header: an icon, or a text by its key. */
export interface HeaderItem {
  icon?: string;
  text: string;
  color?: string;
}

export const backItem: HeaderItem = { icon: 'chevronLeft', text: 'playground.page.back' };

/** The header of a sample page. Its items do nothing. */
@Component({
  selector: 'app-page-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiMobileHeaderModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-mobile-header [class]="look()" [id]="page()" [type]="type()" />
    @if (left(); as item) {
      <qui-mobile-header-left-action [headerId]="page()">
        @if (item.icon) {
          <qui-icon [icon]="item.icon" [label]="item.text | translate" />
        } @else {
          <qui-text align="left" [color]="item.color ?? 'quinary'">{{ item.text | translate }}</qui-text>
        }
      </qui-mobile-header-left-action>
    }
    @if (center(); as text) {
      <qui-mobile-header-center-action [headerId]="page()">
        <qui-text class="qui-header__title" fontType="primary-medium">{{ text | translate }}</qui-text>
      </qui-mobile-header-center-action>
    }
    @if (right(); as item) {
      <qui-mobile-header-right-action [headerId]="page()">
        @if (item.icon) {
          <qui-icon [icon]="item.icon" [label]="item.text | translate" />
        } @else {
          <qui-text align="right" [color]="item.color ?? 'quinary'">{{ item.text | translate }}</qui-text>
        }
      </qui-mobile-header-right-action>
    }
  `,
})
export class PageHeaderComponent {
  /** The id of the header: many pages stand side by side, and each item must find its own. */
  readonly page = input.required<string>();
  readonly type = input<number>();
  /** Look classes of the header element. */
  readonly look = input('');
  readonly left = input<HeaderItem>();
  readonly center = input<string>();
  readonly right = input<HeaderItem>();
}
