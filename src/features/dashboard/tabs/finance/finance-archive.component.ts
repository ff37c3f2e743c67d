import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PersonalFinanceFacade } from '#features/personal-finance/personal-finance.facade';
import { FinanceRepaymentComponent } from '#features/personal-finance/personal-finance.tab';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { FinanceCardComponent } from './finance-card.component';

/** The personal finances that were paid off long ago. */
@Component({
  selector: 'app-archive-pf-hub-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    FinanceCardComponent,
    FinanceRepaymentComponent,
    LoadingComponent,
    MissingContentComponent,
  ],
  template: `
    <app-loading [load]="archive">
      @for (finance of archive.value(); track $index) {
        <app-finance-card
          isClosed
          [amount]="finance.account.loanAmount"
          [line]="finance.account.number | accountNumber"
        >
          <app-finance-repayment [finance]="finance" />
        </app-finance-card>
      } @empty {
        <app-missing-content icon="history" heading="private.personalFinance.archive_empty" />
      }
    </app-loading>
  `,
  styles: 'app-finance-card + app-finance-card { margin-block-start: var(--space-3); }',
})
export class ArchivePfHubComponent {
  private readonly facade = inject(PersonalFinanceFacade);

  protected readonly archive = pageLoad(() => this.facade.loadArchivedLoansAccount());
}
