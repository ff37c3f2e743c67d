/*
 * Passes a contract's paid and remaining amounts to the repayment display, along with the paid
 * share in per cent. The share is computed from the contract input and follows it when another
 * contract is set.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

import { TakafulAccount } from '#api/records/takaful/policies';
import { RepaymentComponent } from '#shared/money/repayment.component';

/** How much of a contract is paid, and how much is left. */
@Component({
  selector: 'app-takaful-progress',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [RepaymentComponent],
  template: `
    <app-repayment
      [paidText]="paidText()"
      [leftText]="leftText()"
      [paid]="contract().alreadyPaidAmount"
      [left]="contract().remainingAmount"
      [progress]="progress()"
    />
  `,
  styles: ':host { display: block; }',
})
export class TakafulProgressComponent {
  readonly contract = input.required<TakafulAccount>();
  /**
   * Both texts default to the dashboard's wording, and the details page replaces them with its
   * own.
   */
  readonly paidText = input('private.dashboard.veltra_takaful.labels.alreadyPaid');
  readonly leftText = input('private.dashboard.veltra_takaful.labels.stillLeft');

  /**
   * With 1 paid and 3 left the result is 1 / 4 * 100 = 25. If either amount is missing there is no
   * share to show, so it is undefined and not 0.
   */
  protected readonly progress = computed(() => {
    const [paid, left] = [this.contract().alreadyPaidAmount?.value, this.contract().remainingAmount?.value];
    if (paid === undefined || left === undefined) return undefined;
    // A paid amount of 0 is returned as it is, which avoids 0 / 0, and so NaN, when nothing is
    // left either.
    return paid && (paid / (paid + left)) * 100;
  });
}
