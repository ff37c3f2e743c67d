/*
 * Places the regions for leases, personal finance and home finance below each other, each only if
 * its main feature is on. The tab holds no finance data: a refresh is passed to the load of each
 * region on the page. Links into the tab and the button for applying both end in the personal
 * region's land method.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { residentialFinanceTexts } from '#features/home-finance/home-finance.tab';
import { autoLeaseDashboardMenuOptions } from '#features/leases/leases.options';
import { PersonalFinanceFacade } from '#features/personal-finance/personal-finance.facade';
import { personalFinanceTexts } from '#features/personal-finance/personal-finance.tab';
import type { AppLinkData } from '#shared/links/app-link';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { privateDashboard } from '../../dashboard.flow-names';
import type { TabView } from '../tab';
import { TabPlusComponent } from '../tab-plus.component';
import { residentialFinanceDashboardMenuOptions } from './finance-tab.options';
import { HomeFinanceRegionComponent } from './home-finance-region.component';
import { LeaseRegionComponent } from './lease-region.component';
import { PersonalRegionComponent } from './personal-region.component';

const { Autolease, PersonalFinance, ResidentialFinance } = MenuOptionIds.Finance.Dashboard;

/** The customer's car leases, personal finance and home finance. Each region loads, and fails, by itself. */
@Component({
  selector: 'app-finance-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [HomeFinanceRegionComponent, LeaseRegionComponent, PersonalRegionComponent, TabPlusComponent, TranslatePipe],
  template: `
    @if (showsLeases()) {
      <app-lease-region />
    }
    @if (showsPersonalFinance()) {
      <app-personal-region />
    }
    @if (showsHomeFinance()) {
      <app-home-finance-region />
    }
    @if (showsPersonalFinance()) {
      <app-tab-plus
        product="APPLY_FOR_FINANCE"
        [text]="'private.dashboard.buttons.applyForFinance' | translate"
        (chosen)="applyForFinance()"
      />
    }
  `,
  styleUrl: '../tab.scss',
})
export class FinanceTabViewComponent implements TabView {
  /**
   * The tab's own texts are given as functions, so a language is imported only when its function
   * is called. The other two entries come from the features whose regions are shown here.
   */
  static readonly texts = [
    { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
    personalFinanceTexts,
    residentialFinanceTexts,
  ];

  private readonly finances = inject(PersonalFinanceFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  /**
   * Each of the three queries is undefined while its region is switched off.
   */
  private readonly leases = viewChild(LeaseRegionComponent);
  private readonly personal = viewChild(PersonalRegionComponent);
  private readonly homes = viewChild(HomeFinanceRegionComponent);

  protected readonly showsLeases = computed(() =>
    this.menuOptions.getEnabledFeatures(autoLeaseDashboardMenuOptions, Autolease.Others.Main),
  );
  /**
   * Decides on both the personal region and the button for applying, so the region that handles
   * the button is shown along with it.
   */
  protected readonly showsPersonalFinance = computed(() => this.finances.offers(PersonalFinance.Others.Main));
  protected readonly showsHomeFinance = computed(() =>
    this.menuOptions.getEnabledFeatures(residentialFinanceDashboardMenuOptions, ResidentialFinance.Others.Main),
  );

  /**
   * Needs a public load on each region. Regions that aren't rendered are skipped, and the others
   * don't wait for one another.
   */
  refresh(): void {
    for (const region of [this.leases(), this.personal(), this.homes()]) region?.load.refresh();
  }

  /**
   * Hands the link's step to the personal region whatever it is. If that region isn't rendered,
   * the step is dropped.
   */
  land({ step }: AppLinkData): void {
    this.personal()?.land(step);
  }

  /**
   * Takes the same path as a link, with the landing of the calculator hub as a fixed step.
   */
  protected applyForFinance(): void {
    this.personal()?.land(privateDashboard.landings.pfCalculatorHub);
  }
}
