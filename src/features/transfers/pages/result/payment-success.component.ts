/*
 * Presents a finished payment and gives access to its receipt. The parent passes the full list of
 * receipt rows once; the page shows a short selection of them, and the receipt sheet gets them all
 * together with the file. The receipt button opens that sheet, and content projected by the parent
 * follows below the button. Done reports success to the active flow, which decides where to go.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { type SharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';

/** A transfer or a donation is done: the few words, its receipt, and further actions as content. Done sends "success". */
@Component({
  selector: 'app-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  host: { '[attr.title]': 'null' },
  template: `
    <app-generic-result-page [title]="title()" [desc]="desc()" [params]="params()" [rows]="keyRows()" (done)="done()">
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-receipt"
          [text]="receiptText() | translate"
          (execute)="receipt.open()"
        />
        <ng-content />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet #receipt shareTest="share" [rows]="rows()" [file]="file()" />
  `,
})
export class PaymentSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  readonly title = input.required<string>();
  readonly desc = input.required<string>();
  /**
   * Values for the placeholders in the texts; a caller whose texts have none can leave it out.
   */
  readonly params = input<Record<string, string>>({});
  readonly receiptText = input.required<string>();
  /** The whole receipt; the page itself shows the little that is looked for first. */
  readonly rows = input.required<readonly DetailRow[]>();
  readonly file = input.required<SharedFile>();

  /**
   * Matches by id, so a row without one never gets here. The order is that of the receipt and not
   * of this list: rows total, fee, from come out as total, from. An id that is absent from the
   * receipt is simply left out.
   */
  protected readonly keyRows = computed(() =>
    this.rows().filter(({ id = '' }) => ['from', 'reference', 'total'].includes(id)),
  );

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
