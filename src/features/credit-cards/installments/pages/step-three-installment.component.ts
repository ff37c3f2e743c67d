/*
 * Shows the result of a finished conversion and offers its document as a PDF. The purchase comes
 * from the stored response and the monthly amount from the option still held in the draft, so both
 * have to be in the facade before this page is constructed.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { InstallmentFacade } from '../installment.facade';

@Component({
  selector: 'app-step-three-installment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.creditCardInstallment.stepThree.heading"
      [rows]="rows"
      actionText="private.creditCardInstallment.stepThree.download"
      [isActionBusy]="pdf.isSharing()"
      (action)="pdf.share()"
      (done)="send('success')"
    />
  `,
})
export class StepThreeInstallmentComponent {
  private readonly facade = inject(InstallmentFacade);
  /**
   * May be undefined when there is no response; the description is then undefined and the date is
   * formatted from undefined.
   */
  private readonly purchase = this.facade.convertedInstallmentResponseData?.elegibleForInstallmentTransaction;

  protected readonly send = eventSender();
  /**
   * Built once and not recomputed, so later changes to the draft or the response don't show here.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.creditCards.details.description', value: this.purchase?.description },
    {
      label: 'private.creditCardInstallment.stepThree.subHeading',
      value: inject(Wording).date(this.purchase?.transactionDate),
    },
    {
      label: 'private.creditCardInstallment.stepTwo.installmentDetails.monthlyInstallmentAmount',
      value: this.facade.draft.selectedMonthlyInstallmentOption()?.option.monthlyAmount,
    },
  ];
  /**
   * The request is wrapped in a function so that building the page doesn't fetch the document; the
   * template calls share() when the button is pressed.
   */
  protected readonly pdf = sharedFile(
    () => this.facade.getInstallmentProgramsPDF(),
    'credit-card-transaction-installment.pdf',
    { folder: DOCUMENT_FOLDER },
  );
}
