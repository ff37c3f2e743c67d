/*
 * Shows the chosen holding and lets the customer go on while the market is open. The rows come
 * from the facade at once, the market hours from a request of their own.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { holdingRows } from '../../ipo-rows';
import { IpoSellFacade } from '../../ipo-sell.facade';
import { goOn } from '../go-on';

/** What a holding is worth, and whether it can be sold now. */
@Component({
  selector: 'app-ipo-sell-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      nextText="private.ipoSell.details.nextButton"
      [heading]="facade.ipoDetails?.symbolDescription"
      [load]="hours"
      [canGoOn]="!!hours.value()?.marketOpen"
      (next)="next()"
    >
      <app-detail-rows [rows]="rows" />
      @if (!hours.value()?.marketOpen) {
        <p>{{ 'private.ipoSell.details.marketClosed' | translate }}</p>
      }
    </app-page>
  `,
})
export class IpoSellDetailsViewComponent {
  protected readonly facade = inject(IpoSellFacade);

  protected readonly next = goOn();
  /**
   * Asked again here, so a market that closed since the list was loaded is noticed. Hours without
   * `marketOpen` count as closed: Next is blocked and the notice appears.
   */
  protected readonly hours = pageLoad(() => this.facade.loadOpenMarket());
  /**
   * Read once, so the holding must have been chosen before the page is created.
   */
  protected readonly rows = holdingRows(this.facade.ipoDetails);
}
