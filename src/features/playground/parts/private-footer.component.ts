/*
 * Draws a fixed footer with a row of icons and a picture of the user at the end. The first icon is
 * marked active by its position, and nothing here reacts to a tap.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiFooterModule } from '#kit/shell/footer.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The tab bar of the private area, drawn only. */
@Component({
  selector: 'app-private-footer',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFooterModule, QuiIconsModule],
  template: `
    <qui-footer class="qui-footer--private">
      <ng-template #centerFooterTemplate>
        @for (icon of icons; track icon) {
          <div class="qui-footer__picker-item" [class.isActive]="$first">
            <qui-icon [icon]="icon" />
            <qui-icon class="qui-footer__icon--fill" [icon]="icon + '-fill'" />
          </div>
        }
        <div class="qui-footer__picker-item qui-footer__picker-item--user">
          <img src="assets/images/lumen/avatar.png" alt="" />
        </div>
      </ng-template>
    </qui-footer>
  `,
  styles: `
    img {
      inline-size: 2rem;
      border-radius: var(--radius-full);
    }
  `,
})
export class PrivateFooterComponent {
  /**
   * Each name is drawn twice, plain and with "-fill" added, so "card" needs both "card" and
   * "card-fill" in the icon set. The names also serve as track keys and must stay distinct.
   */
  protected readonly icons = ['stack-bagde', 'card', 'arrowshape-right', 'bubble'];
}
