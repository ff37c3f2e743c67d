import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import type { LinkedAccount } from '#api/records/debit-cards/services';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { AccountNumberPipe } from '#shared/wording/account-number';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { DebitCardFacade, isShownAccount } from '../debit-card.facade';

/** The accounts that a debit card can draw on. */
@Component({
  selector: 'app-card-link',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    CardSummaryComponent,
    ChoicePanelComponent,
    GenericHubContainerComponent,
    MissingContentComponent,
    MoneyPipe,
    NgTemplateOutlet,
    PageComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './card-link.component.html',
  styles: `
    .account {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: var(--space-3);
      padding: var(--space-4);
      border-radius: var(--radius-l);
      background: var(--sand-0);
      box-shadow: var(--shadow-1);
    }
    .words {
      display: grid;
      flex: 1 1 9rem;
    }
    small {
      color: var(--ink-600);
      font-size: var(--text-s);
    }
    .choices {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class CardLinkComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly facade = inject(DebitCardFacade);

  protected readonly card = this.facade.selectedCard;
  protected readonly all = pageLoad(() => this.facade.loadLinkedAccounts());
  /** Only for the balances: the page works without them. */
  private readonly accounts = pageLoad(() => this.accountsFacade.getAccounts(false));
  private readonly shown = computed(() => this.all.value()?.filter(isShownAccount) ?? []);
  protected readonly linked = computed(() => this.shown().filter(({ linked }) => linked));
  protected readonly unlinked = computed(() => this.shown().filter(({ linked }) => !linked));
  protected readonly chosen = signal<LinkedAccount | undefined>(undefined);
  protected readonly change = pageAction(
    (account: LinkedAccount) => this.facade.doLinkOrUnlinkAccount(account, this.all.value() ?? []),
    { next: 'success' },
  );

  protected balanceOf({ accountNumber }: LinkedAccount): Amount | undefined {
    return this.accounts.value()?.find(({ number, hideBalance }) => number === accountNumber && hideBalance === false)
      ?.balance;
  }
}
