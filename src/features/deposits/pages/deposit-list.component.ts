/*
 * Presents deposits with a tab for each currency, a total for the chosen currency and the details
 * of one deposit. The signals form a chain: the loaded value feeds `all`, which feeds the keyed
 * map and the totals; the tabs come from the totals, and the menu rows from the map, filtered by
 * `tab`. `chosenId` has to hold a key of that map, which can differ from the deposit's own id.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import type { PageLoad } from '#shared/page/page-load';
import { ChipsComponent } from '#shared/pickers/chips.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { capitalTotals, type Deposit } from '../deposits.facade';
import type { DepositTexts } from './deposit-texts';

const ALL = 'All';

/** Deposits by currency, each with its contract in a sheet. */
@Component({
  selector: 'app-deposit-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChipsComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    MenuListComponent,
    MissingContentComponent,
    PageComponent,
  ],
  templateUrl: './deposit-list.component.html',
  styles: ':host { display: contents; }',
})
export class DepositListComponent {
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  readonly deposits = input.required<PageLoad<Deposit[]>>();
  readonly texts = input.required<DepositTexts>();
  readonly icon = input.required<string>();

  /**
   * An empty list stands in while the load has no value, so the signals below need no check for
   * it.
   */
  private readonly all = computed(() => this.deposits().value() ?? []);
  /** The bank may leave an id out, or give it twice. */
  private readonly byKey = computed(() => {
    const found = new Map<string, Deposit>();
    for (const deposit of this.all()) {
      // A missing id becomes the text 'undefined'. A `+` is added until the key is free: three
      // deposits with the id 7 get the keys `7`, `7+` and `7++`, so none overwrites another.
      let key = String(deposit.id);
      while (found.has(key)) key += '+';
      found.set(key, deposit);
    }
    return found;
  });
  protected readonly totals = computed(() => capitalTotals(this.all()));
  /**
   * The id of a currency tab is the currency itself, because the filters below compare it with the
   * currency of totals and deposits.
   */
  protected readonly tabs = computed(() => [
    { id: ALL, text: 'private.timeDeposit.timeDepositAccounts.all' },
    ...this.totals().map(({ currency = '' }) => ({ id: currency, text: this.wording.unit(currency) })),
  ]);
  protected readonly tab = signal(ALL);
  protected readonly chosenId = signal('');

  /**
   * Under the 'All' tab no currency matches, so there is no total row: amounts in different
   * currencies have no common sum.
   */
  protected readonly totalRows = computed((): DetailRow[] =>
    this.totals()
      .filter(({ currency }) => currency === this.tab())
      .map((total) => ({ id: 'total', label: this.texts().total, value: total })),
  );

  protected readonly lines = computed((): MenuRow[] => {
    const { from, to } = this.texts();
    // Gives an empty array when there is no date, so that the spread below leaves neither a lone
    // label nor extra spaces in the description.
    const day = (key: string, date?: string) => (date ? [this.translate.instant(key), this.wording.date(date)] : []);
    // While the tab is 'All', the first entry of the tested array matches and every deposit stays.
    // With SAR chosen, a USD deposit is tested against 'All' and 'USD' and drops out. The row's
    // text is the capital, or else the contract.
    return [...this.byKey()]
      .filter(([, { amountPrincipal }]) => [ALL, amountPrincipal?.currency].includes(this.tab()))
      .map(([id, { amountPrincipal, contract, fromDate, toDate }]) => ({
        id,
        icon: this.icon(),
        text: this.wording.money(amountPrincipal) || contract || '',
        description: [...day(from, fromDate), ...day(to, toDate)].join(' '),
      }));
  });

  protected readonly detailRows = computed((): DetailRow[] => {
    // Undefined when no deposit has the chosen key; the rows are then still built, from undefined
    // values.
    const deposit = this.byKey().get(this.chosenId());
    const texts = this.texts();
    return [
      { label: texts.capital, value: deposit?.amountPrincipal },
      { label: texts.contract, value: deposit?.contract },
      { label: texts.profit, value: deposit?.amountInterest },
      { label: texts.atMaturity, value: deposit?.amountAtMaturity },
      { label: texts.start, value: this.wording.date(deposit?.fromDate) },
      { label: texts.maturity, value: this.wording.date(deposit?.toDate) },
    ];
  });
}
