/*
 * Lists the statements of the selected card page by page and hands out the chosen one as a file.
 * Once `current` has the card, the list starts over, and it asks for more when its end is reached.
 * A tap on a statement stores it in `chosen` and opens the sheet of formats, and the format picked
 * there starts the sharing. Loading, failure and an empty result each have their own display below
 * the rows, so statements already shown stay in place when a further page fails.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardEStatements } from '#api/records/credit-cards/statements';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { StatementListComponent } from '#shared/files/statement-list.component';
import type { MenuRow } from '#shared/menu/menu-list.component';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { PageComponent } from '#shared/page/page.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { LongList } from '#shared/transactions/long-list';
import { RowsSkeletonComponent } from '#shared/transactions/rows-skeleton.component';

import { CreditCardsFacade, type StatementFormat } from '../../credit-cards.facade';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { currentCard } from '../current-card';

/**
 * Each id is the format itself: the sheet emits it, and it goes unchanged to the facade and into
 * the choice of file name.
 */
const formats: readonly MenuRow<StatementFormat>[] = [
  { id: 'pdf', icon: 'file-pdf', text: 'private.creditCards.estatements.pdf' },
  { id: 'xls', icon: 'file-text', text: 'private.creditCards.estatements.xls' },
];

/** The monthly statements of the selected card, each as a file to keep or to send. */
@Component({
  selector: 'app-credit-card-estatements-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CreditCardSummaryComponent,
    MissingContentComponent,
    OptionsSheetComponent,
    PageComponent,
    RowsSkeletonComponent,
    StatementListComponent,
  ],
  template: `
    <app-page
      heading="private.creditCards.estatements.title"
      failedText="private.creditCards.estatements.failed"
      [load]="current"
    >
      @if (current.value(); as card) {
        <app-credit-card-summary [card]="card" />
      }
      <app-statement-list
        dateText="private.creditCards.estatements.statement_date"
        downloadText="private.creditCards.estatements.download"
        [statements]="list.rows()"
        [isBusy]="file.isSharing()"
        (endReached)="list.loadMore()"
        (chosen)="chosen = $event; download.open()"
      />
      @if (list.isLoading()) {
        <app-rows-skeleton />
      } @else if (list.failed()) {
        <app-missing-content
          hasFailed
          heading="private.creditCards.estatements.failed"
          actionText="common.retry"
          (action)="list.retry()"
        />
      } @else if (!list.rows().length) {
        <app-missing-content
          icon="file-text"
          heading="private.creditCards.estatements.none"
          text="private.creditCards.estatements.noneText"
        />
      }
    </app-page>
    <app-options-sheet
      #download
      heading="private.creditCards.estatements.downloadAs"
      testPrefix="statement-as-"
      [options]="formats"
      (chosen)="file.share($event)"
    />
  `,
})
export class CreditCardEstatementsViewComponent {
  private readonly facade = inject(CreditCardsFacade);

  protected readonly formats = formats;
  /**
   * Set just before the sheet opens, so there is a statement by the time a format is picked; the
   * cast below relies on this order.
   */
  protected chosen?: CardEStatements;
  protected readonly list = new LongList<CardEStatements>({
    load: (page) => this.facade.getEstatements(page),
    // `cacheIndex` serves as the key by which the list tells one statement from another.
    keyOf: ({ cacheIndex }) => cacheIndex,
  });
  /**
   * `getEstatements` is given only a page, so the card must come from the facade, and the list
   * therefore waits until that card has been loaded. If the bank no longer has it, the customer is
   * sent to the list of cards and this restart doesn't happen.
   */
  protected readonly current = currentCard(() => this.list.restart());
  /**
   * Both functions receive the format that was picked: `xls` fetches the chosen statement in that
   * format and names it `e-statement.xls`. The name holds no month, so it is the same for all
   * statements of one format. While `isSharing()` is true, the list is shown as busy.
   */
  protected readonly file = sharedFile(
    (format: StatementFormat) => this.facade.getEstatementFile(this.chosen as CardEStatements, format),
    (format) => (format === 'pdf' ? 'e-statement.pdf' : 'e-statement.xls'),
    { folder: DOCUMENT_FOLDER },
  );
}
