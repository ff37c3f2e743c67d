/*
 * Confirms the order and offers the receipt, the wallet and, for a kiosk order, the pick-up
 * details. Most of its values are read once from the facade while the component is created, so the
 * conversion has to be stored before this page opens. One file object serves both ways to the
 * receipt: sharing it directly, or saving it from the receipt view. Done sends Back, which ends
 * the flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { balanceAfter } from '#shared/accounts/balance-after';
import { familyOf, isDebit, maskedCardNumber, nameOn, numberOf } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardDelivery } from '#shared/cards/order/card-order';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { productPicture } from '#shared/cards/product-picture';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { kioskPickUp } from '../../new-card/kiosk-pick-up';
import { OrderReceiptComponent } from '../../new-card/order-receipt.component';
import { walletOffer } from '../../wallet/wallet-offer';
import { CardDeliveryFacade } from '../card-delivery.facade';
import { deliveryResultTexts, deliveryTexts } from '../delivery-texts';

/** The plastic card is ordered. A credit card's receipt is shared at once, the others' is shown first. */
@Component({
  selector: 'app-card-delivery-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardResultComponent, OrderReceiptComponent],
  template: `
    <app-card-result
      [heading]="
        kiosk ? 'private.cardDelivery.confirmation.kioskTitle' : 'private.cardDelivery.confirmation.deliveryTitle'
      "
      [lead]="kiosk ? 'private.cardDelivery.confirmation.kioskSubtitle' : undefined"
      [actionText]="
        isCreditCard
          ? 'private.cardDelivery.confirmation.shareReceipt'
          : 'private.cardDelivery.confirmation.buttons.downloadReceipt'
      "
      [texts]="resultTexts"
      [rows]="rows"
      [kiosk]="kiosk"
      [offersWallet]="wallet.isOffered()"
      (addToWallet)="wallet.add.run()"
      (action)="isCreditCard ? pdf.share() : receipt.open()"
      (done)="send('back')"
    >
      <app-card-face [card]="card" [picture]="picture()" />
    </app-card-result>
    <app-order-receipt
      #receipt
      heading="private.cardDelivery.receipt.title"
      note="private.cardDelivery.receipt.subtitle"
      [texts]="receiptTexts"
      [canSave]="isByCourier"
      [file]="pdf"
      [balance]="balance()"
      [reference]="receiptData?.statusDescription"
    />
  `,
})
export class CardDeliverySuccessComponent {
  private readonly facade = inject(CardDeliveryFacade);
  private readonly draft = this.facade.draft;

  protected readonly send = eventSender();
  protected readonly resultTexts = deliveryResultTexts;
  protected readonly receiptTexts = deliveryTexts.receipt;
  /**
   * Decides whether the receipt view lets the customer save the file; for post and kiosk it is
   * shown without that.
   */
  protected readonly isByCourier = this.draft.selectedDeliveryOption() === CardDelivery.Courier;
  protected readonly card = this.facade.selectedCard;
  protected readonly picture = productPicture(this.card);
  protected readonly wallet = walletOffer(this.card, isDebit(this.card));
  /**
   * Not the opposite of isDebit. A card that is neither debit nor of the credit family is
   * converted through the credit resource, yet here it opens the receipt view as a debit card
   * does.
   */
  protected readonly isCreditCard = familyOf(this.card) === 'credit';
  /**
   * A plain value and no signal: a conversion stored later wouldn't show up here. It may be
   * undefined, hence the optional reads.
   */
  protected readonly receiptData = this.facade.receiptData;
  /**
   * The account comes from the draft that the first page filled, and is undefined if no paying
   * account was found.
   */
  protected readonly balance = balanceAfter(this.draft.account);
  /**
   * Given as a function, so the receipt is requested when the file is needed and not when the page
   * opens.
   */
  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), 'receipt.pdf', { folder: DOCUMENT_FOLDER });
  /**
   * Set for kiosk orders only, and its presence also switches the heading and lead. For a debit
   * card the second argument is false, for others true. Class fields are set from top to bottom,
   * so this one has to stay below card and receiptData.
   */
  protected readonly kiosk =
    this.draft.selectedDeliveryOption() === CardDelivery.Kiosk
      ? kioskPickUp(deliveryTexts, !isDebit(this.card), this.receiptData?.referenceNumber)
      : undefined;
  /**
   * Built once from the card and the draft. The card number is masked before it becomes a row, so
   * the full number doesn't reach the result component through these rows.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.cardDelivery.confirmation.inputs.cardHolder', value: nameOn(this.card) },
    { label: 'private.cardDelivery.confirmation.inputs.cardNo', value: maskedCardNumber(numberOf(this.card)) },
    {
      id: 'account',
      label: 'private.cardDelivery.confirmation.inputs.accountNo',
      value: accountNumber(this.draft.account?.number),
    },
  ];
}
