/*
 * Shows the outcome of a reissue: the card's face, rows of details and a receipt to share. Card,
 * heading and lead are read from StopCardFacade once, on creation, so the facade must hold the
 * selected card by then. The payer is loaded afterwards, and the rows are worked out again when it
 * arrives.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import { type AnyCard, expiryText, isDebit, maskedCardNumber, nameOn, numberOf } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { productPicture } from '#shared/cards/product-picture';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { pageLoad } from '#shared/page/page-load';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { CardPayer } from '../../card-payer';
import { StopCardFacade } from '../stop-card.facade';

/** The card that replaces the stopped one. */
@Component({
  selector: 'app-reissue-card-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardResultComponent],
  template: `
    <app-card-result
      actionText="private.reissueCard.download_receipt"
      [heading]="isVirtual ? 'private.reissueCard.success_title_virtual' : 'private.reissueCard.success_title_plastic'"
      [lead]="lead"
      [rows]="rows()"
      (action)="receipt.share()"
      (done)="send('success')"
    >
      <app-card-face logoText="private.reissueCard.image_top_logo_alt" [card]="card" [picture]="picture()" />
    </app-card-result>
  `,
})
export class ReissueCardSuccessViewComponent {
  private readonly cardPayer = inject(CardPayer);
  private readonly facade = inject(StopCardFacade);

  protected readonly send = eventSender();
  /**
   * The card named by the reissue comes first. Without a reissue, or with one that names no card,
   * the selected card stands in, so the face and the rows have a card to show.
   */
  protected readonly card = this.facade.reissue?.card ?? this.facade.selectedCard;
  protected readonly picture = productPicture(this.card);
  /**
   * Only an explicit false counts as virtual. A card whose isPlastic is undefined is treated as
   * plastic, which keeps its expiry date and CVV off the page.
   */
  protected readonly isVirtual = this.facade.selectedCard.isPlastic === false;
  protected readonly lead = !this.isVirtual
    ? undefined
    : isDebit(this.card)
      ? 'private.reissueCard.success_subtitle_virtual_debit'
      : 'private.reissueCard.success_subtitle_virtual_credit';
  /**
   * The payer is looked up by the selected card, not by the one shown above.
   */
  private readonly payer = pageLoad(() => this.cardPayer.find(this.facade.selectedCard));
  /**
   * The first result may have no account yet, which is why rowsOf accepts undefined.
   */
  protected readonly rows = computed(() => rowsOf(this.card, this.isVirtual, this.payer.value()));
  protected readonly receipt = sharedFile(() => this.facade.downloadReceiptPdf(), 'DownloadReceipt.pdf');
}

function rowsOf(card: AnyCard, isVirtual: boolean, account: Account | undefined): DetailRow[] {
  const secrets: DetailRow[] = [
    { label: 'private.reissueCard.card_limit', value: isDebit(card) ? null : card.cardLimit },
    { label: 'private.reissueCard.expiry_date', value: expiryText(card.expiryDate) },
    { label: 'private.reissueCard.cvv', value: card.cvv },
  ];
  // The order here is the order on the page. A virtual card gets six rows, with limit, expiry date
  // and CVV between card number and account; a plastic one gets three.
  return [
    { label: 'private.reissueCard.card_holder', value: nameOn(card) },
    { label: 'private.reissueCard.card_no', value: (isDebit(card) ? accountNumber : maskedCardNumber)(numberOf(card)) },
    ...(isVirtual ? secrets : []),
    { id: 'account', label: 'private.reissueCard.account_no', value: accountNumber(account?.number) },
  ];
}
