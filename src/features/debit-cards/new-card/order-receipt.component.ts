import { ChangeDetectionStrategy, Component, computed, inject, input, viewChild } from '@angular/core';

import type { Amount } from '#api/records/common/amount';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import type { SharedFile } from '#shared/files/shared-file';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

/** The receipt of a card's fee, with the balance that the account has afterwards. */
@Component({
  selector: 'app-order-receipt',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ReceiptSheetComponent],
  template: `<app-receipt-sheet [heading]="heading()" [rows]="rows()" [file]="file()" />`,
})
export class OrderReceiptComponent {
  private readonly wording = inject(Wording);
  private readonly sheet = viewChild.required(ReceiptSheetComponent);

  readonly heading = input.required<string>();
  readonly file = input.required<SharedFile>();
  readonly balance = input<Amount>();
  readonly date = input<string>();
  readonly reference = input<string>();

  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.newDebitCard.receipt.inputs.status', valueKey: 'private.newDebitCard.receipt.inputs.approved' },
    { label: 'private.newDebitCard.receipt.inputs.date', value: this.wording.dateTime(this.date()) },
    { id: 'balance', label: 'private.newDebitCard.receipt.inputs.balance', value: this.balance() ?? '-' },
    {
      label: 'private.newDebitCard.receipt.inputs.description',
      valueKey: 'private.newDebitCard.receipt.inputs.descriptionValue',
      params: { ref: this.reference() || '-' },
    },
  ]);

  open(): void {
    this.sheet().open();
  }
}
