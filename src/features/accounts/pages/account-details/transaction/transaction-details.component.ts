import { ChangeDetectionStrategy, Component, type ElementRef, input, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import { QuiCustomViewerFieldModule } from '#kit/forms/viewer-fields/custom-viewer-field.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AmountComponent } from '#shared/money/amount.component';
import { BankDatePipe } from '#shared/wording/wording.pipes';

/** Everything about one transaction, and what can be done about it. */
@Component({
  selector: 'app-transaction-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    BankDatePipe,
    QuiCustomViewerFieldModule,
    QuiIconsModule,
    QuiTextViewerFieldModule,
    TranslatePipe,
  ],
  templateUrl: './transaction-details.component.html',
  styleUrl: '../details.scss',
})
export class TransactionDetailsComponent {
  private readonly noteButton = viewChild.required<ElementRef<HTMLElement>>('noteButton');

  readonly transaction = input.required<AccountTransaction>();
  /** The customer's own words for it. */
  readonly note = input<string>();
  readonly canBeCancelled = input(false);

  readonly editNote = output();
  readonly reportIncident = output();
  readonly cancelTransfer = output();

  focusNote(): void {
    this.noteButton().nativeElement.focus({ preventScroll: true });
  }
}
