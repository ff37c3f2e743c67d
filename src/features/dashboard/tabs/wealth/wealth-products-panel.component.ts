/*
 * Builds the wealth sections once, gives each its own page load, and derives from them what the
 * template can show: the sections that are switched on, the cards still loading, and whether there
 * is nothing at all. Opening a card sends the event that the card answers to the active flow, as
 * the button for a new account does with a fixed one.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateWealthDashboard } from '#features/investments/investments.flow-names';
import { IpoListItemComponent } from '#features/investments/investments.tab';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { TabPlusComponent } from '../tab-plus.component';
import { type WealthCard, wealthSections } from './wealth-cards';
import { wealthOptions } from './wealth-tab.options';

/** The customer's funds, shares and deposits. Each kind loads, and fails, on its own. */
@Component({
  selector: 'app-wealth-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FigureCardComponent,
    IpoListItemComponent,
    LoadingComponent,
    MissingContentComponent,
    QuiButtonModule,
    TabPlusComponent,
    TranslatePipe,
  ],
  templateUrl: './wealth-products-panel.component.html',
  styleUrl: '../tab.scss',
})
export class WealthProductsPanelComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly menuOptions = inject(MenuOptionsFacade);
  /**
   * Has to stay a field initializer, since wealthSections injects its facades. The loads are
   * created here and not in the computed below, so filtering again keeps the same cards.
   */
  private readonly allSections = wealthSections().map((section) => ({ ...section, card: pageLoad(section.load) }));

  /** Absent until the bank has said. */
  readonly isAccountActivated = input<boolean>();

  protected readonly options = MenuOptionIds.Wealth.Dashboard.Others;
  protected readonly sections = computed(() => this.allSections.filter(({ id }) => this.isOn(id)));
  protected readonly waiting = computed(() =>
    this.sections()
      .map(({ card }) => card)
      .filter((card) => card.isLoading()),
  );
  /**
   * False from the input settles it, while undefined does not. Otherwise each shown section must
   * have finished without a failure and without a card, so four empty sections and a failed one
   * give false. With no section shown, the answer is true.
   */
  protected readonly hasNoProducts = computed(
    () =>
      this.isAccountActivated() === false ||
      this.sections().every(({ card }) => !card.isLoading() && !card.failed() && !card.value()),
  );

  /**
   * Leaves out the sections that are switched off.
   */
  refresh(): void {
    for (const { card } of this.sections()) card.refresh();
  }

  protected isOn(id: string): boolean {
    return this.menuOptions.getEnabledFeatures(wealthOptions, id);
  }

  protected open(card: WealthCard): void {
    this.activeFlow.sendEvent(card.open());
  }

  protected openNewWealthAccount(): void {
    this.activeFlow.sendEvent({ name: privateWealthDashboard.flowName });
  }
}
