/*
 * Shows one card as a row, derived wholly from the card and an optional picture. Computed values
 * pass the card through the helpers that know how debit and credit cards differ, so the template
 * never asks for the kind.
 */
import { TitleCasePipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';

import { CardNumberPipe } from '../wording/account-number';
import { type AnyCard, kindTextOf, nameOn, numberOf, productOf } from './card';
import { CardFaceComponent } from './card-face.component';
import { statusOfCard } from './card-status';

/** Names a card in one row: its picture, product, last digits and holder. Content inside stands below them. */
@Component({
  selector: 'app-card-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardNumberPipe, LabelPipe, TitleCasePipe],
  template: `
    <app-card-face isSmall [card]="card()" [picture]="picture()" [status]="status()" />
    <span class="words">
      <span class="title"
        >{{ title() | label }}&ngsp;<bdi dir="ltr">{{ number() | cardNumber }}</bdi></span
      >
      <small>{{ name() | titlecase }}</small>
      <ng-content />
    </span>
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: var(--space-3);
      text-align: start;
    }
    .words {
      display: grid;
      flex: 1 1 8rem;
      justify-items: start;
      gap: 0.125rem;
      min-inline-size: 0;
    }
    .title {
      font-weight: 500;
    }
    small {
      color: var(--ink-600);
      font-size: var(--text-s);
    }
  `,
})
export class CardSummaryComponent {
  readonly card = input.required<AnyCard>();
  readonly picture = input<string>();

  /**
   * `productOf` gives nothing for a debit card, or for another card with neither nickname nor
   * type. The title is then a text key instead of a name, which is why the template pipes it
   * through `label`.
   */
  protected readonly title = computed(() => productOf(this.card()) ?? kindTextOf(this.card()));
  protected readonly name = computed(() => nameOn(this.card()));
  /**
   * An empty string when the card has no number.
   */
  protected readonly number = computed(() => numberOf(this.card()));
  /**
   * Undefined for an unknown code, and handed to the card face as such.
   */
  protected readonly status = computed(() => statusOfCard(this.card()));
}
