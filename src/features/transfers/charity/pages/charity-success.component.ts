/*
 * Shows the outcome of a donation with its key rows, the full receipt rows and a PDF. The draft
 * supplies what the customer chose, and the facade's record supplies the date and the reference
 * from the bank's answer. Both are read once at creation, so the donation must have been answered
 * before the page opens.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import { LoginFacade } from '#shared/session/login.facade';
import { friendlyName } from '#shared/wording/friendly-name';
import { Wording } from '#shared/wording/wording';

import { keyRows } from '../../transfer-rows';
import { CharityFacade } from '../charity.facade';
import { charityName, donationRows } from '../donation-rows';

/** Thanks the customer. */
@Component({
  selector: 'app-charity-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      [title]="
        params.value ? 'private.charity.charitySuccess.title' : 'private.charity.charitySuccess.titleWithoutName'
      "
      [desc]="draft.schedule() ? 'private.charity.charitySuccess.scheduled' : 'private.charity.charitySuccess.subTitle'"
      [params]="params"
      [rows]="keyRows"
      [receiptRows]="rows"
      [file]="pdf"
      (done)="send('success')"
    />
  `,
})
export class CharitySuccessComponent {
  private readonly facade = inject(CharityFacade);
  private readonly wording = inject(Wording);
  protected readonly send = eventSender();
  protected readonly draft = this.facade.draft;

  /**
   * `value` is the customer's first name in a friendly form. It also picks the title: when it is
   * empty, the template uses the one without a name.
   */
  protected readonly params = {
    value: friendlyName(inject(LoginFacade).userDataResponse.value?.firstName),
    amount: this.wording.money(this.draft.selectedAmount),
    name: charityName(this.draft),
  };
  /**
   * Needs `draft`, `wording` and `facade`, which therefore stand above it. The date and the
   * reference come between the schedule and the total.
   */
  protected readonly rows = donationRows(this.draft, [
    {
      id: 'date',
      label: 'private.charity.charityReceipt.charityDate',
      value: this.wording.date(this.facade.record?.timestamp),
    },
    { id: 'reference', label: 'private.transfers.transferReceipt.reference', value: this.facade.record?.journalId },
  ]);
  /**
   * Derived from the finished rows, so it has to follow them. The call goes to the imported
   * function, not to this field.
   */
  protected readonly keyRows = keyRows(this.rows);
  /**
   * The request is wrapped in a function, so creating the page doesn't itself call for the PDF.
   */
  protected readonly pdf = sharedFile(() => this.facade.getDonationPdfReceipt(), 'donation-receipt.pdf');
}
