/*
 * Shows one source as a row: a preview for a card, then name above number, and the funds at the
 * end. The texts and the amount are computed from the `source` input, with `isCard` picking the
 * card's or the account's wording, and the template puts them together. The amount comes from
 * `fundsOf`, which `PayingAccount.covers` uses too, so the row shows the figure that a payment is
 * measured against.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { kindTextOf, productOf } from '../cards/card';
import { CardPreviewComponent } from '../cards/card-preview.component';
import { AmountComponent } from '../money/amount.component';
import { breakableNumber, cardNumber } from '../wording/account-number';
import { fundsOf, isCard, type PaymentSource } from './paying-account';

/** Name, number and balance of an account or a card. A balance that the customer hides stays hidden. */
@Component({
  selector: 'app-payment-source',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, CardPreviewComponent, TranslatePipe],
  template: `
    @if (isCard(source())) {
      <app-card-preview />
    }
    <span class="names">
      <bdi class="name">{{ name() || (kind() | translate) }}</bdi>
      &ngsp;<bdi class="number" dir="ltr">{{ number() }}</bdi>
    </span>
    &ngsp;<span class="funds">
      <app-amount [amount]="funds()" [isHidden]="source().hideBalance" />
      @if (funds()?.display || source().hideBalance) {
        &ngsp;<span class="caption">{{ 'components.payingAccount.available' | translate }}</span>
      }
    </span>
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-3);
      align-items: center;
      justify-content: space-between;
      font-weight: 500;
    }

    .names {
      display: grid;
      flex: 1 1 7rem;
      justify-items: start;
      overflow-wrap: anywhere;
    }

    .funds {
      display: grid;
      justify-items: end;
      margin-inline-start: auto;
    }

    app-card-preview ~ .names {
      flex-basis: 5rem;
    }

    .caption,
    .number {
      color: var(--ink-600);
      font-size: var(--text-s);
      font-weight: 400;
    }
  `,
})
export class PaymentSourceComponent {
  readonly source = input.required<PaymentSource>();

  /**
   * A template reaches only members of its class, so the imported function needs a place here.
   */
  protected readonly isCard = isCard;
  /**
   * May be empty, as for an account without a nickname; the template then shows the kind instead.
   */
  protected readonly name = computed(() => {
    const source = this.source();
    return isCard(source) ? productOf(source) : source.nickName;
  });
  /**
   * A card with 800 of available credit and a balance of 200 shows 800.
   */
  protected readonly funds = computed(() => fundsOf(this.source()));
  /**
   * For an account this is a translation key, so the template pipes it through `translate`, unlike
   * the name, which is shown as it is.
   */
  protected readonly kind = computed(() => {
    const source = this.source();
    return isCard(source) ? kindTextOf(source) : 'components.payingAccount.account';
  });
  protected readonly number = computed(() =>
    (isCard(this.source()) ? cardNumber : breakableNumber)(this.source().number),
  );
}
