/*
 * Confirms the deletion of payer IDs and offers a receipt in a sheet and as a PDF. The payers come
 * from the selection that the facade still holds, and they are turned into one receipt section
 * each. The number of sections also drives the counted wording of title and description, so the
 * selection has to survive until this page is created.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { type PaymentFacts, PaymentFactsComponent } from '#shared/payments/payment-facts.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { EsalFacade } from '../../esal.facade';

/** The payer IDs are deleted. */
@Component({
  selector: 'app-payer-id-maintenance-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CountedPipe, GenericResultPageComponent, PaymentFactsComponent, ReceiptSheetComponent],
  template: `
    <app-generic-result-page
      [title]="'private.esal.payerIdMaintenanceSuccess.title' | counted: facts.sections.length"
      [desc]="'private.esal.payerIdMaintenanceSuccess.subtitle' | counted: facts.sections.length"
      actionText="components.receipt.view"
      actionTest="view-receipt"
      (action)="sheet.open()"
      (done)="done()"
    />
    <app-receipt-sheet #sheet heading="private.esal.payerIdMaintenanceSuccess.hub.title" [rows]="[]" [file]="pdf">
      <app-payer-id-maintenance-receipt-hub [facts]="facts" />
    </app-receipt-sheet>
  `,
})
export class PayerIdMaintenanceSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EsalFacade);
  private readonly translate = inject(TranslateService);

  /**
   * The request is passed as a function, so sharedFile decides when it is made.
   */
  protected readonly pdf = sharedFile(() => this.facade.getPayerPdf(), 'payer-id-maintenance-receipt.pdf');
  /**
   * Built once, when the page is created: later changes to the facade's selection don't reach the
   * receipt. The index starts at 0 and the place at 1, so two payers are titled with places 1 and
   * 2. The titles are translated here because they need that parameter, while the row labels stay
   * translation keys.
   */
  protected readonly facts: PaymentFacts = {
    sections: this.facade.selectedPayers.map(({ payerId, shortName }, index) => ({
      title: this.translate.instant('private.esal.payerIdMaintenanceSuccess.hub.payer', { place: index + 1 }),
      rows: [
        { label: 'private.esal.payerIdMaintenanceSuccess.hub.shortName', value: shortName },
        { label: 'private.esal.payerIdMaintenanceSuccess.hub.payerId', value: payerId },
      ],
    })),
  };

  /**
   * The success event carries no payload. What follows it is up to the flow.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
