/*
 * Shows the badge in each type, first without a color and then once in every listed color. With
 * two types and eight colors that makes nine badges per type and eighteen in all.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiBadgeModule } from '#kit/display/badge/badge.component';

@Component({
  selector: 'app-badge-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiBadgeModule, TranslatePipe],
  template: `
    @for (type of types; track type) {
      <h3 class="c-playground-subtitle">{{ 'playground.badge.' + type | translate }}</h3>
      <div class="badges">
        <qui-badge [type]="type">{{ 'playground.badge.active' | translate }}</qui-badge>
        @for (color of colors; track color) {
          <qui-badge [type]="type" [color]="color">{{ 'playground.badge.active' | translate }}</qui-badge>
        }
      </div>
    }
  `,
  styles: `
    .badges {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
    }
  `,
})
export class BadgeExampleComponent {
  /**
   * Each value is used twice, as the badge type and as the end of a heading's key, so a new one
   * also needs a text under 'playground.badge.'.
   */
  protected readonly types = ['default', 'pill'];
  protected readonly colors = ['primary', 'secondary', 'success', 'danger', 'info', 'warnning', 'light', 'dark'];
}
