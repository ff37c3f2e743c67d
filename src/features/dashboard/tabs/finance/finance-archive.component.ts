/*
 * Offers a button that opens a read-only hub with the archived personal finances. The hub's
 * content is a component of its own, created only while the hub is open, and it starts out with a
 * load of its own. Each finance becomes a closed card, whose main button is disabled, with its
 * repayment inside. An empty archive shows a message in place of the cards.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PersonalFinanceFacade } from '#features/personal-finance/personal-finance.facade';
import { FinanceRepaymentComponent } from '#features/personal-finance/personal-finance.tab';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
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
          heading="private.personalFinance.title"
          [sum]="finance.account.loanAmount"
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

  /**
   * Belongs to this instance. The outer template removes the component when the hub closes and
   * creates another at the next opening, so no earlier result is carried over. Rendering it
   * without the isOpen condition would keep one load for as long as the outer component lives. The
   * loading component around the cards is given this same object.
   */
  protected readonly archive = pageLoad(() => this.facade.loadArchivedLoansAccount());
}

/** The way to the archive, which is loaded anew each time. */
@Component({
  selector: 'app-archive-pf-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ArchivePfHubComponent, GenericHubContainerComponent, QuiButtonModule, TranslatePipe],
  template: `
    <qui-button
      type="full"
      typeStyle="secondary"
      leftIcon="history"
      data-test="pf-archive"
      [text]="'private.personalFinance.archive_title' | translate"
      (execute)="archivePFHub.openHub()"
    />
    <app-generic-hub-container #archivePFHub isReadOnly heading="private.personalFinance.archive_title">
      @if (archivePFHub.isOpen()) {
        <app-archive-pf-hub-component />
      }
    </app-generic-hub-container>
  `,
  styles: ':host { display: grid; }',
})
export class ArchivePfComponent {}
