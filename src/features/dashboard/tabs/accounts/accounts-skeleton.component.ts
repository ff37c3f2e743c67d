import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiSkeletonComponent } from '#kit/overlays/skeleton/skeleton.component';

/** The shapes of the accounts that are on their way, each where its account will stand. */
@Component({
  selector: 'app-accounts-skeleton',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiSkeletonComponent],
  template: `
    <ng-template #shapes>
      <div class="qui-skeleton__card">
        <div class="qui-skeleton__bar qui-skeleton__bar--short"></div>
        <div class="qui-skeleton__bar qui-skeleton__bar--title amount"></div>
        <div class="qui-skeleton__bar qui-skeleton__bar--short"></div>
        <div class="buttons">
          <div class="qui-skeleton__bar"></div>
          <div class="qui-skeleton__bar"></div>
        </div>
      </div>
      @for (card of [1, 2]; track card) {
        <div class="qui-skeleton__card">
          <div class="qui-skeleton__bar qui-skeleton__bar--short"></div>
          <div class="qui-skeleton__bar qui-skeleton__bar--title"></div>
          <div class="qui-skeleton__bar qui-skeleton__bar--short"></div>
        </div>
      }
    </ng-template>
    <qui-skeleton [template]="shapes" />
  `,
  styles: `
    .amount {
      block-size: 2.25rem;
    }

    .buttons {
      display: flex;
      gap: var(--space-3);

      .qui-skeleton__bar {
        flex: 1;
        block-size: 2.5rem;
        border-radius: var(--radius-full);
      }
    }
  `,
})
export class AccountsSkeletonComponent {}
