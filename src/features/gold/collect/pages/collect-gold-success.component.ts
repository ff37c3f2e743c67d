/*
 * Shows the outcome of a collection and offers its receipt. The details are loaded when the page
 * opens, and the rows are computed from them or from the stored confirmation, so they renew
 * themselves when the details arrive. The receipt repeats the rows of the page and puts account,
 * weight and fees before them.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { pageLoad } from '#shared/page/page-load';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { privateCollectGold } from '../../gold.flow-names';
import { GoldAccountFacade } from '../../gold-account.facade';
import { branchWithId, CollectGoldFacade } from '../collect-gold.facade';
import { branchRow, collectionRows } from '../collection-rows';

/** Where and when the gold waits. */
@Component({
  selector: 'app-collect-gold-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      title="private.collectGold.success.title"
      desc="private.collectGold.success.description"
      [rows]="rows()"
      [receiptRows]="receiptRows()"
      [file]="pdf"
      (done)="done()"
    />
  `,
})
export class CollectGoldSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(CollectGoldFacade);
  private readonly gold = inject(GoldAccountFacade);
  private readonly wording = inject(Wording);
  /**
   * The id comes from the stored collection, so confirmCollectGold must have succeeded before this
   * page opens.
   */
  private readonly details = pageLoad(() => this.facade.getTransactionDetails());
  /** The confirmation stands in until the details have come, and when they don't. */
  private readonly collection = computed(() => this.details.value() ?? this.facade.collectGoldResponse);

  /**
   * The collection brings its own list of branches, in which branchId 12 finds the one written as
   * "0012". If nothing fits there, the branch chosen on the apply page is shown. The date range
   * gets its text only when both dates are known, so it never appears with one end open.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const { branchId, deliveryDate, deliveryExpiryDate, goldBranches, referenceNumber } = this.collection() ?? {};
    return [
      branchRow(branchWithId(goldBranches, branchId) ?? this.facade.selectedBranch),
      {
        id: 'dates',
        label: 'private.collectGold.confirm.date',
        valueKey: deliveryDate && deliveryExpiryDate && 'private.collectGold.confirm.dateRange',
        params: { from: this.wording.date(deliveryDate), to: this.wording.date(deliveryExpiryDate) },
      },
      { label: 'private.sellGold.sellGoldReceipt.reference', value: referenceNumber },
    ];
  });
  /**
   * Weight and fee are read from the collection and not from the choices, so the receipt states
   * what the bank has answered.
   */
  protected readonly receiptRows = computed((): DetailRow[] => [
    { label: 'private.collectGold.confirm.from', value: accountNumber(this.gold.selectedGoldAccount?.number) },
    ...collectionRows(this.gold, this.collection()?.weight?.value, this.collection()?.fee),
    ...this.rows(),
  ]);
  /**
   * Passed as a function, which reads the id of the collection at the moment it is called.
   */
  protected readonly pdf = sharedFile(() => this.facade.getCollectGoldTransactionPDF(), 'collect-gold-receipt.pdf', {
    folder: DOCUMENT_FOLDER,
  });

  /**
   * The flow's successProcess receives this event and ends the flow.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: privateCollectGold.events.done });
  }
}
