/*
 * Draws each option as a button with an icon, a translated text and a chevron, and emits the id of
 * the one tapped. It keeps no state: the parent supplies the options and decides what an id leads
 * to.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import type { MenuOption } from '#shared/menu/menu-option';

/** What a tab of the dashboard leads to. */
@Component({
  selector: 'app-tab-menu',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, TranslatePipe],
  template: `
    @for (option of options(); track option.id) {
      <button type="button" class="row" [attr.data-test]="'dash-open-' + option.id" (click)="chosen.emit(option.id)">
        <qui-icon class="qui-squared-icon" [icon]="option.icon" />
        <span class="text">{{ option.text | translate }}</span>
        <qui-icon class="chevron" icon="chevronRight" />
      </button>
    }
  `,
  styleUrl: './tab-menu.component.scss',
})
export class TabMenuComponent {
  /**
   * Rows are tracked by id, so the ids in one list must be unique.
   */
  readonly options = input.required<readonly MenuOption[]>();
  /** The id of the row that was tapped. */
  readonly chosen = output<string>();
}
