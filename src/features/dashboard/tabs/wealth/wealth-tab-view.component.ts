import { Component, ChangeDetectionStrategy, inject, computed } from '@angular/core';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { TabPlusComponent } from '../tab-plus.component';
import { TranslatePipe } from '@ngx-translate/core';
import type { TabView } from '../tab';
import { ActiveFlow } from '#core/flows/active-flow';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { wealthSections, type WealthCard } from './wealth-cards';
import { pageLoad } from '#shared/page/page-load';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { wealthOptions } from './wealth-tab.options';
import { privateWealthDashboard } from '#features/investments/investments.flow-names';
import { IpoListItemComponent, ipoTexts } from '#features/investments/investments.tab';

/** The customer's funds, shares and deposits. Each kind loads, and fails, on its own. */
@Component({
  selector: 'app-wealth-tab-view',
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
  templateUrl: './wealth-tab-view.component.html',
  styleUrl: '../tab.scss',
})
export class WealthTabViewComponent implements TabView {
  static readonly texts = [ipoTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }];

  private readonly activeFlow = inject(ActiveFlow);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly allSections = wealthSections().map((section) => ({ ...section, card: pageLoad(section.load) }));

  protected readonly options = MenuOptionIds.Wealth.Dashboard.Others;
  protected readonly sections = computed(() => this.allSections.filter(({ id }) => this.isOn(id)));
  protected readonly waiting = computed(() =>
    this.sections()
      .map(({ card }) => card)
      .filter((card) => card.isLoading()),
  );
  protected readonly hasNoProducts = computed(() =>
    this.sections().every(({ card }) => !card.isLoading() && !card.failed() && !card.value()),
  );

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
