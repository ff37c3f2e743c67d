import { booleanAttribute, ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';

import { AmountComponent } from '../money/amount.component';
import { sumInText } from '../money/money';
import { breakable } from '../wording/breakable';
import { CopyButtonComponent } from './copy-button.component';

type Sum = Pick<Amount, 'display' | 'currency'>;

/** One fact of a review, a receipt or a result. A row without a value, or without what its text names, is left out. */
export interface DetailRow {
  /** A text key or a finished text. */
  readonly label: string;
  /** Shown as it is, a sum with its currency. */
  readonly value?: string | number | Sum | null;
  /** In place of `value`: a text key, filled with `params`. */
  readonly valueKey?: string | null;
  readonly params?: object;
  /** A smaller line below the value, such as an account's number below its name: a text key or a finished text. */
  readonly note?: string | null;
  /** Adds a button that copies this text. */
  readonly copy?: string;
  /** Sets the row off as the sum of those above it. A review begins with it. */
  readonly isTotal?: boolean;
  /** Names who or what is paid, above the total of a review. Its value is a text. */
  readonly isPayee?: boolean;
  /** Gives the row the `data-test` value `row-<id>`. */
  readonly id?: string;
}

/** Facts on a card, each with its name. Numbers in groups keep their order in Arabic. */
@Component({
  selector: 'app-detail-rows',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, CopyButtonComponent, LabelPipe],
  host: { '[class.card]': '!plain()', '[hidden]': '!shown().length' },
  template: `
    <dl>
      @for (row of shown(); track $index) {
        <div [class.total]="row.isTotal" [attr.data-test]="row.id ? 'row-' + row.id : null">
          <dt>{{ row.label | label }}</dt>
          <dd>
            @if (row.text; as text) {
              @if (sumInText(text); as sum) {
                <app-amount [amount]="sum" />
              } @else {
                {{ text }}
              }
            } @else if (row.sum; as sum) {
              <app-amount [amount]="sum" />
            } @else {
              <bdi>{{ row.value }}</bdi>
            }
            @if (row.copy; as text) {
              <app-copy-button [text]="text" [name]="row.label | label" />
            }
            @if (row.note; as note) {
              <small
                ><bdi>{{ note | label }}</bdi></small
              >
            }
          </dd>
        </div>
      }
    </dl>
  `,
  styleUrl: './detail-rows.component.scss',
})
export class DetailRowsComponent {
  readonly rows = input.required<readonly DetailRow[]>();
  /** Leaves the card away, for rows in a sheet or on a card of their own. */
  readonly plain = input(false, { transform: booleanAttribute });

  private readonly translate = inject(TranslateService);

  protected readonly sumInText = sumInText;
  protected readonly shown = computed(() =>
    this.rows()
      .map((row) => ({
        ...row,
        value: typeof row.value === 'string' ? breakable(row.value) : row.value,
        text: row.valueKey && (this.translate.instant(row.valueKey, row.params) as string),
        note: row.note && breakable(row.note),
        sum: sumOfRow(row),
      }))
      .filter(({ text, value, valueKey }) => (valueKey ? !!text : hasValue(value))),
  );
}

export function sumOfRow({ value }: DetailRow): Sum | undefined {
  return (typeof value === 'object' && value) || undefined;
}

function hasValue(value: DetailRow['value']): boolean {
  return value === 0 || !!(typeof value === 'object' ? value?.display : value);
}
