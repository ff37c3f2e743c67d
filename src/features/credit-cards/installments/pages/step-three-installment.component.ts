import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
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
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.creditCardInstallment.stepThree.heading"
      [rows]="rows"
      (done)="send('success')"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="result-action"
          [disabled]="pdf.isSharing()"
          [text]="'private.creditCardInstallment.stepThree.download' | translate"
          (execute)="pdf.share()"
        />
      </ng-template>
    </app-generic-result-page>
  `,
})
export class StepThreeInstallmentComponent {
  private readonly facade = inject(InstallmentFacade);
  private readonly purchase = this.facade.convertedInstallmentResponseData?.elegibleForInstallmentTransaction;

  protected readonly send = eventSender();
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
  protected readonly pdf = sharedFile(
    () => this.facade.getInstallmentProgramsPDF(),
    'credit-card-transaction-installment.pdf',
    { folder: DOCUMENT_FOLDER },
  );
}
