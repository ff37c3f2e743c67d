/*
 * Shows the result of a card application, built from the facade's draft (what the customer chose)
 * and its applicationResponse (what came back). The values are read once, while the component is
 * constructed, so both must be in place before this page opens. The fields build on each other:
 * holder and number feed the card face and the rows, and kiosk decides the outcome texts and which
 * rows get a value. The page itself then offers two ways on, sharing the receipt or sending
 * 'cancel' when done.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardPictures, expiryText, maskedCardNumber } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { ApplyCreditCardFacade } from '../apply-credit-card.facade';
import { limitRow } from '../limit-row';

const outcomes = {
  virtual: {
    title: 'private.applyCreditCard.confirmation.virtualCard.title',
    text: 'private.applyCreditCard.confirmation.virtualCard.description',
  },
  kiosk: {
    title: 'private.applyCreditCard.confirmation.printAtKiosk.title',
    text: 'private.applyCreditCard.confirmation.printAtKiosk.description',
  },
  post: {
    title: 'private.applyCreditCard.confirmation.delivery.title',
    text: 'private.applyCreditCard.confirmation.delivery.description',
  },
};

/** The new card, and how it reaches the customer. */
@Component({
  selector: 'app-apply-credit-card-confirmation-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardResultComponent],
  template: `
    <app-card-result
      actionText="private.applyCreditCard.buttons.downloadReceipt"
      [texts]="texts"
      [heading]="outcome.title"
      [lead]="outcome.text"
      [rows]="rows"
      [kiosk]="kiosk"
      (action)="pdf.share()"
      (done)="send('cancel')"
    >
      <app-card-face [picture]="picture" [name]="holder" [number]="number" />
    </app-card-result>
  `,
})
export class ApplyCreditCardConfirmationViewComponent {
  /**
   * Field initializers run from top to bottom, so facade, draft and card have to stay above the
   * fields that read them.
   */
  private readonly facade = inject(ApplyCreditCardFacade);
  private readonly draft = this.facade.draft;
  private readonly card = this.facade.applicationResponse;

  protected readonly send = eventSender();
  protected readonly texts = {
    kioskReference: 'private.applyCreditCard.confirmation.printAtKiosk.referenceNumber',
    kioskLocations: 'private.applyCreditCard.confirmation.printAtKiosk.viewLocations',
  };
  protected readonly picture = CardPictures.credit;
  protected readonly holder = this.draft.selectedCardFormatName()?.value;
  /**
   * A missing response, receipt or number reaches maskedCardNumber as undefined, so that function
   * settles what is shown then.
   */
  protected readonly number = maskedCardNumber(this.card?.receipt?.creditCardNumberMasked);
  /**
   * An object even when the reference number is missing, so its truthiness alone says "kiosk" to
   * the outcome and the rows below.
   */
  protected readonly kiosk = this.draft.isForKiosk ? { referenceNumber: this.card?.referenceNumber } : undefined;
  /**
   * Plastic is tested first, so a card that isn't plastic counts as virtual whatever the delivery
   * says. With isPlastic true and isForKiosk true, kiosk is an object and the key is 'kiosk'; with
   * isForKiosk false it is undefined and the key is 'post'.
   */
  protected readonly outcome = outcomes[!this.draft.isPlastic ? 'virtual' : this.kiosk ? 'kiosk' : 'post'];
  protected readonly pdf = sharedFile(() => this.facade.getReceiptPDF(), 'receipt.pdf', { folder: DOCUMENT_FOLDER });
  /**
   * A card printed at a kiosk gets null for its expiry date and its cvv, even if the response
   * holds them. Holder, number and limit are filled in for each outcome.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.applyCreditCard.confirmation.inputs.cardHolder', value: this.holder },
    { label: 'private.applyCreditCard.confirmation.inputs.cardNumber', value: this.number },
    limitRow('private.applyCreditCard.confirmation.inputs.cardLimit', this.facade.approvedLimit),
    {
      label: 'private.applyCreditCard.confirmation.inputs.expiryDate',
      value: this.kiosk ? null : expiryText(this.card?.expiryDate),
    },
    { id: 'cvv', label: 'private.applyCreditCard.confirmation.inputs.cvv', value: this.kiosk ? null : this.card?.cvv },
  ];
}
