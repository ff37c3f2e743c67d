import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';

import { sumInText } from '../money/money';
import { type DetailRow, DetailRowsComponent, sumOfRow } from '../rows/detail-rows.component';
import { breakable } from '../wording/breakable';
import { TotalComponent } from './total.component';

/**
 * The facts of a payment before it is made: who or what is paid and how much, in large type, then what pays, then the
 * rest. They are the rows that the receipt shows, too; here those marked as payee and as total lead. The field that
 * chooses what pays is placed inside.
 */
@Component({
  selector: 'app-review-facts',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, LabelPipe, TotalComponent, TranslatePipe],
  template: `
    @let total = this.total();
    @let text = total?.valueKey;
    @let sumOfText = text ? sumInText(text | translate) : undefined;
    @let sum = (total && sumOfRow(total)) ?? sumOfText;
    @if (sum) {
      <app-total
        [label]="'' + (payee()?.value || payee()?.valueKey || total?.label)"
        [note]="breakable(payee()?.note ?? undefined)"
        [amount]="sum"
        [labelTest]="testOf(payee())"
        [amountTest]="testOf(total) ?? 'total'"
      />
      @if (total?.note; as note) {
        <p>{{ note | label }}</p>
      }
    }
    <ng-content />
    <app-detail-rows [rows]="sum ? others() : rows()" />
  `,
  styles: ':host { display: contents; }',
})
export class ReviewFactsComponent {
  readonly rows = input.required<readonly DetailRow[]>();

  protected readonly total = computed(() => this.rows().find((row) => row.isTotal));
  protected readonly payee = computed(() => this.rows().find((row) => row.isPayee));
  protected readonly others = computed(() => this.rows().filter((row) => row !== this.total() && row !== this.payee()));
  protected readonly breakable = breakable;
  protected readonly sumInText = sumInText;
  protected readonly sumOfRow = sumOfRow;
  protected readonly testOf = (row?: DetailRow) => row?.id && `row-${row.id}`;
}
