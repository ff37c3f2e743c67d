import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { ReceiptSheetComponent } from '../files/receipt-sheet.component';
import type { SharedFile } from '../files/shared-file';
import type { DetailRow } from '../rows/detail-rows.component';
import { GenericResultPageComponent } from './generic-result-page.component';

/** Something is done: the few facts that are looked for first, and the whole receipt in a sheet. Further buttons go inside. */
@Component({
  selector: 'app-result-with-receipt',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, ReceiptSheetComponent],
  host: { '[attr.title]': 'null' },
  template: `
    <app-generic-result-page
      actionText="components.receipt.view"
      [actionTest]="receiptTest()"
      [title]="title()"
      [desc]="desc()"
      [params]="params()"
      [rows]="rows()"
      (action)="receipt.open()"
      (done)="done.emit()"
    >
      <ng-template #actionTemplate><ng-content /></ng-template>
    </app-generic-result-page>
    <app-receipt-sheet
      #receipt
      [heading]="receiptHeading()"
      [shareTest]="shareTest()"
      [rows]="receiptRows()"
      [file]="file()"
    />
  `,
})
export class ResultWithReceiptComponent {
  /** Title, description and their parameters are those of the result page. */
  readonly title = input.required<string>();
  readonly desc = input<string>();
  readonly params = input<Readonly<Record<string, string>>>({});
  readonly rows = input<readonly DetailRow[]>([]);
  readonly receiptRows = input.required<readonly DetailRow[]>();
  readonly receiptHeading = input('components.receipt.title');
  readonly file = input<SharedFile>();
  /** The `data-test` values of the button that opens the receipt, and of the one that shares it. */
  readonly receiptTest = input('view-receipt');
  readonly shareTest = input('share');

  readonly done = output();
}
