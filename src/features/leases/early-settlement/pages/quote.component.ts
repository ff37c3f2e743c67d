/*
 * Fetches the quote, lists what the customer has to enter for a Sadad payment, and checks on
 * request whether the payment has arrived. The quote feeds the rows through computed values, so
 * they fill in once it loads. The payment check ends in one of two events: on to the documents, or
 * to the rejection page.
 */
import { ChangeDetectionStrategy, Component, computed, inject, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { OnlyEmphasisPipe } from '#core/ui/markup';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { EARLY_SETTLEMENT_FLOWS } from '../../leases.flow-names';
import { EarlySettlementFacade } from '../early-settlement.facade';
import { rejectedFor } from '../rejection';

/** What to pay through Sadad and how, and the button for those who have paid. */
@Component({
  selector: 'app-early-settlement-quote',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericHubContainerComponent,
    GenericResultPageComponent,
    PageComponent,
    OnlyEmphasisPipe,
    QuiButtonModule,
    TranslatePipe,
  ],
  templateUrl: './quote.component.html',
  styles: ':host { display: block; block-size: 100%; }',
})
export class SettlementQuoteComponent {
  private readonly facade = inject(EarlySettlementFacade);

  readonly done = output();

  protected readonly quote = pageLoad(() => this.facade.getQuote());
  /**
   * Asks the facade afresh on each run, so a customer whose payment was not found can try again
   * later.
   */
  protected readonly madePayment = pageAction(() => this.facade.checkCustomerPayment(), {
    flow: EARLY_SETTLEMENT_FLOWS,
    // Returns the event instead of sending it. True leads to the documents step; false leads to
    // the rejections step with `PaymentNotFound` and no message, a reason that is shown as pending
    // and not as a failure.
    next: (hasPaid) => (hasPaid ? { name: 'documents' } : rejectedFor('PaymentNotFound')),
  });
  /**
   * The quote's own amount wins. Until it has loaded, or if it names none, the total from the
   * earlier figures stands in; with neither, the value is undefined. `??` falls back only on null
   * or undefined, so an amount of 0 would stay.
   */
  protected readonly amountRow = computed(() => ({
    label: 'private.earlySettlement.fields.amount',
    value: this.quote.value()?.amount ?? this.facade.draft.total,
  }));
  protected readonly sadadRows = computed((): DetailRow[] => {
    // The empty object lets the destructuring work before the quote has loaded; both names are
    // then undefined and the rows still keep their places.
    const { sadadBiller, siebelReference } = this.quote.value() ?? {};
    return [
      { label: 'private.earlySettlement.fields.biller', value: sadadBiller },
      { label: 'private.earlySettlement.fields.subscriber_number', value: siebelReference, copy: siebelReference },
      this.amountRow(),
    ];
  });
}
