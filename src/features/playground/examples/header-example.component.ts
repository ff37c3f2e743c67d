/*
 * Shows the mobile header in several types, each with a left and a right action. The loop builds
 * an id such as header2 from the type and gives it to the header and to both actions, which ties
 * the actions to their header.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';

@Component({
  selector: 'app-header-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiMobileHeaderModule, QuiTextModule, TranslatePipe],
  template: `
    @for (type of types; track type) {
      <qui-text color="secondary" fontSize="xxs">{{ 'playground.header.type' | translate: { number: type } }}</qui-text>
      <qui-mobile-header [id]="'header' + type" [type]="type" [title]="'playground.header.title' | translate" />
      <qui-mobile-header-left-action [headerId]="'header' + type">
        <qui-icon icon="chevronLeft" [label]="'playground.header.back' | translate" />
      </qui-mobile-header-left-action>
      <qui-mobile-header-right-action [headerId]="'header' + type">
        <qui-text type="link">{{ 'playground.header.cancel' | translate }}</qui-text>
      </qui-mobile-header-right-action>
    }
  `,
})
export class HeaderExampleComponent {
  /**
   * Each number serves as track key, header type, id suffix and translation parameter, so the
   * values must be unique: a second 2 would give two headers the id header2.
   */
  protected readonly types = [1, 2, 3];
}
