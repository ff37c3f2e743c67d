/*
 * Shows the rows of an application and, below them, those of its documents that are not marked as
 * unsigned. The document request is lazy and is started from ngOnInit, because it needs the
 * application number from a required input. An empty list leaves out the heading and the download
 * along with the list.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, OnInit } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';

import { wordsOf } from '../application/words';
import { PersonalFinanceFacade } from '../personal-finance.facade';
import { ApplicationRowsComponent } from './application-rows.component';
import { PfListDocumentsComponent } from './document-list.component';

/** An application that the bank is working on, with the documents that are signed. */
@Component({
  selector: 'app-pf-pending-request-detail',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ApplicationRowsComponent, LoadingComponent, PfListDocumentsComponent, TranslatePipe],
  template: `
    <app-application-rows [application]="pendingRequest()" [isFiled]="true" />
    <app-loading [load]="signed">
      @if (signed.value()?.length) {
        <div class="buttons">
          <h2>{{ words().pendingDocuments | translate }}</h2>
          <app-pf-list-documents-component
            archiveName="SIGNED_DOCUMENTS"
            [archiveText]="words().downloadAll"
            [documents]="signed.value() ?? []"
          />
        </div>
      }
    </app-loading>
  `,
  styleUrl: './stack.scss',
})
export class PfPendingRequestDetailComponent implements OnInit {
  private readonly finances = inject(PersonalFinanceFacade);

  readonly pendingRequest = input.required<PersonalFinanceApplicationLmp>();

  protected readonly words = computed(() => wordsOf(this.pendingRequest()));
  /**
   * Only an explicit false drops a document: of three marked true, undefined and false, the first
   * two stay. An application without a number gets an empty list from the facade, with no request
   * made.
   */
  protected readonly signed = pageLoad(
    () =>
      this.finances
        .loadLoansDocumentsByAppNumberResponse(this.pendingRequest().applicationNumber)
        .pipe(map((documents) => documents.filter(({ signed }) => signed !== false))),
    { isLazy: true },
  );

  /**
   * Required inputs throw when read in the constructor; by this hook they are set.
   */
  ngOnInit(): void {
    this.signed.retry();
  }
}
