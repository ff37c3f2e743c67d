/*
 * Shows the due date of the next instalment and the end of the lease, with the number of days and
 * a colour class for urgency. Both entries are computed from the details, and the thresholds come
 * from the lease figures.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { AlAssetDetails } from '#api/records/leases/auto-leases';
import { DayWording } from '#shared/wording/day-wording';
import { Wording } from '#shared/wording/wording';

import { urgencyOf, WARNING_DAYS } from '../lease-figures';

/** When the next instalment is due and when the lease ends, each with the days until then. */
@Component({
  selector: 'app-lease-dates',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  template: `
    @for (entry of entries(); track entry.id) {
      <p [attr.data-test]="'date-' + entry.id">
        <small>{{ entry.label | translate }}</small>
        <strong>{{ entry.date }}</strong>
        <small [class]="entry.urgency">{{ entry.count }}</small>
      </p>
    }
  `,
  styleUrl: './lease-dates.component.scss',
})
export class LeaseDatesComponent {
  private readonly days = inject(DayWording);
  private readonly wording = inject(Wording);

  readonly details = input.required<AlAssetDetails>();
  /** A paid-off lease has nothing left that could be late. */
  readonly isFullyPaid = input(false);

  /**
   * Computed again when the details or the paid-off flag change. An entry whose worded date is
   * empty is left out.
   */
  protected readonly entries = computed(() => {
    const { installmentDueDate, installmentDueDateDays, maturityDate, maturityDateDays } = this.details();
    return [
      {
        label: 'private.autoLeaseManageAccount.leaseDetails.installmentDue',
        ...this.entry('installment', installmentDueDate, installmentDueDateDays),
      },
      {
        label: 'private.autoLeaseManageAccount.leaseDetails.maturity',
        ...this.entry('maturity', maturityDate, maturityDateDays),
      },
    ].filter(({ date }) => date);
  });

  /**
   * The sign of the days selects the text and the count shows them without it: -3 gives the
   * wording for passed days with 3, and the urgency passed. For maturity, 4 days give near, since
   * the limit is 5.
   */
  private entry(id: keyof typeof WARNING_DAYS, date: string | undefined, days = 0) {
    const key =
      days < 0
        ? 'private.autoLeaseManageAccount.leaseDetails.installment_due_date_days.pass_days'
        : 'private.autoLeaseManageAccount.leaseDetails.installment_due_date_days.days';
    // Zero days, which is also the default when the bank sends none, shows no count.
    const count = days ? this.wording.counted(key, Math.abs(days), { days: Math.abs(days) }) : '';
    const urgency = this.isFullyPaid() ? 'far' : urgencyOf(days, WARNING_DAYS[id]);
    return { id, count, date: this.days.day(date), urgency };
  }
}
