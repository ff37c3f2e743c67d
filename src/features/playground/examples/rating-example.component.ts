/*
 * Shows a fixed rating, a working rating and an initials icon. The fixed one is drawn from plain
 * markup: stars 1 to 3 satisfy star <= 3 and are filled, while 4 and 5 are outlined.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { InitialsIconModule } from '#shared/pickers/initials.component';
import { RatingComponent } from '#shared/pickers/rating.component';

@Component({
  selector: 'app-rating-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InitialsIconModule, QuiIconsModule, RatingComponent, TranslatePipe],
  template: `
    <p class="c-playground-subtitle">{{ 'playground.shared.rating-static' | translate }}</p>
    <div class="qui-rating">
      @for (star of [1, 2, 3, 4, 5]; track star) {
        <span class="qui-rating__item" [class.isSelected]="star <= 3">
          <qui-icon [icon]="star <= 3 ? 'star-fill' : 'star-outline'" />
        </span>
      }
    </div>
    <p class="c-playground-subtitle">{{ 'playground.shared.rating' | translate }}</p>
    <app-rating [rate]="rate()" (rateChange)="rate.set($event)" />
    <p class="c-playground-subtitle">{{ 'playground.shared.initials' | translate }}</p>
    <app-initials-icon [fullName]="'playground.shared.biller' | translate" [numberOfInitials]="2" />
  `,
})
export class RatingExampleComponent {
  /**
   * Starts with no stars chosen. The rating component receives this value and reports a change
   * through rateChange, which writes it back here, so the signal is the single source of the shown
   * rate.
   */
  protected readonly rate = signal(0);
}
