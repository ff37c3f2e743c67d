/*
 * Lists the offerings and starts the subscription flow for the one tapped. The list belongs to
 * this component, while the choice goes into the subscribe facade, where the pages of the flow
 * read it. The card and its button do the same thing.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import type { IpoCompanyInfoResponse } from '#api/records/investments/ipos';
import { ActiveFlow } from '#core/flows/active-flow';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { privateIpoSubscribe } from '../../../ipos.flow-names';
import { IpoListItemComponent } from '../../ipo-list-item.component';
import { IpoSubscribeFacade } from '../../ipo-subscribe.facade';

/** The offerings that are open, or soon will be. */
@Component({
  selector: 'app-ipo-subscribe-tab-content',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [IpoListItemComponent, LoadingComponent, MissingContentComponent],
  template: `
    <app-loading [load]="offerings">
      <div class="cards">
        @for (offering of offerings.value(); track offering.index) {
          <app-ipo-list-item [ipo]="offering" (panelClicked)="open(offering)" (buttonClicked)="open(offering)" />
        } @empty {
          <app-missing-content
            icon="rocket"
            heading="private.ipoDashboard.ipo.no_subscribe_data"
            text="private.ipoDashboard.ipo.no_subscribe_text"
          />
        }
      </div>
    </app-loading>
  `,
  styleUrl: './ipo-list.scss',
})
export class IpoSubscribeTabContentComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(IpoSubscribeFacade);

  /**
   * Loaded anew for each instance of the tab, as the facade does not store the list.
   */
  protected readonly offerings = pageLoad(() => this.facade.loadData());

  /**
   * Called by the dashboard through its `#tab` reference, so the name and the empty parameter list
   * must stay.
   */
  reload(): void {
    this.offerings.retry();
  }

  protected open(offering: IpoCompanyInfoResponse): void {
    // Comes before the event, because the flow's pages read the offering as they are created. The
    // second argument is left out, so the first step is not skipped.
    this.facade.choose(offering);
    this.activeFlow.sendEvent({ name: privateIpoSubscribe.flowName });
  }
}
