/*
 * Switches between projected content and a placeholder while the content is loading. In place, the
 * template draws the placeholder itself; for the full screen, an effect has a service open a
 * layer, and each container has its own instance of that service. A second effect reports the end
 * of loading to the stray taps guard, because the layout may shift at that moment.
 */
import {
  ChangeDetectionStrategy,
  Component,
  contentChild,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

import { QuiStrayTaps } from '../../display/press/stray-taps';
import { QuiFullSkeletonService } from './full-skeleton.service';
import { QuiSkeletonComponent } from './skeleton.component';
import { QUI_SKELETON_CONFIG } from './skeleton.config';

/** Shows the template `#quiSkeletonTemplate`, or the usual shapes, over its content while that is loading. */
@Component({
  selector: 'qui-skeleton-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiSkeletonComponent],
  providers: [QuiFullSkeletonService],
  host: { '[style.--skeleton-time.ms]': 'transitionTime' },
  template: `
    <div
      class="qui-skeleton-container"
      [class.qui-skeleton-container--is-skeleton]="isSkeleton()"
      [attr.aria-busy]="isSkeleton()"
    >
      <div class="qui-skeleton-container__skeleton-container">
        @if (isSkeleton() && !isFullScreen()) {
          <div class="qui-skeleton-container__skeleton" animate.leave="qui-skeleton-container__skeleton--leaving">
            <qui-skeleton [template]="skeletonTemplate()" />
          </div>
        }
      </div>
      <div class="qui-skeleton-container__content"><ng-content /></div>
    </div>
  `,
  styleUrl: './skeleton-container.component.scss',
})
export class QuiSkeletonContainerComponent {
  private readonly fullSkeleton = inject(QuiFullSkeletonService);
  protected readonly transitionTime = inject(QUI_SKELETON_CONFIG).transitionTime;

  /** The content is loading. */
  readonly isSkeleton = input(false);
  /** Covers the whole screen, not only the place of the content. */
  readonly isFullScreen = input(false);
  protected readonly skeletonTemplate = contentChild<TemplateRef<unknown>>('quiSkeletonTemplate');

  constructor() {
    const [host, strayTaps] = [inject<ElementRef<HTMLElement>>(ElementRef), inject(QuiStrayTaps)];
    effect((onCleanup) => {
      // The content has another height, which moves the buttons below it.
      const region = host.nativeElement.closest('.qui-page--layout-info, .qui-shell__content, .qui-hub');
      // The cleanup runs before the effect's next run or on destruction, so the report comes when
      // loading ends, not when it starts.
      if (this.isSkeleton() && region) onCleanup(() => strayTaps.appears(region));
    });
    effect((onCleanup) => {
      // Also runs at the start and when only isFullScreen changes; closing is harmless when no
      // layer is open.
      if (!this.isSkeleton() || !this.isFullScreen()) return this.fullSkeleton.ensureSelectorIsClosed();
      // What is loaded within the same moment needs no placeholder.
      const opening = setTimeout(() => this.fullSkeleton.ensureSelectorIsOpened(this.skeletonTemplate()));
      // If loading ends before the timer fires, it is cancelled; otherwise it would open a layer
      // after the closing call had already passed.
      onCleanup(() => clearTimeout(opening));
    });
    // The layer lives outside this component's element and would stay on the screen without this.
    inject(DestroyRef).onDestroy(() => this.fullSkeleton.dispose());
  }
}

export const QuiSkeletonModule = [QuiSkeletonContainerComponent] as const;
