/*
 * Shows the order for a last look, takes the customer's acceptance of the terms and starts the
 * conversion. The rows join the card, the draft from the previous page and the fees loaded here. A
 * successful conversion leads to the Next event, which the flow answers with the success page.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, type Observable, of } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { isDebit, isPrepaid, nameOn } from '#shared/cards/card';
import { cardRow } from '#shared/cards/card-row';
import { deliveryRow, orderRefusal, termsPurposeOf } from '#shared/cards/order/card-order';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { termsSheet } from '#shared/reference/terms-sheet';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { debitFeeRows, prepaidFeeRows } from '../../new-card/order-fees';
import { CardDeliveryFacade } from '../card-delivery.facade';
import { deliveryTexts } from '../delivery-texts';

/**
 * Reads the draft but doesn't write to it: to change the delivery, the customer goes back to the
 * first step.
 */
@Component({
  selector: 'app-card-delivery-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.cardDelivery.reviewDetails.title"
      lead="private.cardDelivery.reviewDetails.subtitle"
      failedText="private.cardDelivery.reviewDetails.failed"
      nextText="private.cards.order"
      [load]="fees"
      [form]="form"
      (next)="convert.run()"
    >
      <app-review-facts [rows]="rows()" />
      <app-accept-terms
        aboveAction
        [sheet]="termsSheet"
        [model]="form.termsAndConditions"
        [purpose]="purpose"
        [text]="'private.cardDelivery.reviewDetails.acceptTandC' | translate"
        [linkText]="'private.cardDelivery.common.learnMore' | translate"
      />
    </app-page>
  `,
})
export class CardDeliveryReviewComponent {
  private readonly facade = inject(CardDeliveryFacade);
  /**
   * Taken once, so the terms, fees and rows describe the same card for as long as the page lives.
   */
  private readonly card = this.facade.selectedCard;
  private readonly draft = this.facade.draft;

  protected readonly termsSheet = termsSheet();
  /**
   * The terms depend on isPrepaid while the fees below depend on isDebit. These are separate
   * tests, and a card may fail both.
   */
  protected readonly purpose = termsPurposeOf(isPrepaid(this.card));
  /**
   * The page gets the whole form and the terms component only its one field, so accepting the
   * terms there changes the form that the page watches.
   */
  protected readonly form = new TermsAcceptanceFormModel();
  /**
   * A debit card's fees are requested, and the pair is spread into the arguments after the texts:
   * [cardFee, undefined] for post or kiosk. Other cards need no request, as their rows are built
   * from the texts alone; of() wraps them because pageLoad is given an Observable in both cases.
   */
  protected readonly fees = pageLoad((): Observable<readonly DetailRow[]> =>
    isDebit(this.card)
      ? this.facade.getFees().pipe(map((fees) => debitFeeRows(deliveryTexts.fees, ...fees)))
      : of(prepaidFeeRows(deliveryTexts.fees)),
  );
  /**
   * Computed again when the fees arrive. Until then the list holds three rows: card, name and
   * delivery. The isPayee flag follows the spread, so it holds whatever cardRow returns.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { ...cardRow(this.card), isPayee: true },
    { label: 'private.cardDelivery.reviewDetails.inputs.name', value: nameOn(this.card) },
    deliveryRow(
      'private.cardDelivery.reviewDetails.inputs.delivery',
      this.draft.selectedDeliveryOption(),
      this.draft.address,
    ),
    ...(this.fees.value() ?? []),
  ]);
  /**
   * The facade is called inside the function, so the request is built from the draft at the moment
   * the customer confirms. The refusal handler gets this page's own text for too many cards.
   */
  protected readonly convert = pageAction(() => this.facade.doConvertToPlasticCard(), {
    next: FlowEvents.Next,
    failed: orderRefusal('private.cardDelivery.reviewDetails.errors.maxNumberCards'),
  });
}
