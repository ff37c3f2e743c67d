/*
 * Filters questions, accounts, cards and earlier searches by one typed text. The text lives in the
 * `searchValue` signal, and the computed results read it through `finds`, so they follow each
 * change of it. Choosing a result first puts the selection where the next flow looks for it, then
 * `go` remembers the text and sends the event that makes the dashboard's flow open the page.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  inject,
  signal,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { Account } from '#api/records/accounts/account';
import { Card } from '#api/records/credit-cards/card';
import { ActiveFlow } from '#core/flows/active-flow';
import type { FlowEvent } from '#core/flows/flow-events';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';
import { FaqFacade } from '#features/faq/faq.facade';
import { privateFaq } from '#features/faq/faq.flow-names';
import type { FaqQuestion } from '#features/faq/faq.types';
import { privateGoldAccount } from '#features/gold/gold.flow-names';
import { GoldAccountFacade } from '#features/gold/gold-account.facade';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { isCurrent, isGold } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { AccountNumberPipe, CardNumberPipe } from '#shared/wording/account-number';

import { DashboardFacade } from '../../dashboard.facade';
import { DashboardSearchFacade } from './dashboard-search.facade';
import { HighlightWordsPipe, holdsWords } from './search-words';

/** One search over the bank's questions and the customer's accounts and credit cards. */
@Component({
  selector: 'app-search-dashboard-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    CardNumberPipe,
    HighlightWordsPipe,
    MissingContentComponent,
    QuiIconsModule,
    QuiTextModule,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './dashboard-search.component.html',
  styleUrl: './dashboard-search.component.scss',
})
export class DashboardSearchComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(DashboardSearchFacade);
  private readonly faqFacade = inject(FaqFacade);
  private readonly goldAccountFacade = inject(GoldAccountFacade);
  protected readonly dashboardFacade = inject(DashboardFacade);

  /**
   * Undefined until the first list arrives, unless the stream emits at once, which is why the
   * search below uses `?.`.
   */
  private readonly accounts = toSignal(this.accountsFacade.accounts.current$);
  protected readonly cards = pageLoad(() => this.facade.getCreditCards());

  protected readonly searchValue = signal('');
  /**
   * Two characters after trimming are the least, the same limit that `holdsWords` applies: " a "
   * does not count as words, "ab" does.
   */
  protected readonly hasWords = computed(() => this.searchValue().trim().length > 1);
  /**
   * With fewer than two characters all earlier texts are offered. After that only the matching
   * ones stay, without the one that equals the typed text, as choosing it would change nothing.
   */
  protected readonly filteredSearchPrevious = computed(() =>
    this.facade.earlierTexts.filter((text) => !this.hasWords() || (this.finds(text) && text !== this.searchValue())),
  );
  protected readonly filteredQuestions = computed(() =>
    this.faqFacade.questions().filter(({ name }) => this.finds(name)),
  );
  /** An account of the merged bank is found only once it is activated, as on the dashboard. */
  protected readonly account = computed(() =>
    this.accounts()
      ?.filter((account) => isCurrent(account) || isGold(account))
      .find(({ nickName, number, iban }) => this.finds(nickName, number, iban)),
  );
  /**
   * Only the last four digits are searched: for a number ending in 123456, "56" finds the card and
   * "12" does not, unless the name or type holds it. The first match wins, so at most one card is
   * shown.
   */
  protected readonly card = computed(() =>
    this.cards.value()?.find(({ nickName, cardType, number }) => this.finds(nickName, cardType, number?.slice(-4))),
  );

  constructor() {
    // Fetched here because `inject` works only while the component is being constructed; inside
    // the callback below it would throw.
    const host: HTMLElement = inject(ElementRef).nativeElement;
    // The input does not exist before the template has been rendered, so the focus has to wait for
    // that.
    afterNextRender(() => host.querySelector('input')?.focus());
  }

  /**
   * The question must be selected before the event is sent, because the event carries only the
   * step's name and not the question.
   */
  protected goToQuestion(question: FaqQuestion): void {
    this.faqFacade.selectQuestion(question);
    this.go({ name: privateFaq.steps.faqDetail });
  }

  protected goToAccount(account: Account): void {
    // A gold account is set in both facades: its own pages have a separate selection, while the
    // general one is set for either kind. Both come before `go`, since the dashboard's flow calls
    // `keepSelected` when it pauses for the next flow.
    if (isGold(account)) this.goldAccountFacade.selectedGoldAccount = account;
    this.accountsFacade.selectedAccount = account;
    this.go({ name: isGold(account) ? privateGoldAccount.flowName : privateAccounts.flowName });
  }

  /**
   * The card travels in the event's data, not through a facade, and its id is turned into a string
   * on the way.
   */
  protected goToCard({ id }: Card): void {
    this.go({ name: privateCreditCards.flowName, data: { cardId: String(id) } });
  }

  private go(event: FlowEvent): void {
    // Only a search that led somewhere is remembered. The text is trimmed and moved to the front
    // without a duplicate: after "gold" and then "card", choosing a result for "gold " leaves
    // "gold", "card".
    this.facade.remember(this.searchValue());
    this.activeFlow.sendEvent(event);
  }

  /**
   * The words may be spread over the texts, so one can match the nickname and another the number.
   * A missing text counts as empty.
   */
  private finds(...texts: (string | undefined)[]): boolean {
    return holdsWords(texts, this.searchValue());
  }
}
