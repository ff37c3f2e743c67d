/*
 * Lets the customer choose how the plastic card is delivered, or says that the balance is too low.
 * The account is loaded first and decides which of the two is shown. The delivery option goes into
 * the facade's draft as soon as it is picked, while the address is copied there only on Next, just
 * before the event that moves the flow on.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { isDebit } from '#shared/cards/card';
import { CardDeliveryChoiceComponent } from '#shared/cards/order/card-delivery-choice.component';
import { CardDelivery } from '#shared/cards/order/card-order';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { accountNumber } from '#shared/wording/account-number';

import { holdsAtLeast, LEAST_BALANCE_FOR_PLASTIC } from '../../new-card/order-fees';
import { CardDeliveryFacade } from '../card-delivery.facade';

const { Courier, Kiosk, Post } = CardDelivery;

/** How the plastic card reaches the customer, if the account can pay for one. Only debit cards go by post. */
@Component({
  selector: 'app-card-delivery-init',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardDeliveryChoiceComponent, MissingContentComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.cardDelivery.delivery.title"
      [lead]="hasFunds() ? 'private.cardDelivery.delivery.subtitle' : undefined"
      [nextText]="hasFunds() ? 'common.buttons.next' : undefined"
      [load]="account"
      [canGoOn]="!!choice()?.canGoOn()"
      (next)="draft.address = choice()?.address(); send('next')"
    >
      @if (hasFunds()) {
        <app-card-delivery-choice
          addressText="private.cardDelivery.delivery.delivery_address"
          kioskText="private.cardDelivery.delivery.kioskMethod"
          kioskNote="private.cardDelivery.delivery.kioskDescription"
          locationsText="private.cardDelivery.delivery.viewLocations"
          [offers]="offers"
          [courierText]="
            isDebitCard
              ? 'private.cardDelivery.delivery.fastCourierMethod'
              : 'private.cardDelivery.delivery.fastCourierMethodFree'
          "
          [(delivery)]="draft.selectedDeliveryOption"
        />
      } @else {
        <app-missing-content
          icon="wallet"
          heading="private.cardDelivery.insufficientFunds.title"
          [text]="'private.cardDelivery.insufficientFunds.subtitle' | translate: { account: number() }"
        />
      }
    </app-page>
  `,
})
export class CardDeliveryInitComponent {
  private readonly facade = inject(CardDeliveryFacade);

  protected readonly send = eventSender();
  /**
   * Undefined while the insufficient funds message is shown, as the choice component isn't
   * rendered then. The page's canGoOn becomes false in that case.
   */
  protected readonly choice = viewChild(CardDeliveryChoiceComponent);
  /**
   * The facade's own object and no copy, so what the template writes here is what the review page
   * and the request read.
   */
  protected readonly draft = this.facade.draft;
  protected readonly isDebitCard = isDebit(this.facade.selectedCard);
  /**
   * Settled once, when the page is created: three ways for a debit card, courier and kiosk for the
   * others.
   */
  protected readonly offers = this.isDebitCard ? [Post, Courier, Kiosk] : [Courier, Kiosk];
  /**
   * Loading also puts the account into the draft, where the success page finds it for the balance
   * and account number.
   */
  protected readonly account = pageLoad(() => this.facade.loadAccount());
  /**
   * The two invisible characters isolate the number as left-to-right text, so its parts keep their
   * order inside an Arabic sentence.
   */
  protected readonly number = computed(() => `\u2066${accountNumber(this.account.value()?.number)}\u2069`);
  /** Without a known account the bank decides. */
  protected readonly hasFunds = computed(() => {
    // An undefined account gives true, so the choice and the Next button are offered. Only an
    // account that is known and fails the balance check brings up the message.
    const account = this.account.value();
    return !account || holdsAtLeast(account, LEAST_BALANCE_FOR_PLASTIC);
  });
}
