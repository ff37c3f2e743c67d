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
    <p>{{ usedText() | translate }}: {{ limit()?.utilizedLimit | money }}</p>
    <p>{{ remainingText() | translate }}: {{ limit()?.availableLimit | money }}</p>
  `,
  styles: ':host { color: var(--ink-600); font-size: var(--text-s); text-align: center; }',
})
export class DailyLimitComponent {
  readonly limit = input<Limit>();
  readonly usedText = input.required<string>();
  readonly remainingText = input.required<string>();
}
