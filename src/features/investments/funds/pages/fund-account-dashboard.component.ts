/*
 * Shows the selected fund account with its cash accounts, and lists its holdings so that one can
 * be opened. The account's own rows are built once from the facade, while the holdings are loaded
 * and run through signals. The filter narrows the loaded list to lines, and chosenPlace picks one
 * entry for holdingRows. The two meet in the row id, which is the holding's position in the full
 * list, not in the filtered one.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { FundBalanceProfileRest } from '#api/records/investments/funds';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { accountName } from '#shared/accounts/account-row';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { AmountComponent } from '#shared/money/amount.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChipsComponent } from '#shared/pickers/chips.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { privateOrlacInvestment } from '../../investments.flow-names';
import { quantityText } from '../../quantity';
import { fundFilterOptions } from '../funds.options';
import { OrlacInvestmentFacade } from '../orlac-investment.facade';

/** One fund account: its cash, and the funds that it holds. */
@Component({
  selector: 'app-fund-account-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    ChipsComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    MenuListComponent,
    MissingContentComponent,
    PageComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  templateUrl: './fund-account-dashboard.component.html',
})
export class FundAccountDashboardComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OrlacInvestmentFacade);
  private readonly wording = inject(Wording);

  /**
   * Read once, when the component is created. The account has to be selected in the facade before
   * this page opens, and a later selection doesn't change the rows below.
   */
  protected readonly account = this.facade.fundAccount;
  protected readonly accountName = accountName;
  /**
   * The dollar row has no value for an account that is kept in USD, since its balance is already
   * that figure. An account in SAR gets its balanceUsd here.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.orlacInvestment.viewReceiptHub.accountNumber', value: accountNumber(this.account?.number) },
    {
      label: 'private.orlacInvestment.investmentFundAccountDashboard.inDollars',
      value: this.account?.balance?.currency === 'USD' ? null : this.account?.balanceUsd,
    },
  ];
  /**
   * The number is added as a note only beside a nickname. An account without cash accounts gives
   * an empty list.
   */
  protected readonly cashRows = (this.account?.cashAccounts ?? []).map((cash): DetailRow => ({
    label: accountName(cash),
    value: cash.balance,
    note: cash.nickName && accountNumber(cash.number),
  }));

  protected readonly funds = pageLoad(() => this.facade.getFundsBalanceProfile());
  protected readonly filters = inject(MenuOptionsFacade).getAvailableFeatures(fundFilterOptions);
  /**
   * ALL is no currency but the mark for no filter; lines compares against it literally, so the
   * filter option for everything must use the same value.
   */
  protected readonly filter = signal('ALL');
  /**
   * The position is taken before anything is left out. With holdings in SAR, USD and SAR and the
   * filter on SAR, the ids are 0 and 2. Filtering first and numbering afterwards would give 0 and
   * 1, and a tap on the second line would open the USD holding. Until the holdings have loaded the
   * list is empty.
   */
  protected readonly lines = computed((): MenuRow[] =>
    (this.funds.value() ?? []).flatMap((holding, place) =>
      ['ALL', holding.currency?.currency].includes(this.filter())
        ? [{ id: String(place), text: this.nameOf(holding), description: this.wording.money(holding.balance) }]
        : [],
    ),
  );

  /** Its place in the list: a fund may be held more than once. */
  protected readonly chosenPlace = signal<string | undefined>(undefined);
  /**
   * Looks in the full list, as the id demands: 2 is the third holding whatever the filter says.
   * With nothing chosen, Number(undefined) is NaN, which matches no entry, so the result is
   * undefined.
   */
  protected readonly chosen = computed(() => this.funds.value()?.[Number(this.chosenPlace())]);
  /**
   * Without a chosen holding the empty object stands in, so the rows keep their labels and the
   * code needs no separate case.
   */
  protected readonly holdingRows = computed((): DetailRow[] => {
    const { balance, openDate, unitPrice, units } = this.chosen() ?? {};
    return [
      { label: 'private.orlacInvestment.investmentFundAccountDashboard.value', value: balance },
      {
        label: 'private.orlacInvestment.investmentFundAccountDashboard.units',
        value: quantityText(units),
      },
      { label: 'private.orlacInvestment.investmentFundAccountDashboard.unitPrice', value: unitPrice },
      {
        label: 'private.orlacInvestment.investmentFundAccountDashboard.purchaseDate',
        value: this.wording.date(openDate),
      },
    ];
  });

  /** A name, or else a code, or else what it is: a text key. */
  protected nameOf(holding: FundBalanceProfileRest | undefined): string {
    // Empty strings are passed over like missing ones. The last resort is a key and not finished
    // text, so whatever shows the result has to translate it.
    return holding?.name || holding?.code || 'private.orlacInvestment.investmentFundAccountDashboard.fund';
  }

  /**
   * The event carries only the name of the step, not the account, so the deposit has to find its
   * account in the facade.
   */
  protected addMoney(): void {
    this.activeFlow.sendEvent({ name: privateOrlacInvestment.steps.addMoneyChooseAccount });
  }
}
