/*
 * Loads the recipients of one tab together with the limit for that tab, and passes a tapped row on
 * to the obstacles component. The chosen tab lives in the shared draft, and the loader reads it
 * from there, so a tab change sets the draft first and reloads afterwards. Loaded records become
 * rows through `payeeOf`; the rows are kept in a writable signal, and the search text narrows them
 * without another request. The first load waits for the first render, because its result may open
 * sheets that belong to child components.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  linkedSignal,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, forkJoin, map, type Observable, of, tap } from 'rxjs';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { ActiveFlow } from '#core/flows/active-flow';
import { includesText } from '#kit/forms/models/search-text';
import { isCurrent } from '#shared/accounts/account-kinds';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChipsComponent } from '#shared/pickers/chips.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { privateAddBeneficiary } from '../../add-beneficiary/add-beneficiary.flow-names';
import { BeneficiariesFacade } from '../../beneficiaries/beneficiaries.facade';
import { BeneficiaryOptionsComponent } from '../../beneficiaries/beneficiary-options.component';
import { CharityFacade } from '../../charity/charity.facade';
import { type TransferTab } from '../../transfer-draft';
import { TransfersFacade } from '../../transfers.facade';
import { addBeneficiaryOptions, beneficiaryManagementOptions, tabOf, transferTabs } from '../../transfers.options';
import { ObstaclesComponent } from './obstacles.component';
import { type Payee, payeeOf } from './payee';
import { PayeeListComponent } from './payee-list.component';
import { PayeeLogos } from './payee-logos';

/** Where the money goes: a tab for each kind of recipient. */
@Component({
  selector: 'app-beneficiary-selection',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BeneficiaryOptionsComponent,
    ChipsComponent,
    LoadingComponent,
    MenuListComponent,
    MissingContentComponent,
    MoneyPipe,
    ObstaclesComponent,
    PageComponent,
    PayeeListComponent,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  providers: [PayeeLogos],
  templateUrl: './beneficiary-selection.component.html',
  styles: `
    .limit {
      color: var(--ink-600);
      font-size: var(--text-s);
    }
  `,
})
export class BeneficiarySelectionComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly beneficiariesFacade = inject(BeneficiariesFacade);
  private readonly charityFacade = inject(CharityFacade);
  private readonly facade = inject(TransfersFacade);
  /**
   * Provided by this component itself, so the logos live as long as the page and are shared with
   * its child components.
   */
  private readonly logos = inject(PayeeLogos);
  private readonly menu = inject(MenuOptionsFacade);
  private readonly obstacles = viewChild.required(ObstaclesComponent);
  private readonly options = viewChild.required(BeneficiaryOptionsComponent);

  protected readonly draft = this.facade.draft;
  /**
   * The draft's own signal, not a copy: setting it here changes the tab in the draft as well.
   */
  protected readonly selectedFilter = this.draft.selectedTab;
  protected readonly tabs = this.menu
    .getAvailableFeatures(transferTabs)
    .map(({ value, text }) => ({ id: value, text }));
  protected readonly canAdd = this.menu.getAvailableFeatures(addBeneficiaryOptions).length > 0;
  protected readonly addRow: MenuRow = {
    id: 'payee',
    icon: 'user-plus',
    text: 'private.transfers.beneficiarySelection.add',
  };
  /** The flow for somebody new has just come back. */
  private hasNewcomer = !!this.activeFlow.getData<boolean>('isAdded');
  private readonly canManage = this.menu.getAvailableFeatures(beneficiaryManagementOptions).length > 0;
  /**
   * Own accounts and charities aren't managed here, so their tabs show no options even to a
   * customer who may manage beneficiaries.
   */
  protected readonly hasOptions = computed(
    () => this.canManage && this.selectedFilter() !== 'ME' && this.selectedFilter() !== 'CHARITY',
  );

  /**
   * The tab is read when the loader runs. The first run is asked for by `begin`, through
   * `fetchBeneficiaries`.
   */
  protected readonly content = pageLoad(() => this.loadTab(this.selectedFilter()), { isLazy: true });
  /**
   * Writable, so that a renamed row can be replaced in place; a newly loaded value discards such
   * edits. Empty until there is a value.
   */
  protected readonly payees = linkedSignal(() => this.content.value()?.payees ?? []);
  protected readonly search = signal('');
  /**
   * Spaces around the search text don't count, and the rows keep their loaded order.
   */
  protected readonly shown = computed(() =>
    this.payees().filter(({ name }) => includesText(name, this.search().trim())),
  );

  constructor() {
    // Required view queries throw when they are read before the view exists, and `loadTab` reads
    // `obstacles` as soon as its data arrives.
    afterNextRender(() => this.begin());
  }

  /**
   * The tab has to be set before the retry, since the loader takes it from the signal. The search
   * is emptied so that words typed for one tab don't hide rows of the next.
   */
  protected fetchBeneficiaries(tab: TransferTab): void {
    this.selectedFilter.set(tab);
    this.search.set('');
    this.content.retry();
  }

  /**
   * The limit is undefined when its request failed; the payee can then be paid without a limit
   * check.
   */
  protected payTo({ source }: Payee): void {
    this.obstacles().payTo(source, this.content.value()?.limit);
  }

  protected openOptions({ source }: Payee): void {
    if (source instanceof Beneficiary) this.options().open(source);
  }

  /**
   * Rows are matched by object identity, so `from` has to be the very record the row was built
   * from. The row is rebuilt from `to` and keeps its place.
   */
  protected showRenamed({ from, to }: { from: Beneficiary; to: Beneficiary }): void {
    this.payees.update((payees) => payees.map((one) => (one.source === from ? payeeOf(to) : one)));
  }

  protected addBeneficiary(): void {
    this.activeFlow.sendEvent({ name: privateAddBeneficiary.flowName });
  }

  private begin(): void {
    // The draft may hold a tab that the menu doesn't offer to this customer. Then the first
    // offered one is loaded; with no tabs at all, the draft's tab stays.
    const isOffered = this.tabs.some(({ id }) => id === this.selectedFilter());
    this.fetchBeneficiaries(isOffered ? this.selectedFilter() : (this.tabs[0]?.id ?? this.selectedFilter()));
  }

  private loadTab(tab: TransferTab) {
    // The bank checks the limit anyway, so the page does without it.
    const limit$ = this.beneficiariesFacade.loadLimit(tabOf(tab)?.limitType ?? tab).pipe(
      map(({ availableLimit }) => availableLimit),
      catchError(() => of(undefined)),
    );
    const payees$ = this.loadSources(tab).pipe(map((sources) => sources.map(payeeOf)));
    // Both answers are awaited before rows appear. A failed limit has already become undefined and
    // does no harm, while failed payees fail the whole load.
    return forkJoin({ payees: payees$, limit: limit$ }).pipe(
      tap(({ payees, limit }) => {
        this.logos.load(payees);
        // Taken before the limit check, so the newcomer is used up even if the check stops the
        // payment.
        const added = this.takeAddedBeneficiary();
        // The check runs on every load, newcomer or not, and opens its sheet by itself. With 500
        // to send and 300 available in the same currency it returns false, and the added
        // beneficiary isn't paid.
        if (this.obstacles().checkDailyLimit(limit) && added) this.obstacles().payTo(added, limit);
      }),
    );
  }

  private loadSources(tab: TransferTab): Observable<readonly Payee['source'][]> {
    if (tab === 'CHARITY') return this.charityFacade.loadDonationBeneficiaryList();
    if (tab !== 'ME') return this.beneficiariesFacade.getBeneficiaries(tab);
    // A transfer between own accounts needs two of them: a single current account gives an empty
    // list, two give both.
    return this.facade.loadAccounts().pipe(
      map((accounts) => accounts.filter(isCurrent)),
      map((accounts) => (accounts.length > 1 ? accounts : [])),
    );
  }

  /** Somebody who was just added and activated counts as tapped, unless the customer has moved on to another tab. */
  private takeAddedBeneficiary(): Beneficiary | undefined {
    // The flag is cleared on the first call, whatever the outcome, so later loads never pay the
    // newcomer a second time.
    const beneficiary = this.draft.selectedBeneficiary();
    const isAdded = this.hasNewcomer && beneficiary?.type === this.selectedFilter();
    this.hasNewcomer = false;
    return isAdded ? beneficiary : undefined;
  }
}
