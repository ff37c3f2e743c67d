import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiSkeletonComponent } from '#kit/overlays/skeleton/skeleton.component';

/** The shapes of transactions that are on their way. */
@Component({
  selector: 'app-rows-skeleton',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiSkeletonComponent],
  template: `
    <ng-template #shapes>
      @for (row of [1, 2, 3, 4, 5]; track row) {
        <div class="row">
          <div class="qui-skeleton__bar picture"></div>
          <div class="words">
            <div class="qui-skeleton__bar"></div>
            <div class="qui-skeleton__bar qui-skeleton__bar--short"></div>
          </div>
          <div class="qui-skeleton__bar amount"></div>
        </div>
      }
    </ng-template>
    <qui-skeleton [template]="shapes" />
  `,
  styles: `
    :host {
      display: block;
      padding-block-start: var(--space-5);
      /* Below the screen nothing needs to shimmer while the customer scrolls. */
      content-visibility: auto;
      contain-intrinsic-size: auto 22rem;
    }

    .row {
      display: flex;
      align-items: center;
      gap: var(--space-3);
      padding-block: var(--space-3);
    }

    .picture {
      flex: none;
      inline-size: 40px;
      block-size: 40px;
      border-radius: var(--radius-m);
    }

    .words {
      display: grid;
      flex: 1;
      gap: var(--space-2);
    }

    .amount {
      inline-size: 4.5rem;
    }
  `,
})
export class RowsSkeletonComponent {}
