/*
 * Lists the statements of the needed account and fetches the file of a chosen one. The first page
 * is loaded through the facade, and what is shown is derived from the facade's store, so further
 * pages appear without any work here. For a file, chooseFileType notes the statement and opens the
 * hub, then download closes it and shares the file. That order matters, because loadFile reads the
 * noted statement.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { switchMap } from 'rxjs';

import type { AccountEStatements } from '#api/records/accounts/statements';
import { AccountsOptionsHubComponent } from '#shared/accounts/accounts-options-hub.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { StatementListComponent } from '#shared/files/statement-list.component';
import { menuOption } from '#shared/menu/menu-option';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { neededAccount } from '../../../needed-account';
import { EStatementsFacade } from '../../e-statements.facade';
import { MOST_STATEMENTS, statementsToShow } from '../../statements-to-show';

type FileType = 'PDF' | 'XLS';

/** The monthly statements of the selected account, each as a file to keep or to send. */
@Component({
  selector: 'app-e-statements-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountsOptionsHubComponent,
    GenericHubContainerComponent,
    MissingContentComponent,
    PageComponent,
    StatementListComponent,
    TranslatePipe,
  ],
  templateUrl: './e-statements-view.component.html',
})
export class EStatementsViewComponent {
  private readonly facade = inject(EStatementsFacade);
  protected readonly downloadHub = viewChild.required(GenericHubContainerComponent);
  private readonly account$ = neededAccount();
  /**
   * Pages count from 0. If another account comes, switchMap drops the load for the one before.
   */
  protected readonly firstPage = pageLoad(() =>
    this.account$.pipe(
      switchMap(({ id }) =>
        this.facade.loadEStatements({ params: { id: id as number }, query: { page: 0, size: 12 } }),
      ),
    ),
  );

  /**
   * Undefined while the store has no list, which statementsToShow takes as an empty one.
   */
  protected readonly statements = toSignal(this.facade.eStatementsResponse.current$);
  protected readonly dataToShow = computed(() => statementsToShow(this.statements()));
  protected readonly fileTypes = [menuOption({ id: 'PDF', icon: 'file-pdf', text: 'private.eStatements.common.pdf' })];
  protected readonly file = sharedFile(
    (type: FileType) => this.loadFile(type),
    (type) => (type === 'PDF' ? 'e-statement.pdf' : 'e-statement.xls'),
    { folder: DOCUMENT_FOLDER },
  );
  /**
   * The hub hands back only a file type, so the statement it is for has to be kept here.
   */
  private clickedPDFId?: number;

  constructor() {
    // The facade subscribes by itself and swallows a failure, so there is nothing to wait for.
    this.facade.loadEStatementSettings();
  }

  /** Further pages would change nothing once the page is full. */
  protected loadMore(): void {
    // Counts what is shown, not what was loaded: twelve statements in pairs of the same period
    // show six and end the loading, while five shown ask for the next page.
    if (this.dataToShow().length < MOST_STATEMENTS) this.facade.loadNextEstatements();
  }

  protected chooseFileType({ cacheIndex }: AccountEStatements): void {
    this.clickedPDFId = cacheIndex;
    this.downloadHub().openHub();
  }

  protected download(type: string): void {
    this.downloadHub().closeHub();
    // The cast checks nothing. Whatever is not PDF would be fetched and named as XLS.
    this.file.share(type as FileType);
  }

  private loadFile(type: FileType) {
    return this.account$.pipe(
      switchMap(({ id }) => {
        // Built only when the account is there, with the statement noted at that moment.
        const request = { params: { id: id as number, eStatementId: this.clickedPDFId as number } };
        return type === 'PDF' ? this.facade.getEStatementPDF(request) : this.facade.getEStatementXLS(request);
      }),
    );
  }
}
