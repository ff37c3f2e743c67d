/*
 * Draws the state of a repayment purely from its inputs, and calculates nothing. Once
 * `isFullyPaid` is set, it outranks the rest: the bar stands at 100 and a closing sentence
 * replaces both amounts. Otherwise the bar depends on `progress` alone, where 0 still draws an
 * empty bar, and each amount appears or is missing independently of the other.
 */
import { booleanAttribute, ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiProgressBarModule } from '#kit/shell/progress-bar.component';

import { AmountComponent } from './amount.component';

/** How much of a finance or a lease is paid and how much is left, with the bar between the two. */
@Component({
  selector: 'app-repayment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, LabelPipe, QuiIconsModule, QuiProgressBarModule, TranslatePipe],
  template: `
    @if (isFullyPaid() || progress() !== undefined) {
      <qui-progress-bar
        [class.qui-progress-bar--error]="isOverdue()"
        [progress]="isFullyPaid() ? 100 : progress()"
        [label]="paidText() | label"
      />
    }
    @if (isFullyPaid()) {
      <p class="done">{{ fullyPaidText() | label }}<qui-icon icon="thumbs-up" /></p>
    } @else {
      <dl>
        <div>
          <dt>{{ paidText() | label }}</dt>
          <dd>
            @if (paid(); as sum) {
              <app-amount [amount]="sum" />
            } @else {
              {{ 'common.repayment.no_data' | translate }}
            }
          </dd>
        </div>
        <div>
          <dt>{{ leftText() | label }}</dt>
          <dd>
            @if (left(); as sum) {
              <app-amount [amount]="sum" />
            } @else {
              {{ 'common.repayment.no_data' | translate }}
            }
          </dd>
        </div>
      </dl>
    }
  `,
  styleUrl: './repayment.component.scss',
})
export class RepaymentComponent {
  /**
   * A record with the value 0 is still an object and is shown as an amount; only a missing one
   * gives the "no data" text.
   */
  readonly paid = input<Amount>();
  /**
   * Not derived from `paid` or `progress`, so the caller must keep the three in step.
   */
  readonly left = input<Amount>();
  /** The paid share, from 0 to 100. Without it there is no bar. */
  readonly progress = input<number>();
  readonly isFullyPaid = input(false, { transform: booleanAttribute });
  /**
   * Changes only the look of the bar, so it has no effect where no bar is drawn.
   */
  readonly isOverdue = input(false, { transform: booleanAttribute });
  /**
   * Used twice, as the label of the bar and as the term above the paid amount.
   */
  readonly paidText = input('common.repayment.paid');
  readonly leftText = input('common.repayment.left');
  readonly fullyPaidText = input('common.repayment.fully_paid');
}
