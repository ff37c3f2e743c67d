import { ChangeDetectionStrategy, Component } from '@angular/core';

import { privateTundraActivateVirtualCard } from '#features/merged-bank/merged-bank.flow-names';

import { NewDebitCardConfirmationViewComponent } from '../../new-card/pages/confirmation-view.component';
import { VIRTUAL_CARD_TEXTS } from '../virtual-card-texts';

/** The usual result of an order. A page of its own follows once the wallet has the card. */
@Component({
  selector: 'app-tundra-activate-virtual-card-confirmation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewDebitCardConfirmationViewComponent],
  providers: [VIRTUAL_CARD_TEXTS],
  template: `<app-new-debit-card-confirmation-view [walletStep]="walletStep" />`,
})
export class TundraActivateVirtualCardConfirmationComponent {
  protected readonly walletStep = privateTundraActivateVirtualCard.steps.walletStatus;
}
