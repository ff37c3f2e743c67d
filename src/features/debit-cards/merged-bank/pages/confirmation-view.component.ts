import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { of } from 'rxjs';

import { privateTundraActivateVirtualCard } from '#features/merged-bank/merged-bank.flow-names';
import { AppDeviceService } from '#native/device/app-device.service';
import { CardDelivery } from '#shared/cards/order/card-order';
import { pageAction } from '#shared/page/page-action';

import { NewCardFacade } from '../../new-card/new-card.facade';
import { NewDebitCardConfirmationViewComponent } from '../../new-card/pages/confirmation-view.component';
import { AppleWalletCardService, type WalletCard } from '../apple-wallet-card.service';
import { VIRTUAL_CARD_TEXTS } from '../virtual-card-texts';

/** The usual result of an order, from which the card can go into the wallet. */
@Component({
  selector: 'app-tundra-activate-virtual-card-confirmation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewDebitCardConfirmationViewComponent],
  providers: [VIRTUAL_CARD_TEXTS],
  template: `<app-new-debit-card-confirmation-view [offersWallet]="canAdd()" (addToWallet)="add.run()" />`,
})
export class TundraActivateVirtualCardConfirmationComponent {
  private readonly facade = inject(NewCardFacade);
  private readonly wallet = inject(AppleWalletCardService);
  private readonly card: WalletCard = {
    id: this.facade.newCardDetailsFields.cardId,
    number: this.facade.newCardDetailsFields.cardNumber,
    nameOnCard: this.facade.draft.selectedNameFormat()?.value,
  };
  private readonly isOffered =
    inject(AppDeviceService).isIOS() && this.facade.draft.deliveryMethod !== CardDelivery.Kiosk;

  protected readonly canAdd = toSignal(this.isOffered ? this.wallet.canAdd(this.card) : of(false), {
    initialValue: false,
  });
  protected readonly add = pageAction(() => this.wallet.addCard(this.card, true), {
    next: privateTundraActivateVirtualCard.steps.walletStatus,
  });
}
