/*
 * Draws a row of star buttons, fills them up to the shown rate and reports a tap. The tapped star
 * shows at once, without waiting for the parent to hand the new rate back.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  linkedSignal,
  output,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** A row of stars that shows a rating and takes a new one. */
@Component({
  selector: 'app-rating',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconsModule, TranslatePipe],
  template: `
    <div class="qui-rating" role="group" [attr.aria-label]="'components.rating.label' | translate">
      @for (star of stars(); track star) {
        <button
          type="button"
          class="qui-rating__item"
          [class.isSelected]="shownRate() >= star"
          [attr.aria-label]="'components.rating.star' | translate: { star, count: stars().length }"
          [attr.data-test]="'star-' + star"
          [attr.aria-pressed]="shownRate() === star"
          (click)="choose(star)"
        >
          <qui-icon [icon]="shownRate() >= star ? 'star-fill' : 'star-outline'" />
        </button>
      }
    </div>
  `,
  styleUrl: './rating.component.scss',
})
export class RatingComponent {
  readonly rate = input(0);
  /** The number of stars. */
  readonly base = input(5);
  /** Has no effect; screens hand it in. */
  readonly max = input(5);
  readonly rateChange = output<number>();

  /**
   * Follows `rate`, but a tap may overwrite it. After a tap on 5 with a `rate` of 3, the 5 stays
   * until `rate` changes to another number; handing in 3 again resets nothing.
   */
  protected readonly shownRate = linkedSignal(() => this.rate());
  /**
   * Counts from 1, so a rate of 0 fills no star. A rate of 3.5 fills three and marks none as
   * pressed, since that needs an exact match.
   */
  protected readonly stars = computed(() => Array.from({ length: this.base() }, (_, index) => index + 1));

  protected choose(star: number): void {
    this.shownRate.set(star);
    // Emits on each tap, even on the star that is already shown.
    this.rateChange.emit(star);
  }
}
