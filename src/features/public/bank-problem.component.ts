import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { BankQuestion } from './bank-question';

/** Tells, above the button, why the bank could not look at the last question of the page. */
@Component({
  selector: 'app-bank-problem',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  host: { role: 'alert' },
  template: `
    @if (question?.problem(); as text) {
      <p>{{ text | translate }}</p>
    }
  `,
  styles: `
    p {
      margin-block-end: var(--space-3);
      color: var(--bad-700);
      text-align: center;
    }
  `,
})
export class BankProblemComponent {
  protected readonly question = inject(BankQuestion, { optional: true });
}
