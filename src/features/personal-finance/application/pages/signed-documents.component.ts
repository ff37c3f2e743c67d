/*
 * Fetches the loan documents by application number and hands them to the document list, which
 * appears once they have arrived.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { PfListDocumentsComponent } from '../../parts/document-list.component';
import { ApplicationPage } from './application-page';

/** The documents of the application, to keep. */
@Component({
  selector: 'app-documents-download',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PfListDocumentsComponent],
  template: `
    <app-page [heading]="words.signedTitle" [lead]="words.signedLead" [load]="documents">
      @if (documents.value(); as list) {
        <app-pf-list-documents-component
          archiveName="SIGNED_DOCUMENTS"
          [archiveText]="words.downloadAll"
          [documents]="list"
        />
      }
    </app-page>
  `,
})
export class DocumentsDownloadComponent extends ApplicationPage {
  /**
   * The number is read inside the callback, so a load uses the number of that moment. The list is
   * requested from finances instead of being taken from application.documents.
   */
  protected readonly documents = pageLoad(() =>
    this.finances.loadLoansDocumentsByAppNumberResponse(this.facade.applicationNumber),
  );
}
