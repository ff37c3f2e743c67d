import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';

import { type DetailRow, DetailRowsComponent } from '../rows/detail-rows.component';
import { TotalComponent } from './total.component';

/** What there is to know about one payment. Titles are keys or finished texts. */
export interface PaymentFacts {
  readonly title?: string;
  readonly amount?: Amount;
  readonly sections: readonly { readonly title?: string; readonly rows: readonly DetailRow[] }[];
}

/** A payment in a sheet: whom and how much, then its facts. Buttons go inside. */
@Component({
  selector: 'app-payment-facts, app-esal-item-hub, app-payer-id-maintenance-receipt-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, LabelPipe, TotalComponent],
  template: `
    <div class="content">
      @if (facts().title || facts().amount) {
        <app-total [label]="facts().title || 'components.payments.total'" [amount]="facts().amount" />
      }
      @for (section of facts().sections; track $index) {
        @if (section.title; as title) {
          <h3>{{ title | label }}</h3>
        }
        <app-detail-rows plain [rows]="section.rows" />
      }
      <ng-content />
    </div>
  `,
  styleUrl: './sheet-content.scss',
})
export class PaymentFactsComponent {
  readonly facts = input.required<PaymentFacts>();
}
