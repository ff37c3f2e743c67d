/*
 * Wraps the PIN, delivery and review pages of the usual card order so that they speak to a
 * customer of the merged bank. Each wrapper provides `VIRTUAL_CARD_TEXTS` on itself, so whatever
 * injects `PAGE_TEXTS` beneath it gets that wording, while the same page used in the usual order
 * is unaffected. The wrappers hold no state or logic.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { NewDebitCardDeliveryViewComponent } from '../../new-card/pages/delivery-view.component';
import {
  NewDebitCardPinSetupViewComponent,
  NewDebitCardReEnterPinViewComponent,
} from '../../new-card/pages/pin-views.component';
import { NewDebitCardReviewDetailsViewComponent } from '../../new-card/pages/review-details-view.component';
import { VIRTUAL_CARD_TEXTS } from '../virtual-card-texts';

// The pages of any order, in the words for a customer of the merged bank.

@Component({
  selector: 'app-tundra-activate-virtual-card-pin-setup-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewDebitCardPinSetupViewComponent],
  providers: [VIRTUAL_CARD_TEXTS],
  template: '<app-new-debit-card-pin-setup-view />',
})
export class TundraActivateVirtualCardPinSetupViewComponent {}

/**
 * Needs a provider of its own: what a component provides reaches its own view, not the page shown
 * before or after it.
 */
@Component({
  selector: 'app-tundra-activate-virtual-card-re-enter-pin-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewDebitCardReEnterPinViewComponent],
  providers: [VIRTUAL_CARD_TEXTS],
  template: '<app-new-debit-card-re-enter-pin-view />',
})
export class TundraActivateVirtualCardReEnterPinViewComponent {}

@Component({
  selector: 'app-tundra-activate-virtual-card-delivery-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewDebitCardDeliveryViewComponent],
  providers: [VIRTUAL_CARD_TEXTS],
  template: '<app-new-debit-card-delivery-view />',
})
export class TundraActivateVirtualCardDeliveryViewComponent {}

/**
 * The one wrapper here that sets an input. In this order the customer picks the account on the
 * preview page, so the review names it.
 */
@Component({
  selector: 'app-tundra-activate-virtual-card-review-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewDebitCardReviewDetailsViewComponent],
  providers: [VIRTUAL_CARD_TEXTS],
  template: '<app-new-debit-card-review-details-view [namesAccount]="true" />',
})
export class TundraActivateVirtualCardReviewDetailsViewComponent {}
