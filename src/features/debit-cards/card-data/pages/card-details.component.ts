/*
 * Shows a card's number and expiry date and turns the card over on a tap. It starts with the data
 * that was released before the page opened, and uses the card's own values where that has none.
 * Asking for the CVV replaces the data, and the computed values follow.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { expiryText, numberOf } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { productPicture } from '#shared/cards/product-picture';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { privateActivateCard } from '../../debit-cards.flow-names';
import { CardDetailsFacade } from '../card-details.facade';

/** A card's data in full. A tap turns it over, and one on its back asks for the CVV. */
@Component({
  selector: 'app-card-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountNumberPipe, CardFaceComponent, PageComponent, TranslatePipe],
  templateUrl: './card-details.component.html',
  styleUrl: './card-details.component.scss',
})
export class CardDetailsComponent {
  private readonly facade = inject(CardDetailsFacade);

  protected readonly send = eventSender(privateActivateCard);
  protected readonly card = this.facade.selectedCard;
  protected readonly picture = productPicture(this.card);
  /**
   * Takes the facade's value once. A later answer gets here through `reveal`, which sets this
   * signal.
   */
  protected readonly data = signal(this.facade.cardDetailsRequestData);
  /**
   * `||` passes over an empty number too, while the `??` of the expiry date gives way only to null
   * or undefined.
   */
  protected readonly number = computed(() => this.data()?.cardNumber || numberOf(this.card));
  protected readonly expiry = computed(() => expiryText(this.data()?.expiryDate ?? this.card.expiryDate));
  protected readonly isTurned = signal(false);
  private readonly reveal = pageAction(() => this.facade.getCardDetails({ requiredCVV: true }), {
    next: ({ record }) => this.data.set(record),
  });

  /**
   * With data that came without a CVV, the first tap turns the card to its back, the second
   * requests the CVV and leaves it there, and the third turns it to the front again. If the
   * request brings none, the next tap asks once more.
   */
  protected tap(): void {
    if (this.isTurned() && !this.data()?.cvv) this.reveal.run();
    else this.isTurned.update((isTurned) => !isTurned);
  }
}
