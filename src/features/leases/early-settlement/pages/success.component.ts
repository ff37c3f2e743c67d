/*
 * Closes the flow with either the Sadad quote or the confirmation of a filed request, depending on
 * the draft's `successType`. The fields are worked out once, at creation, so the submit must have
 * updated the draft before this step opens. From the draft's record come the request number and
 * the rows; the kind of payer selects the wording. The receipt is fetched through the facade.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { EarlySettlementFacade } from '../early-settlement.facade';
import { settlementRows } from '../settlement-rows';
import { SettlementQuoteComponent } from './quote.component';

/**
 * Two wordings for each kind of payer: the one with a number contains `{{number}}`, the other
 * leaves that sentence out.
 */
const PAID_FROM_ACCOUNT = {
  withNumber: 'private.earlySettlement.request_success.subtitle_orla_customer',
  withoutNumber: 'private.earlySettlement.request_success.subtitle_orla_customer_unnumbered',
};
const PAID_THROUGH_SADAD = {
  withNumber: 'private.earlySettlement.request_success.subtitle_non_orla_customer',
  withoutNumber: 'private.earlySettlement.request_success.subtitle_non_orla_customer_unnumbered',
};

/** The step has two faces: the quote that waits for its payment, and the request that is filed. */
@Component({
  selector: 'app-early-settlement-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, ReceiptSheetComponent, SettlementQuoteComponent],
  templateUrl: './success.component.html',
})
export class EarlySettlementSuccessViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EarlySettlementFacade);
  private readonly draft = this.facade.draft;
  /**
   * What was filed in this run comes first, otherwise the earlier figures. Initializers run from
   * top to bottom, so this must stay above the fields that read it.
   */
  private readonly settlement = this.draft.record;

  /**
   * A new draft starts as `quotedSuccess`, so the quote is what shows unless the draft has been
   * moved on explicitly.
   */
  protected readonly isFiled = this.draft.successType === 'earlySettlementSuccess';
  private readonly number = this.settlement?.siebelReference ?? '';
  private readonly subtitles = this.draft.isORLACustomer ? PAID_FROM_ACCOUNT : PAID_THROUGH_SADAD;
  /**
   * An empty number selects the text without a placeholder; otherwise the customer would read
   * "Your request number is" with nothing after it.
   */
  protected readonly subtitle = this.number ? this.subtitles.withNumber : this.subtitles.withoutNumber;
  protected readonly params = { number: this.number };
  /**
   * The review builds its rows with the same function but from the first figures; here they come
   * from the record, so a newly filed settlement shows the values in the bank's answer.
   */
  protected readonly rows = settlementRows(this.draft, this.draft.record);
  /**
   * The request is wrapped in a function, so creating the page does not itself call for the PDF.
   */
  protected readonly pdf = sharedFile(() => this.facade.getPdfTransaction(), 'EarlySettlementReceipt.pdf');

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
