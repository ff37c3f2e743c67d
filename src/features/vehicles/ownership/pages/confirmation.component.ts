import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateAutoLeaseManageAccount } from '#features/leases/leases.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { OwnershipRequestFacade } from '../ownership-request.facade';
import { transferFeeRows } from './transfer-rows';

/** The bank has the application. */
@Component({
  selector: 'app-auto-lease-ownership-transfer-confirmation-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.autoLeaseOwnershipTransfer.confirmation.successful.title"
      desc="private.autoLeaseOwnershipTransfer.confirmation.successful.description"
      [rows]="[reference]"
      (done)="onDone()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-receipt"
          [text]="'private.autoLeaseOwnershipTransfer.confirmation.successful.viewReceipt' | translate"
          (execute)="viewReceiptHub.open()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet #viewReceiptHub [rows]="receipt" [file]="pdf" />
  `,
})
export class AutoLeaseOwnershipTransferConfirmationViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OwnershipRequestFacade);
  private readonly confirmed = this.facade.draft.confirmed;

  protected readonly reference: DetailRow = {
    id: 'reference',
    label: 'private.vehicles.reference',
    value: this.confirmed?.siebelReference,
    copy: this.confirmed?.siebelReference,
  };
  protected readonly receipt = [this.reference, ...transferFeeRows(this.confirmed?.feesDto)];
  protected readonly pdf = sharedFile(() => this.facade.getPdfTransaction(), 'sharingReceipt.pdf');

  protected onDone(): void {
    this.activeFlow.sendEvent({ name: privateAutoLeaseManageAccount.steps.main });
  }
}
