import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { CardReissue } from '#api/records/credit-cards/services';
import { type AnyCard, isPrepaid, nameOn } from '#shared/cards/card';
import { cardRow } from '#shared/cards/card-row';
import { termsPurposeOf } from '#shared/cards/order/card-order';
import { amountOf, sumOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { reissueCardManagement } from '../../debit-cards.flow-names';
import { type Reissue, StopCardFacade } from '../stop-card.facade';

/** What the replacement costs. */
@Component({
  selector: 'app-reissue-card-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.reissueCard.title"
      lead="private.reissueCard.subtitle"
      nextText="private.cards.order"
      [form]="form"
      (next)="confirm.run()"
    >
      <app-review-facts [rows]="rows" />
      <app-accept-terms
        aboveAction
        [model]="form.termsAndConditions"
        [purpose]="purpose"
        [text]="'private.reissueCard.term_conditions' | translate"
        [linkText]="'private.reissueCard.learn_more' | translate"
      />
    </app-page>
  `,
})
export class ReissueCardReviewViewComponent {
  private readonly facade = inject(StopCardFacade);

  protected readonly purpose = termsPurposeOf(isPrepaid(this.facade.selectedCard));
  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly rows = rowsOf(this.facade.reissue as Reissue, this.facade.selectedCard, inject(Wording));
  protected readonly confirm = pageAction(() => this.facade.confirmReissue(), {
    flow: reissueCardManagement,
    next: 'reissueCardSuccess',
  });
}

function rowsOf(reissue: Reissue, card: AnyCard, wording: Wording): DetailRow[] {
  const fee = { label: 'private.reissueCard.card_fees', value: reissue.fee };
  if (reissue instanceof CardReissue) {
    return [
      cardRow(card),
      { label: 'private.reissueCard.name_card', value: reissue.holderName },
      { label: 'private.reissueCard.status', value: reissue.card?.cardStatusCodeDescription },
      { label: 'private.reissueCard.reissue_date', value: wording.date(reissue.reissueDate) },
      fee,
    ];
  }
  const total = sumOf([reissue.feeWithoutVAT ?? reissue.fee, reissue.vat]);
  return [
    { ...cardRow(card), isPayee: true },
    { label: 'private.reissueCard.name', value: nameOn(card) },
    { label: 'private.reissueCard.delivery', value: reissue.card?.delivery },
    fee,
    { label: 'private.reissueCard.vat', value: reissue.vat },
    { id: 'total', label: 'private.reissueCard.total', value: amountOf(total, reissue.fee?.currency), isTotal: true },
  ];
}
