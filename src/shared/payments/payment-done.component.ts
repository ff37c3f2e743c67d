/*
 * Shows the result page after a payment, with a button for the receipt placed in its action
 * template. It keeps no state and goes nowhere by itself: both buttons only emit, and the parent
 * decides what follows.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

import { GenericResultPageComponent } from '../results/generic-result-page.component';
import { type DetailRow } from '../rows/detail-rows.component';

/** Everything is paid: the result page with the way to its receipts. Texts are keys. */
@Component({
  selector: 'app-payment-done',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page [title]="heading()" [desc]="lead()" [rows]="rows()" (done)="done.emit()">
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-receipt"
          [text]="receiptText() | translate"
          (execute)="viewReceipt.emit()"
        />
      </ng-template>
    </app-generic-result-page>
  `,
  styles: ':host { display: block; block-size: 100%; }',
})
export class PaymentDoneComponent {
  readonly heading = input.required<string>();
  readonly lead = input<string>();
  readonly rows = input<readonly DetailRow[]>([]);
  /**
   * Translated here for the button, while `heading` and `lead` are handed to the result page as
   * they come.
   */
  readonly receiptText = input('private.somePaymentsFailed.buttons.viewReceipt');

  readonly viewReceipt = output();
  /**
   * Passes on the result page's own `done`; asking for the receipt doesn't emit it.
   */
  readonly done = output();
}
