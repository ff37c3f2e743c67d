import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { GenerateDocument } from '#api/records/common/documents';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { PersonalFinanceFacade } from '../personal-finance.facade';

/** Documents that are shared one by one or, with `archiveName`, all at once. */
@Component({
  selector: 'app-pf-list-documents-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, MissingContentComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-menu-list testPrefix="doc-share-" [options]="rows()" (chosen)="pdf.share(documents()[+$event])" />
    @if (!documents().length) {
      <app-missing-content
        icon="file-text"
        heading="private.personalFinance.documents.none"
        text="private.personalFinance.documents.noneText"
      />
    } @else if (archiveName()) {
      <qui-button
        type="compact"
        leftIcon="download"
        data-test="download-all"
        [text]="archiveText() | translate"
        [disabled]="archive.isSharing()"
        (execute)="archive.share()"
      />
    }
  `,
  styleUrl: './stack.scss',
})
export class PfListDocumentsComponent {
  private readonly finances = inject(PersonalFinanceFacade);
  private readonly isArabic = inject(TranslateService).getCurrentLang() === 'ar';

  readonly documents = input.required<readonly GenerateDocument[]>();
  /** The bank's archive is that of the newest application. */
  readonly archiveName = input<string>();
  readonly archiveText = input('private.personalFinance.top_up.actions.download_all');

  protected readonly pdf = sharedFile(
    (document: GenerateDocument) => this.finances.loadLoanDocumentPdf(document),
    (document) => `${document.documentNameEnglish ?? document.documentCode}.pdf`,
  );
  protected readonly archive = sharedFile(
    () => this.finances.loadAllLoanDocumentsZip(),
    () => `${this.archiveName()}.zip`,
    { folder: DOCUMENT_FOLDER },
  );

  protected readonly rows = computed(() =>
    this.documents().map((document, position): MenuRow => ({
      id: String(position),
      icon: 'file-pdf',
      text:
        (this.isArabic ? document.documentNameArabic : document.documentNameEnglish) ||
        document.documentNameDefault ||
        document.documentNameEnglish ||
        document.documentNameArabic ||
        'private.personalFinance.documents.untitled',
    })),
  );
}
