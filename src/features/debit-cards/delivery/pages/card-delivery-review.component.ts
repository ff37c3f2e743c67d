import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { map, type Observable, of } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { isDebit, nameOn } from '#shared/cards/card';
import { CardTermsFormModel, deliveryRow, orderRefusal } from '#shared/cards/order/card-order';
import { cardRow } from '#shared/cards/page-helpers';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { debitFeeRows, prepaidFeeRows } from '../../new-card/order-fees';
import { CardDeliveryFacade } from '../card-delivery.facade';

@Component({
  selector: 'app-card-delivery-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.newDebitCard.reviewDetails.title"
      lead="private.newDebitCard.reviewDetails.subtitle"
      failedText="private.newDebitCard.reviewDetails.failed"
      nextText="common.buttons.confirm"
      [load]="fees"
      [form]="form"
      (next)="convert.run()"
    >
      <app-detail-rows [rows]="rows()" />
      <app-accept-terms aboveAction [model]="form.termsAndConditions" />
    </app-page>
  `,
})
export class CardDeliveryReviewComponent {
  private readonly facade = inject(CardDeliveryFacade);
  private readonly card = this.facade.selectedCard;
  private readonly draft = this.facade.draft;

  protected readonly form = new CardTermsFormModel();
  protected readonly fees = pageLoad((): Observable<readonly DetailRow[]> =>
    isDebit(this.card) ? this.facade.getFees().pipe(map((fees) => debitFeeRows(...fees))) : of(prepaidFeeRows),
  );
  protected readonly rows = computed((): DetailRow[] => [
    cardRow(this.card),
    { label: 'private.newDebitCard.reviewDetails.inputs.name', value: nameOn(this.card) },
    deliveryRow('private.newDebitCard.reviewDetails.inputs.delivery', this.draft.delivery(), this.draft.address),
    ...(this.fees.value() ?? []),
  ]);
  protected readonly convert = pageAction(() => this.facade.doConvertToPlasticCard(), {
    next: FlowEvents.Next,
    failed: orderRefusal(),
  });
}
