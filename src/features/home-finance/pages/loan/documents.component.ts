/*
 * Lists the papers of the customer's contracts. The page component gets the load itself, along
 * with the text for a failure, while the list gets the papers, or an empty array as long as there
 * are none.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { PaperListComponent } from '../../parts/paper-list.component';

/** The contract and the papers around it. */
@Component({
  selector: 'app-residential-finance-documents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PaperListComponent],
  template: `
    <app-page
      heading="private.residentialFinance.documents.title"
      lead="private.residentialFinance.documents.subtitle"
      failedText="private.residentialFinance.documents.failed"
      [load]="documents"
    >
      <app-paper-list [papers]="documents.value() ?? []" />
    </app-page>
  `,
})
export class ResidentialFinanceDocumentsComponent {
  private readonly facade = inject(ResidentialFinanceFacade);

  /**
   * Brings the titles only; each paper carries its own getPdf for the file.
   */
  protected readonly documents = pageLoad(() => this.facade.getDocumentsContractList());
}
