/*
 * Puts a card face above a list of sample transactions in a public shell, with one more spending
 * row under a July heading. What it shows comes from constants in the parts folder or literals in
 * the template, so the component takes no input and keeps no changing state of its own.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { CardFaceComponent } from '../parts/card-face.component';
import { backItem, PageHeaderComponent } from '../parts/page-header.component';
import { listItems, spending } from '../parts/sample-transactions';
import { TransactionRowComponent } from '../parts/transaction-row.component';

/** A card with its transactions. */
@Component({
  selector: 'app-page-07e-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardFaceComponent,
    PageHeaderComponent,
    QuiSeparatorModule,
    QuiShellModule,
    TransactionRowComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page07e" center="playground.page.card-name" [left]="back" />
      </ng-template>
      <app-card-face layout="C" image="assets/images/cards/bkg-claw-greenmate.png" [hasLogos]="true" />
      <qui-separator type="empty" />
      @for (row of listItems; track row) {
        <app-transaction-row [row]="row" />
      }
      <qui-separator type="empty" />
      <h6>{{ 'playground.page.july' | translate }}</h6>
      <app-transaction-row [row]="spending" />
    </qui-shell-container>
  `,
})
export class Page07eExampleComponent {
  protected readonly back = backItem;
  /**
   * Exposed as a field because a template reaches members of its class, not the module's imports.
   * The loop tracks each row by its own value, so the same entry listed twice would give duplicate
   * keys.
   */
  protected readonly listItems = listItems;
  protected readonly spending = spending;
}
