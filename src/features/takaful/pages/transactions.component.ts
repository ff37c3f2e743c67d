/*
 * Lists the payments of the contract that is selected in the facade. It loads the contract details
 * with a request of its own and turns their transactions into rows of date, amount and reference
 * number. The load is handed to the page component, and an empty list gives a notice in place of
 * the rows.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { TakafulFacade } from '../takaful.facade';
import { contractName } from './contract-name';

/** The payments into a contract. */
@Component({
  selector: 'app-takaful-transactions',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, MissingContentComponent, PageComponent],
  template: `
    <app-page heading="private.veltra_takaful.transactions.title" [lead]="name" [load]="details">
      @if (rows().length) {
        <app-detail-rows [rows]="rows()" />
      } @else {
        <app-missing-content
          icon="receipt"
          heading="private.veltra_takaful.transactions.labels.noTransaction"
          text="components.transactions.none_text"
        />
      }
    </app-page>
  `,
})
export class TakafulTransactionsComponent {
  private readonly wording = inject(Wording);
  private readonly facade = inject(TakafulFacade);
  /**
   * Taken once, at creation. With nothing selected, contractName falls back to an empty object and
   * gives an empty text.
   */
  protected readonly name = contractName(this.facade.selectedTakafulAccount);

  protected readonly details = pageLoad(() => this.facade.getContractDetails());
  /**
   * Details that are not there yet, or that come without transactions, count as an empty list, so
   * the template can read the length without a check.
   */
  protected readonly rows = computed(() =>
    (this.details.value()?.transactions ?? []).map(({ amount, date, referenceNumber }) => ({
      label: this.wording.date(date),
      value: amount,
      note: referenceNumber,
    })),
  );
}
