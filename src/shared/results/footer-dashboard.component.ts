/*
 * Draws a row of buttons from the entries it is given, then whatever the screen projects, then the
 * logout button. It keeps no state of its own: the mark comes from comparing an entry's id with
 * `current`, and a tap is only reported. The screen therefore has to act on the outputs and hand
 * in a new `current`.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFooterModule } from '#kit/shell/footer.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import type { MenuOption } from '#shared/menu/menu-option';

/** The foot of private pages: what the screen places here, and the way out. The screen logs the customer out. */
@Component({
  selector: 'app-footer-dashboard-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFooterModule, QuiIconsModule, TranslatePipe],
  template: `
    <qui-footer class="qui-footer--private qui-footer--icons-with-text">
      <ng-template #centerFooterTemplate>
        @for (entry of entries(); track entry.id) {
          <button
            type="button"
            class="qui-footer__picker-item"
            [class.isActive]="entry.id === current()"
            [attr.aria-current]="entry.id === current() ? 'page' : null"
            [attr.data-test]="testPrefix() + entry.id"
            (click)="chosen.emit(entry.id)"
          >
            <span class="qui-footer__icon-holder">
              <qui-icon [icon]="entry.icon" />
              <qui-icon class="qui-footer__icon--fill" [icon]="entry.icon + '-fill'" />
            </span>
            <span class="qui-footer__text">{{ entry.text | translate }}</span>
          </button>
        }
        <ng-content />
        <button type="button" class="qui-footer__picker-item" (click)="logout.emit()">
          <span class="qui-footer__icon-holder">
            <qui-icon icon="logout" />
            <qui-icon class="qui-footer__icon--fill" icon="logout" />
          </span>
          <span class="qui-footer__text">{{ 'private.dashboard.logout.button' | translate }}</span>
        </button>
      </ng-template>
    </qui-footer>
  `,
})
export class FooterDashboardComponent {
  /** Each icon needs a twin that ends in "-fill". */
  readonly entries = input<readonly Pick<MenuOption, 'id' | 'icon' | 'text'>[]>([]);
  /** The id of the entry that is marked. */
  readonly current = input<string>();
  /**
   * Stands before the entry's id in `data-test`: an entry with the id "home" gets "footer-home".
   */
  readonly testPrefix = input('footer-');
  /**
   * Carries the id of the tapped entry, even if that one is already marked. The mark moves only
   * when `current` changes.
   */
  readonly chosen = output<string>();
  /**
   * Carries no value. Its button is there even when `entries` is empty.
   */
  readonly logout = output();
}
