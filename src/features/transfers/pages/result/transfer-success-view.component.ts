/*
 * Reports that the transfer was sent or the standing order set up, with the key facts, the receipt
 * and a way to start another transfer. The schedule in the draft decides between the two wordings.
 * Title, lines and rows are all taken once from the facade and its draft when the view is created,
 * so the draft must still hold the transfer at that moment.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { escapeMarkup } from '#core/ui/markup';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import { writeBankDay } from '#shared/wording/bank-day';
import { Wording } from '#shared/wording/wording';

import { nameOrNumberOf } from '../../beneficiary-facts';
import { TransferDraft } from '../../transfer-draft';
import { keyRows, receiptRows } from '../../transfer-rows';
import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';

/** The money is sent, or the standing order is set up. */
@Component({
  selector: 'app-transfer-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, ResultWithReceiptComponent, TranslatePipe],
  template: `
    <app-result-with-receipt
      [title]="title"
      [desc]="lines"
      [rows]="keyRows"
      [receiptRows]="rows"
      [file]="pdf"
      (done)="send('success')"
    >
      <qui-button
        type="full"
        typeStyle="tertiary"
        data-test="another"
        [text]="'private.transfers.transferSuccess.makeAnotherTransfer' | translate"
        (execute)="send('amountPage')"
      />
    </app-result-with-receipt>
  `,
})
export class TransferSuccessViewComponent {
  private readonly facade = inject(TransfersFacade);

  protected readonly send = eventSender(privateTransfers);

  protected readonly title = this.facade.draft.schedule()
    ? 'private.transfers.scheduleTransferSuccess.title'
    : 'private.transfers.transferSuccess.title';
  protected readonly lines = successLines(this.facade.draft);
  protected readonly rows = receiptRows(this.facade);
  /**
   * A selection from the full receipt rows, which have to be initialised first because fields are
   * set in the order they are declared.
   */
  protected readonly keyRows = keyRows(this.rows);
  /**
   * The receipt request is handed over as a function, so creating the view doesn't call it here.
   */
  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), 'transfer-receipt.pdf');
}

/**
 * The default parameters call inject, so this works only where injection is allowed, such as a
 * field initialiser; called later, from an event handler, it would throw.
 */
function successLines(draft: TransferDraft, translate = inject(TranslateService), wording = inject(Wording)): string {
  const schedule = draft.schedule();
  // The dates are undefined for a one-off transfer, whose texts don't come from the schedule keys.
  // An empty name or number is passed as undefined too.
  const params = {
    value: wording.money(draft.paymentAmount()),
    account: nameOrNumberOf(draft.selectedBeneficiary()) || undefined,
    startDate: schedule && wording.date(writeBankDay(schedule.transferDate)),
    endDate: schedule && wording.date(writeBankDay(schedule.lastTransferDate)),
  };
  const keys = schedule
    ? [
        'private.transfers.scheduleTransferSuccess.subTitleLine1',
        'private.transfers.scheduleTransferSuccess.subTitleLine2',
      ]
    : ['private.transfers.transferSuccess.subTitleLine1', 'private.transfers.transferSuccess.subTitleLine2'];
  // Escaping comes after translation, when the beneficiary's name is already in the text, so
  // markup inside a name shows as plain characters. The line break is added afterwards, or it
  // would be escaped as well.
  const lines = keys.map((key) => escapeMarkup(translate.instant(key, params)));
  // A line translated to an empty text is dropped, so a single remaining line carries no stray
  // break.
  return lines.filter(Boolean).join('<br>');
}
