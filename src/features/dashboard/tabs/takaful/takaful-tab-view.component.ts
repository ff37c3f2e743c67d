/*
 * Shows the contracts and one find-out-more component that two places can open: the contracts list
 * itself, and a plus tile that is rendered only while that list reports contracts. Its open state
 * is written to isPullToRefreshDisabled, which readers of the tab can follow. A refresh is passed
 * on to the contracts component.
 */
import { ChangeDetectionStrategy, Component, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { TakafulContractsComponent, TakafulFindOutMoreComponent, takafulTexts } from '#features/takaful/takaful.tab';

import type { TabView } from '../tab';
import { TabPlusComponent } from '../tab-plus.component';

/** The customer's takaful contracts, and how to get one. */
@Component({
  selector: 'app-takaful-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TabPlusComponent, TakafulContractsComponent, TakafulFindOutMoreComponent, TranslatePipe],
  template: `
    <app-takaful-contracts (findOutMore)="findOutMore.open()" />
    @if (contracts().hasContracts()) {
      <app-tab-plus
        product="OPEN_NEW_TAKAFUL"
        [text]="'private.dashboard.veltra_takaful.labels.newContract' | translate"
        (chosen)="findOutMore.open()"
      />
    }
    <app-takaful-find-out-more-component #findOutMore (isOpen)="isPullToRefreshDisabled.set($event)" />
  `,
  styleUrl: '../tab.scss',
})
export class TakafulTabViewComponent implements TabView {
  static readonly texts = [takafulTexts];

  /**
   * A required query throws when it is read before the child exists, so refresh needs a rendered
   * tab.
   */
  protected readonly contracts = viewChild.required(TakafulContractsComponent);

  readonly isPullToRefreshDisabled = signal(false);

  refresh(): void {
    this.contracts().refresh();
  }
}
