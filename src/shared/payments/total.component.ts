/*
 * Stacks a label, an optional note and a large amount. Label and note each stand in a `bdi`, so
 * that a name in Arabic or Latin script does not reorder the text around it, and `&ngsp;` keeps a
 * blank between the parts when the template's whitespace is removed.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';

import { AmountComponent } from '../money/amount.component';

/** The sum that a page or a receipt is about, below what it is for. */
@Component({
  selector: 'app-total',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, LabelPipe],
  template: `
    <bdi class="label" [attr.data-test]="labelTest()">{{ label() | label }}</bdi>&ngsp;
    @if (note(); as note) {
      <bdi class="note">{{ note }}</bdi>&ngsp;
    }
    <app-amount [attr.data-test]="amountTest()" [amount]="amount()" />
  `,
  styles: `
    :host {
      display: grid;
      justify-items: start;
      overflow-wrap: anywhere;
    }

    .label {
      font-weight: 500;
    }

    .note {
      color: var(--ink-600);
      font-size: var(--text-s);
    }

    app-amount {
      margin-block-start: var(--space-1);
      font-size: var(--text-3xl);
      font-weight: 500;
      letter-spacing: -0.02em;
    }
  `,
})
export class TotalComponent {
  /**
   * Needs just these two fields, so a sum that was read from a text will do as well as a full
   * `Amount`.
   */
  readonly amount = input<Pick<Amount, 'display' | 'currency'>>();
  /**
   * A key or a finished text: a review puts the payee's name here.
   */
  readonly label = input('components.payments.total');
  /** A smaller line below the label. */
  readonly note = input<string | null>();
  /**
   * While this is undefined, the label gets no `data-test` attribute at all.
   */
  readonly labelTest = input<string>();
  readonly amountTest = input('total');
}
