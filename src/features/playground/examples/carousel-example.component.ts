/*
 * Shows the same three slides in three carousels. The first has showControls on, the second uses
 * side controls, and the third turns on the preview with slides at 85 percent and a gutter of 12.
 * All of them loop over one list of translation keys, so a change to the list shows in each.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCarouselModule } from '#kit/display/carousel/carousel.component';

@Component({
  selector: 'app-carousel-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCarouselModule, TranslatePipe],
  template: `
    <h3 class="c-playground-subtitle">{{ 'playground.carousel.dots' | translate }}</h3>
    <qui-carousel [showControls]="true">
      @for (slide of slides; track slide) {
        <ng-template quiCarouselItem>
          <p class="slide">{{ slide | translate }}</p>
        </ng-template>
      }
    </qui-carousel>
    <h3 class="c-playground-subtitle">{{ 'playground.carousel.arrows' | translate }}</h3>
    <qui-carousel controlsType="sideControls">
      @for (slide of slides; track slide) {
        <ng-template quiCarouselItem>
          <p class="slide">{{ slide | translate }}</p>
        </ng-template>
      }
    </qui-carousel>
    <h3 class="c-playground-subtitle">{{ 'playground.carousel.preview' | translate }}</h3>
    <qui-carousel [preview]="true" [slideSizePercent]="85" [gutterSlide]="12">
      @for (slide of slides; track slide) {
        <ng-template quiCarouselItem>
          <p class="slide">{{ slide | translate }}</p>
        </ng-template>
      }
    </qui-carousel>
  `,
  styles: `
    .slide {
      display: grid;
      place-items: center;
      min-block-size: 9rem;
      padding: var(--space-5);
      border-radius: var(--radius-l);
      background: var(--sea-50);
      color: var(--sea-900);
      font-size: var(--text-l);
      text-align: center;
    }
  `,
})
export class CarouselExampleComponent {
  /**
   * The numbers become keys, from 'playground.carousel.slide-1' to 'playground.carousel.slide-3'.
   * A fourth slide needs a 4 here and a text under the matching key. The keys differ, as the loops
   * track the slides by them.
   */
  protected readonly slides = [1, 2, 3].map((number) => `playground.carousel.slide-${number}`);
}
