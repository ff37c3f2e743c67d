/*
 * Shows the letter held by the facade above the contract documents, which this page loads itself.
 * The letter is read once at creation and drawn outside the loading part, so it doesn't depend on
 * how the documents request ends. With a letter but no documents the second list is left out,
 * because an empty paper list shows a notice that there is nothing. Without a letter that notice
 * is wanted.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { PaperListComponent } from '../../parts/paper-list.component';

/** The letter that was just confirmed, and the contract documents. */
@Component({
  selector: 'app-residential-finance-download',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoadingComponent, PageComponent, PaperListComponent],
  template: `
    <app-page
      heading="private.residentialFinance.requests.download.header"
      lead="private.residentialFinance.documents.subtitle"
    >
      @if (letter) {
        <app-paper-list [papers]="[letter]" />
      }
      <app-loading failedText="private.residentialFinance.documents.failed" [load]="documents">
        @if (!letter || documents.value()?.length) {
          <app-paper-list [papers]="documents.value() ?? []" />
        }
      </app-loading>
    </app-page>
  `,
})
export class ResidentialFinanceDownloadComponent {
  private readonly facade = inject(ResidentialFinanceFacade);

  protected readonly letter = this.facade.confirmedLetter;
  protected readonly documents = pageLoad(() => this.facade.getDocumentsContractList());
}
