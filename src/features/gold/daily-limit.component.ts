/*
 * Shows the used and the remaining part of a limit, each on a line that is left out when its
 * amount is missing. The labels come from the page as translation keys, so the component has no
 * wording of its own.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Limit } from '#api/records/transfers/limits';
import { MoneyPipe } from '#shared/wording/wording.pipes';

/** How much of today's limit is used, and what is left. */
@Component({
  selector: 'app-gold-daily-limit',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MoneyPipe, TranslatePipe],
  template: `
    @if (limit()?.utilizedLimit; as used) {
      <p>{{ usedText() | translate }}: {{ used | money }}</p>
    }
    @if (limit()?.availableLimit; as remaining) {
      <p>{{ remainingText() | translate }}: {{ remaining | money }}</p>
    }
  `,
  styles: ':host { color: var(--ink-600); font-size: var(--text-s); text-align: center; }',
})
export class DailyLimitComponent {
  /**
   * Optional because the page has no limit to pass until its load is done; nothing is shown until
   * then.
   */
  readonly limit = input<Limit>();
  readonly usedText = input.required<string>();
  readonly remainingText = input.required<string>();
}
