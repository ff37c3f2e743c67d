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
import { DonationBeneficiary } from '#api/records/transfers/donations';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { includesText } from '#kit/forms/models/search-text';
import { isCurrent } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { RIYAL } from '#shared/money/money';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChipsComponent } from '#shared/pickers/chips.component';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { privateAddBeneficiary } from '../../add-beneficiary/add-beneficiary.flow-names';
import { BeneficiariesFacade } from '../../beneficiaries/beneficiaries.facade';
import { BeneficiaryOptionsComponent } from '../../beneficiaries/beneficiary-options.component';
import { UpdateInternationalAddressPopupComponent } from '../../beneficiaries/update-international-address-popup.component';
import { ACTIVE } from '../../beneficiary-facts';
import { CharityFacade } from '../../charity/charity.facade';
import { privateCharity } from '../../charity/charity.flow-names';
import { type TransferTab } from '../../transfer-draft';
import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';
import { addBeneficiaryOptions, beneficiaryManagementOptions, tabOf, transferTabs } from '../../transfers.options';
import { DailyLimitHubComponent } from './daily-limit-hub.component';
import { type Payee, payeeOf } from './payee';
import { PayeeListComponent } from './payee-list.component';
import { PayeeLogos } from './payee-logos';
import { RelationshipSelectComponent } from './relationship-select.component';

/** Where the money goes: a tab for each kind of recipient. */
@Component({
  selector: 'app-beneficiary-selection',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BeneficiaryOptionsComponent,
    ChipsComponent,
    DailyLimitHubComponent,
    GenericHubContainerComponent,
    GenericInfoModalComponent,
    LoadingComponent,
    MenuListComponent,
    MissingContentComponent,
    MoneyPipe,
    PageComponent,
    PayeeListComponent,
    QuestionComponent,
    QuiButtonModule,
    RelationshipSelectComponent,
    TransactionSearchComponent,
    TranslatePipe,
    UpdateInternationalAddressPopupComponent,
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
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly beneficiariesFacade = inject(BeneficiariesFacade);
  private readonly charityFacade = inject(CharityFacade);
  private readonly facade = inject(TransfersFacade);
  private readonly logos = inject(PayeeLogos);
  private readonly menu = inject(MenuOptionsFacade);
  private readonly internationalAddressPopup = viewChild.required(UpdateInternationalAddressPopupComponent);
  private readonly currencyQuestion = viewChild.required(QuestionComponent);
  private readonly dailyLimitHub = viewChild.required(DailyLimitHubComponent);
  private readonly options = viewChild.required(BeneficiaryOptionsComponent);
  private readonly relationshipSelectHub = viewChild.required(GenericHubContainerComponent);
  private readonly donationWrongCurrencyModal = viewChild.required(GenericInfoModalComponent);

  protected readonly draft = this.facade.draft;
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
  protected readonly hasOptions = computed(
    () => this.canManage && this.selectedFilter() !== 'ME' && this.selectedFilter() !== 'CHARITY',
  );

  protected readonly content = pageLoad(() => this.loadTab(this.selectedFilter()), { isLazy: true });
  protected readonly payees = linkedSignal(() => this.content.value()?.payees ?? []);
  protected readonly search = signal('');
  protected readonly shown = computed(() =>
    this.payees().filter(({ name }) => includesText(name, this.search().trim())),
  );

  constructor() {
    afterNextRender(() => this.begin());
  }

  protected fetchBeneficiaries(tab: TransferTab): void {
    this.selectedFilter.set(tab);
    this.search.set('');
    this.content.retry();
  }

  protected confirm({ source }: Payee): void {
    if (!this.dailyLimitHub().checkDailyLimit(this.content.value()?.limit)) return;
    if (source instanceof Beneficiary && source.status !== ACTIVE) return this.options().open(source);
    if (source instanceof DonationBeneficiary) return this.selectDonationBeneficiary(source);
    if (source instanceof Beneficiary) return this.payTo(source);
    this.draft.chooseOwnAccount(source);
    this.confirmCurrency();
  }

  protected openOptions({ source }: Payee): void {
    if (source instanceof Beneficiary) this.options().open(source);
  }

  protected showRenamed(beneficiary: Beneficiary): void {
    this.payees.update((payees) =>
      payees.map((one) => (one.source.id === beneficiary.id ? payeeOf(beneficiary) : one)),
    );
  }

  protected setRelationship(code?: string): void {
    this.draft.relationship = code;
    this.relationshipSelectHub().closeHub();
    this.confirmCurrency();
  }

  protected addBeneficiary(): void {
    this.activeFlow.sendEvent({ name: privateAddBeneficiary.flowName });
  }

  protected goTransferDetails(): void {
    this.activeFlow.sendEvent({ name: privateTransfers.steps.detailsPage });
  }

  private begin(): void {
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
    return forkJoin({ payees: payees$, limit: limit$ }).pipe(
      tap(({ payees, limit }) => {
        this.logos.load(payees);
        const added = this.takeAddedBeneficiary();
        if (this.dailyLimitHub().checkDailyLimit(limit) && added) this.payTo(added);
      }),
    );
  }

  private loadSources(tab: TransferTab): Observable<readonly Payee['source'][]> {
    if (tab === 'CHARITY') return this.charityFacade.loadDonationBeneficiaryList();
    if (tab !== 'ME') return this.beneficiariesFacade.getBeneficiaries(tab);
    return this.draft.payer.load(this.accountsFacade.getAccounts()).pipe(
      map((accounts) => accounts.filter(isCurrent)),
      map((accounts) => (accounts.length > 1 ? accounts : [])),
    );
  }

  /** Somebody who was just added and activated counts as tapped, unless the customer has moved on to another tab. */
  private takeAddedBeneficiary(): Beneficiary | undefined {
    const beneficiary = this.draft.selectedBeneficiary();
    const isAdded = this.hasNewcomer && beneficiary?.type === this.selectedFilter();
    this.hasNewcomer = false;
    return isAdded ? beneficiary : undefined;
  }

  private payTo(beneficiary: Beneficiary): void {
    this.draft.choose(beneficiary);
    if (this.selectedFilter() !== 'INTERNATIONAL') return this.confirmCurrency();
    this.internationalAddressPopup()
      .validateAddress()
      .subscribe(() => this.relationshipSelectHub().openHub());
  }

  private confirmCurrency(): void {
    if (this.draft.beneficiaryCurrency === this.draft.paymentAmount()?.currency) this.goTransferDetails();
    else this.currencyQuestion().open();
  }

  private selectDonationBeneficiary(charity: DonationBeneficiary): void {
    const amount = this.draft.paymentAmount();
    if (amount?.currency !== RIYAL) return void this.donationWrongCurrencyModal().open();
    this.draft.choose(undefined); // an own account that was tapped before can pay again
    this.charityFacade.startDonation(charity, amount, this.draft);
    this.activeFlow.sendEvent({ name: privateCharity.flowName });
  }
}
