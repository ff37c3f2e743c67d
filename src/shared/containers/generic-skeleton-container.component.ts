import { ChangeDetectionStrategy, Component, computed, contentChild, input, ViewEncapsulation } from '@angular/core';

import type { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiSkeletonModule } from '#kit/overlays/skeleton/skeleton-container.component';
import { QuiShellContainerComponent } from '#kit/shell/shell-container.component';

/**
 * Shows shapes in place of a page or the inside of a sheet while its busy indicator is at work. The header stays, so
 * that there is always a way back. Without an indicator the content shows.
 */
@Component({
  selector: 'app-generic-skeleton-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiSkeletonModule],
  host: { '[class.app-skeleton--page]': '!!page()' },
  template: `<qui-skeleton-container [isSkeleton]="isBusy()"><ng-content /></qui-skeleton-container>`,
  styleUrl: './generic-skeleton-container.component.scss',
})
export class GenericSkeletonContainerComponent {
  readonly busyIndicator = input<BusyIndicatorService | null>();

  protected readonly page = contentChild(QuiShellContainerComponent, { descendants: false });
  protected readonly isBusy = computed(() => this.busyIndicator()?.isBusy() ?? false);
}
