/*
 * Shows cards as slides with a row of dots below, and keeps both in step with the `selected`
 * model. A swipe and a tap on a dot both end in `choose`, which turns the index into a card and
 * sets the model, and this in turn informs the parent. The outer loop is keyed by the number of
 * cards, so a change in that number builds a new carousel that reads `startAt` afresh. The dots
 * appear only when there is more than one card.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, model, viewChild } from '@angular/core';

import { Card } from '#api/records/credit-cards/card';
import { QuiCarouselComponent, QuiCarouselModule } from '#kit/display/carousel/carousel.component';
import { expiryText } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { statusOfCard } from '#shared/cards/card-status';
import { CardNumberPipe } from '#shared/wording/account-number';

import { CreditCardsFacade } from '../../credit-cards.facade';

/** A card and, a swipe away, its supplementary cards. */
@Component({
  selector: 'app-card-carousel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardNumberPipe, QuiCarouselModule],
  template: `
    <!-- A carousel starts anew when its cards have come. -->
    @for (count of [cards()?.length]; track count) {
      <qui-carousel [startAt]="startAt()" (selectedSlideEvent)="choose($event)">
        @for (card of cards(); track card.id) {
          <ng-template quiCarouselItem>
            <app-card-face
              [card]="card"
              [picture]="facade.getCreditCardImageUrl(card)"
              [expiry]="expiryText(card.expiryDate)"
              [status]="statusOf(card)"
            />
          </ng-template>
        }
      </qui-carousel>
    }
    <div class="dots">
      @if ((cards()?.length ?? 0) > 1) {
        @for (card of cards(); track card.id) {
          <button
            type="button"
            [attr.data-test]="'card-' + card.id"
            [attr.aria-label]="(card.number | cardNumber) || card.holderName"
            [attr.aria-pressed]="card.id === selected().id"
            (click)="carousel()?.goToSlide($index); choose($index)"
          ></button>
        }
      }
    </div>
  `,
  styles: `
    :host {
      display: block;
      margin-block-end: calc(-1 * var(--space-3));
    }
    .dots {
      display: flex;
      justify-content: center;
      block-size: var(--tap);
      margin-block: calc((2rem - var(--tap)) / 2);
    }
    button {
      flex: 0 1 2.75rem;
      background: radial-gradient(circle, var(--sand-400) 0.22rem, transparent 0.26rem);
    }
    [aria-pressed='true'] {
      background: radial-gradient(circle, var(--sea-900) 0.28rem, transparent 0.32rem);
    }
  `,
})
export class CardCarouselComponent {
  protected readonly facade = inject(CreditCardsFacade);
  /**
   * Undefined until the view has rendered, and another instance once the number of cards changes,
   * so it is read anew at each tap.
   */
  protected readonly carousel = viewChild(QuiCarouselComponent);

  /**
   * Undefined means that the cards have not come yet; there are no slides or dots then.
   */
  readonly cards = input.required<readonly Card[] | undefined>();
  readonly selected = model.required<Card>();

  protected readonly expiryText = expiryText;
  protected readonly statusOf = statusOfCard;
  /**
   * The 0 stands in for a list that has not come; once it has, the selected card is expected to be
   * among its cards.
   */
  protected readonly startAt = computed(() => this.cards()?.findIndex(({ id }) => id === this.selected().id) ?? 0);

  protected choose(index: number): void {
    const card = this.cards()?.[index];
    // A tap on a dot calls this directly, and the carousel may report the same slide as well.
    // Comparing the ids makes a repeated call do nothing, so the parent hears of each change once.
    // An index outside the list gives no card and is ignored.
    if (card && card.id !== this.selected().id) this.selected.set(card);
  }
}
