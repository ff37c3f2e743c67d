import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, map, of } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import { CardReissue } from '#api/records/credit-cards/services';
import { type AnyCard, isPrepaid, nameOn } from '#shared/cards/card';
import { cardRow } from '#shared/cards/card-row';
import { termsPurposeOf } from '#shared/cards/order/card-order';
import { amountOf, completeFee, knownPrice } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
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
      failedText="private.reissueCard.failed"
      nextText="private.cards.order"
      [load]="rows"
      [form]="form"
      (next)="confirm.run()"
    >
      <app-review-facts [rows]="rows.value() ?? []" />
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
  private readonly wording = inject(Wording);

  protected readonly purpose = termsPurposeOf(isPrepaid(this.facade.selectedCard));
  protected readonly form = new TermsAcceptanceFormModel();
  /** The reissue is here already. One without its fees is fetched again, and is not ordered before they are known. */
  protected readonly rows = pageLoad(() => {
    const toRows = map((reissue: Reissue) => rowsOf(reissue, this.facade.selectedCard, this.wording));
    return of(this.facade.reissue as Reissue).pipe(
      toRows,
      catchError(() => this.facade.reloadReissue().pipe(toRows)),
    );
  });
  protected readonly confirm = pageAction(() => this.facade.confirmReissue(), {
    flow: reissueCardManagement,
    next: 'reissueCardSuccess',
  });
}

const priced = (price: Amount | undefined) => amountOf(knownPrice(price), price?.currency);

function rowsOf(reissue: Reissue, card: AnyCard, wording: Wording): DetailRow[] {
  const feeText = 'private.reissueCard.card_fees';
  if (reissue instanceof CardReissue) {
    return [
      cardRow(card),
      { label: 'private.reissueCard.name_card', value: reissue.holderName },
      { label: 'private.reissueCard.status', value: reissue.card?.cardStatusCodeDescription },
      { label: 'private.reissueCard.reissue_date', value: wording.date(reissue.reissueDate) },
      { label: feeText, value: priced(reissue.fee) },
    ];
  }
  // The bank may write the fee with its VAT or without. Where it names no VAT, the fee is all that is taken.
  const { vat, total } = completeFee({
    fee: reissue.feeWithoutVAT ?? reissue.fee,
    vat: reissue.vat,
    total: reissue.vat ? undefined : reissue.fee,
  });
  return [
    { ...cardRow(card), isPayee: true },
    { label: 'private.reissueCard.name', value: nameOn(card) },
    { label: 'private.reissueCard.delivery', value: reissue.card?.delivery },
    { label: feeText, value: priced(reissue.fee ?? reissue.feeWithoutVAT) },
    { label: 'private.reissueCard.vat', value: vat },
    { id: 'total', label: 'private.reissueCard.total', value: total, isTotal: true },
  ];
}
