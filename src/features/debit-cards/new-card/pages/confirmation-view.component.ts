import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { balanceAfter } from '#shared/accounts/balance-after';
import { expiryText, maskedCardNumber } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardDelivery } from '#shared/cards/order/card-order';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber, CardNumberPipe } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { walletOffer } from '../../wallet/wallet-offer';
import { kioskPickUp } from '../kiosk-pick-up';
import { NewCardFacade } from '../new-card.facade';
import { OrderReceiptComponent } from '../order-receipt.component';
import { PAGE_TEXTS } from '../page-texts';

/** The new card, and how it reaches the customer. */
@Component({
  selector: 'app-new-debit-card-confirmation-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardNumberPipe, CardResultComponent, OrderReceiptComponent],
  template: `
    <app-card-result
      actionText="private.newDebitCard.confirmation.buttons.downloadReceipt"
      [heading]="words.heading"
      [lead]="words.lead"
      [rows]="rows"
      [kiosk]="kiosk"
      [texts]="texts.result"
      [offersWallet]="!kiosk && wallet.isOffered()"
      (addToWallet)="wallet.add.run()"
      (action)="receipt.open()"
      (done)="send('back')"
    >
      <app-card-face
        [picture]="draft.pathImageCard"
        [name]="draft.selectedNameFormat()?.value"
        [number]="card.cardNumber | cardNumber"
      />
    </app-card-result>
    <app-order-receipt
      #receipt
      [heading]="receiptTitle"
      [note]="
        draft.isPrepaidCard
          ? 'private.newDebitCard.receipt.prepaidSubtitle'
          : 'private.newDebitCard.receipt.debitSubtitle'
      "
      [canSave]="!!draft.deliveryAddress"
      [file]="pdf"
      [balance]="balance()"
      [date]="card.orderedAt"
      [reference]="card.cardDescription"
    />
  `,
})
export class NewDebitCardConfirmationViewComponent {
  private readonly facade = inject(NewCardFacade);

  /** The page that follows once the phone's wallet has the card, where a journey has one. */
  readonly walletStep = input<'walletStatus'>();

  protected readonly texts = inject(PAGE_TEXTS);
  protected readonly send = eventSender();
  protected readonly draft = this.facade.draft;
  protected readonly card = this.facade.newCardDetailsFields;
  protected readonly balance = balanceAfter(this.draft.account);
  protected readonly receiptTitle = inject(TranslateService).instant(
    this.draft.isPrepaidCard ? 'private.newDebitCard.receipt.prepaidTitle' : 'private.newDebitCard.receipt.debitTitle',
    { currency: this.draft.account?.balance?.currency },
  );
  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), 'receipt.pdf', { folder: DOCUMENT_FOLDER });
  protected readonly kiosk =
    this.draft.deliveryMethod === CardDelivery.Kiosk
      ? kioskPickUp(this.texts, this.draft.isPrepaidCard, this.card.referenceKioskNumber)
      : undefined;
  protected readonly wallet = walletOffer(
    { id: this.card.cardId, number: this.card.cardNumber, nameOnCard: this.draft.selectedNameFormat()?.value },
    !this.draft.isPrepaidCard,
    this.walletStep,
  );
  protected readonly words = !this.draft.isPlastic
    ? {
        heading: this.texts.readyTitle,
        lead: this.draft.isPrepaidCard ? 'private.newDebitCard.confirmation.emptySubtitle' : this.texts.readyLead,
      }
    : this.kiosk
      ? {
          heading: this.texts.kioskTitle,
          lead: this.texts.kioskLead,
        }
      : {
          heading: this.texts.sentTitle,
          lead: 'private.newDebitCard.confirmation.deliverySubtitle',
        };
  protected readonly rows = this.getRows(inject(Wording));

  private getRows(wording: Wording): DetailRow[] {
    const { account, deliveryAddress, isPrepaidCard, selectedNameFormat } = this.draft;
    const { cardNumber, cvv, date, expiryDate } = this.card;
    const secrets = [
      { label: 'private.newDebitCard.confirmation.inputs.expiryDate', value: expiryText(expiryDate) },
      { label: 'private.newDebitCard.confirmation.inputs.CVV', value: cvv },
    ];
    return [
      { label: this.texts.cardHolder, value: selectedNameFormat()?.value },
      { id: 'number', label: this.texts.cardNumber, value: maskedCardNumber(cardNumber) },
      ...(this.facade.pinSetupBusinessGlobalParameterEnabled ? secrets : []),
      {
        label: this.texts.accountNumber,
        value: isPrepaidCard ? null : accountNumber(account?.number),
      },
      {
        label: isPrepaidCard
          ? 'private.newDebitCard.confirmation.inputs.deliveryDate'
          : 'private.newDebitCard.confirmation.inputs.issuanceDate',
        value: deliveryAddress && wording.date(date),
      },
    ];
  }
}
