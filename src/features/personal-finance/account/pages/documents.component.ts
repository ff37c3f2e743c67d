/*
 * Loads the documents of the selected finance and lists them once they are there. The request goes
 * through pageLoad, whose result drives both the page frame and the list.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { PfListDocumentsComponent } from '../../parts/document-list.component';
import { PersonalFinanceFacade } from '../../personal-finance.facade';

/** The contract of a running finance. */
@Component({
  selector: 'app-personal-finance-documents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PfListDocumentsComponent],
  template: `
    <app-page
      heading="private.personalFinance.documents.title"
      lead="private.personalFinance.documents.subtitle"
      [load]="documents"
    >
      @if (documents.value(); as list) {
        <app-pf-list-documents-component [documents]="list" />
      }
    </app-page>
  `,
})
export class PersonalFinanceDocumentsComponent {
  private readonly facade = inject(PersonalFinanceFacade);
  /**
   * Must be set before this page is built; the dashboard flow checks that when it starts.
   */
  private readonly finance = this.facade.selectedLoanAccount!;

  protected readonly documents = pageLoad(() => this.facade.loadLoansDocuments(this.finance));
}
