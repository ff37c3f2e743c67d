/*
 * Takes the new card's PIN on two pages that share the facade's draft. The first stores what was
 * entered in setupPin and then sends 'next'; the second hands that PIN to the shared page as the
 * expected one and moves on once it reports an entry.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardPinPageComponent } from '#shared/cards/order/card-pin-page.component';
import { eventSender } from '#shared/page/event-sender';

import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

@Component({
  selector: 'app-apply-credit-card-setup-pin-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardPinPageComponent],
  template: `<app-card-pin-page
    heading="private.applyCreditCard.setupPin.headings.mainTitle"
    lead="private.applyCreditCard.setupPin.headings.subtitle"
    (entered)="draft.setupPin = $event; send('next')"
  />`,
})
export class ApplyCreditCardSetupPinViewComponent {
  protected readonly send = eventSender();
  protected readonly draft = inject(ApplyCreditCardFacade).draft;
}

@Component({
  selector: 'app-apply-credit-card-re-enter-pin-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardPinPageComponent],
  template: `<app-card-pin-page
    heading="private.applyCreditCard.reEnterPin.headings.mainTitle"
    lead="private.applyCreditCard.reEnterPin.headings.subtitle"
    mismatchText="validators.errors.pins_not_equal"
    [expected]="pin"
    (entered)="send('next')"
  />`,
})
export class ApplyCreditCardReEnterPinViewComponent {
  protected readonly send = eventSender();
  /**
   * Copied once, when this page is constructed. The first page must therefore store the PIN before
   * it sends 'next'; in the other order this could still be undefined or an older PIN.
   */
  protected readonly pin = inject(ApplyCreditCardFacade).draft.setupPin;
}
