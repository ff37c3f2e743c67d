/*
 * Lists the customer's holdings next to the market hours and decides what a tap on one leads to.
 * `open` makes sure the hours are known, stores the holding in the sell facade, and then either
 * starts the sale or opens the reminder sheet. From there `remind` asks the bank for a reminder
 * and goes on to the dashboard's `reminderSet` page.
 */
import { ChangeDetectionStrategy, Component, computed, inject, linkedSignal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { of, tap } from 'rxjs';

import type { IpoCompanyRecordResponse } from '#api/records/investments/ipos';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { privateIpos, privateIpoSell } from '../../../ipos.flow-names';
import { IpoListItemComponent } from '../../ipo-list-item.component';
import { IpoSellFacade } from '../../ipo-sell.facade';
import { openingHours } from '../../opening-hours';

/** The shares that can be sold. While the market is closed, a tap offers a reminder instead. */
@Component({
  selector: 'app-ipo-sell-tab-content',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericInfoModalComponent,
    IpoListItemComponent,
    LoadingComponent,
    MissingContentComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  templateUrl: './sell-tab.component.html',
  styleUrl: './ipo-list.scss',
})
export class IpoSellTabContentComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(IpoSellFacade);
  private readonly reminder = viewChild.required(GenericInfoModalComponent);
  private readonly firstHours = pageLoad(() => this.facade.loadOpenMarket());
  /**
   * A writable copy: `open` can put in hours it fetched itself, and a new value from `firstHours`
   * replaces them.
   */
  private readonly hours = linkedSignal(this.firstHours.value);

  protected readonly holdings = pageLoad(() => this.facade.loadData());
  /**
   * Unknown hours do not count as closed, so nothing is called closed before the bank has
   * answered.
   */
  protected readonly isClosed = computed(() => !!this.hours() && !this.hours()?.marketOpen);
  protected readonly openingHours = computed(() => openingHours(this.hours()));

  /** A tap that comes before the hours, or after they failed to load, asks for them and waits. */
  protected readonly open = pageAction(
    (holding: IpoCompanyRecordResponse, skipsDetails: boolean) => {
      // Hours already here are used again without a request; `reload` is what renews them.
      const known = this.hours();
      return (known ? of(known) : this.facade.loadOpenMarket()).pipe(
        tap((hours) => {
          // Also refreshes `isClosed` and `openingHours` when the hours came from this tap.
          this.hours.set(hours);
          // The holding is stored before `next` runs, so the sale finds it. The details are
          // skipped just when the market is open: with a closed market `skipsDetails` counts as
          // false.
          this.facade.choose(holding, skipsDetails && !!hours.marketOpen);
        }),
      );
    },
    { next: ({ marketOpen }) => (marketOpen ? this.goToSale() : void this.reminder().open()) },
  );
  protected readonly remind = pageAction(() => this.facade.setOpenMarketReminder(), {
    flow: privateIpos,
    next: 'reminderSet',
  });

  /**
   * Renews both, since the holdings and the hours come from separate requests.
   */
  reload(): void {
    this.holdings.retry();
    this.firstHours.refresh();
  }

  protected goToSale(): void {
    this.activeFlow.sendEvent({ name: privateIpoSell.flowName });
  }
}
