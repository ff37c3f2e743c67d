/*
 * Lays out an onboarding carousel inside a shell, with a footer of two text links handed over as a
 * template. The slide numbers drive the loop, and each one yields an item class, two heading lines
 * and a login button. The logo, the lorem line and the button text are the same on every slide.
 * The styles still reach the slides although the carousel renders them, because Angular scopes
 * styles by the template in which an element is declared.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCarouselModule } from '#kit/display/carousel/carousel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

/** The first pages that a new customer sees. */
@Component({
  selector: 'app-page-00-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiButtonModule,
    QuiCarouselModule,
    QuiFormLayoutModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--onboarding">
      <qui-carousel
        class="qui-shell-carousel--onboarding safe-area--top"
        [showControls]="true"
        [sensitivity]="15"
        [animationTiming]="250"
        [debounceTiming]="500"
      >
        @for (slide of slides; track slide) {
          <ng-template quiCarouselItem>
            <div class="qui-carousel-slide__item item{{ slide }}">
              <img class="logo" src="assets/images/OrlaLogo.svg" [alt]="'playground.page.logo' | translate" />
              <div class="qui-carousel-slide__item-content">
                <h2>
                  {{ 'playground.page.onboarding-' + slide | translate }}<br />
                  {{ 'playground.page.onboarding-' + slide + 'b' | translate }}
                </h2>
                <h4>{{ 'playground.page.lorem' | translate }}</h4>
                <qui-separator type="empty" />
                <qui-button type="full" typeStyle="primary" [text]="'playground.page.login' | translate" />
              </div>
            </div>
          </ng-template>
        }
      </qui-carousel>
      <ng-template #quiShellFooterTemplate>
        <div class="qui-shell__footer">
          <qui-form-layout [columns]="2">
            <div class="qui-shell-footer--left">
              <qui-text type="link">{{ 'playground.page.new-here' | translate }}</qui-text>
            </div>
            <div class="qui-shell-footer--right">
              <qui-text type="link" align="right">{{ 'playground.page.contact' | translate }}</qui-text>
            </div>
          </qui-form-layout>
        </div>
      </ng-template>
    </qui-shell-container>
  `,
  styles: `
    .logo {
      inline-size: 4.5rem;
    }

    .qui-carousel-slide__item {
      display: grid;
      gap: var(--space-10);
      padding-block-start: var(--space-10);
    }

    .qui-carousel-slide__item-content {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class Page00ExampleComponent {
  /**
   * Each number is used to build names: 2 gives the class item2 and the keys
   * 'playground.page.onboarding-2' and 'playground.page.onboarding-2b'. The pipe binds more
   * loosely than +, so the whole key is joined before it is translated. A further slide therefore
   * needs both texts, and numbers must not repeat because the loop tracks by them.
   */
  protected readonly slides = [1, 2, 3];
}
