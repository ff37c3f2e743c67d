/*
 * Loads the settlement figures through the facade and lists them as rows for the car, the lease
 * account and the fees. The page component receives the load itself, while the rows are derived
 * from its value, so they follow when the figures arrive. Going on sends only the Next event; no
 * figures travel with it.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { EarlySettlementFacade } from '../early-settlement.facade';
import { detailRows } from '../settlement-rows';

/** What it costs to settle today. */
@Component({
  selector: 'app-early-settlement-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.earlySettlement.steps.details.title"
      lead="private.earlySettlement.steps.details.subtitle"
      failedText="private.earlySettlement.failed"
      nextText="private.earlySettlement.actions.next"
      [load]="figures"
      (next)="next()"
    >
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class EarlySettlementDetailsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EarlySettlementFacade);
  private readonly draft = this.facade.draft;

  /**
   * Handed to the page as `[load]`, and read again below for the rows, so both work from the same
   * request.
   */
  protected readonly figures = pageLoad(() => this.facade.preloadData());
  /**
   * `detailRows` accepts undefined, so the rows can be computed before the figures are there: the
   * labels exist and the amounts are empty. The lease is a plain field on the draft, so it is the
   * figures that trigger a new computation.
   */
  protected readonly rows = computed(() => detailRows(this.draft, this.figures.value()));

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
