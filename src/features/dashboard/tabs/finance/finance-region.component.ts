/*
 * Puts a heading over one of three states taken from the given load: a skeleton, a failure with a
 * retry button, or the projected content. Loading is checked before failure, so a load that
 * reports both shows the skeleton.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSkeletonComponent } from '#kit/overlays/skeleton/skeleton.component';
import { failureText } from '#shared/page/failures';
import type { PageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

/** One kind of finance under its heading. What failed to load never looks like "you have none". */
@Component({
  selector: 'app-finance-region',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MissingContentComponent, QuiButtonModule, QuiSkeletonComponent, TranslatePipe],
  template: `
    <h2>{{ heading() | translate }}</h2>
    @if (load().isLoading()) {
      <qui-skeleton [template]="shapes" />
    } @else if (load().failed()) {
      <app-missing-content hasFailed [heading]="failedText()" [text]="failureText(load().failure())">
        <qui-button
          typeStyle="tertiary"
          data-test="region-retry"
          [text]="'common.retry' | translate"
          (execute)="load().retry()"
        />
      </app-missing-content>
    } @else {
      <ng-content />
    }
    <ng-template #shapes>
      <div class="qui-skeleton__card">
        <div class="qui-skeleton__bar qui-skeleton__bar--title"></div>
        <div class="qui-skeleton__bar"></div>
      </div>
    </ng-template>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-3);
      margin-block-end: var(--space-2);
    }

    h2 {
      font-size: var(--text-l);
    }
  `,
})
export class FinanceRegionComponent {
  readonly heading = input.required<string>();
  readonly failedText = input.required<string>();
  /**
   * The parent owns the load; this component reads its state and calls retry. Angular creates
   * projected content even while it isn't shown, so the parent's template must cope with a value
   * that is still missing.
   */
  readonly load = input.required<PageLoad>();

  /**
   * Makes the imported function reachable from the template, which sees only members of the class.
   */
  protected readonly failureText = failureText;
}
