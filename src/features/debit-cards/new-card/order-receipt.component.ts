import { ChangeDetectionStrategy, Component, computed, inject, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import type { SharedFile } from '#shared/files/shared-file';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { newCardTexts } from './order-texts';

/** The receipt of a card's fee, with the balance that the account has afterwards, where it is known which one has paid. */
@Component({
  selector: 'app-order-receipt',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-receipt-sheet [heading]="heading()" [rows]="rows()" [file]="file()">
      <p>{{ note() | translate }}</p>
      @if (canSave()) {
        <qui-button
          type="full"
          typeStyle="secondary"
          leftIcon="bookmark"
          data-test="receipt-save"
          [disabled]="file().isSharing()"
          [text]="'private.cards.saveReceipt' | translate"
          (execute)="file().share()"
        />
      }
    </app-receipt-sheet>
  `,
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class OrderReceiptComponent {
  private readonly wording = inject(Wording);
  private readonly sheet = viewChild.required(ReceiptSheetComponent);

  readonly heading = input.required<string>();
  readonly note = input.required<string>();
  readonly texts = input(newCardTexts.receipt);
  /** The phone's share sheet does the saving, too. */
  readonly canSave = input(false);
  readonly file = input.required<SharedFile>();
  readonly balance = input<Amount>();
  readonly date = input<string>();
  readonly reference = input<string>();

  protected readonly rows = computed((): DetailRow[] => {
    const texts = this.texts();
    return [
      { label: texts.status, valueKey: texts.approved },
      { label: 'private.newDebitCard.receipt.inputs.date', value: this.wording.dateTime(this.date()) },
      { id: 'balance', label: texts.balance, value: this.balance() },
      { label: texts.description, valueKey: texts.descriptionValue, params: { ref: this.reference() || '-' } },
    ];
  });

  open(): void {
    this.sheet().open();
  }
}
