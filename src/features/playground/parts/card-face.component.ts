/*
 * Draws a sample bank card by filling the front template of the kit's account card. The layout
 * letter decides which texts appear on the lines, while background image and logos are switched
 * separately and combine with any layout. The data on the card is fixed or translated sample text.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAccountCardModule } from '#kit/display/account-card/account-card.component';

/** How a card face is written: two short ones, one with a due date, and the full face of the card itself. */
export type CardLayout = 'A' | 'B' | 'C' | 'D';

/** A sample card. */
@Component({
  selector: 'app-card-face',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiAccountCardModule, TranslatePipe],
  template: `
    <qui-account-card
      class="qui-account-card--new qui-account-card--landscape qui-account-card--front qui-account-card--size-m"
      [class.qui-account-card--withBackground]="image()"
      [backgroundImage]="image()"
    >
      <ng-template #frontAccountCardTemplate>
        <div class="line">
          @switch (layout()) {
            @case ('A') {
              <strong>{{ 'playground.card.name' | translate }}</strong>
            }
            @case ('C') {
              <strong>{{ 'playground.card.name' | translate }}</strong>
              <span>{{ 'playground.card.due' | translate }}</span>
            }
          }
          @if (hasLogos()) {
            <img
              class="logo"
              src="assets/images/orla-logo-white-outline.svg"
              [alt]="'playground.card.logo' | translate"
            />
          }
        </div>
        @if (layout() === 'D') {
          <bdi class="number" dir="ltr">0000 0000 0000 0000</bdi>
          <div class="line">
            <small>{{ 'playground.card.valid' | translate }}<br />{{ 'playground.card.thru' | translate }}</small>
            <bdi dir="ltr">01/20</bdi>
          </div>
        }
        <div class="line">
          @if (layout() !== 'B') {
            <span>{{ 'playground.card.customer' | translate }}</span>
          }
          @if (layout() !== 'D') {
            <bdi dir="ltr">**** 0000</bdi>
          }
          @if (hasLogos()) {
            <img
              class="network"
              src="assets/images/card-logos/mastercard.svg"
              [alt]="'playground.card.network' | translate"
            />
          }
        </div>
      </ng-template>
    </qui-account-card>
  `,
  styles: `
    :host {
      display: block;
      inline-size: fit-content;
      max-inline-size: 100%;
    }

    .line {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--space-2);
      min-block-size: 1.5em;
    }

    .number {
      align-self: flex-start;
      font-size: 1.35em;
      letter-spacing: 0.06em;
    }

    .logo {
      block-size: 1.8em;
    }

    .network {
      block-size: 2em;
    }

    small {
      font-size: 0.75em;
      line-height: 1.1;
    }
  `,
})
export class CardFaceComponent {
  /**
   * A shows the card's name above, with customer and short number below. B leaves only the short
   * number, and C is A with the due text added. D, the default, drops the name and the short
   * number and shows the full number, the validity date and the customer. The first line is
   * rendered even when it is empty, and its minimum height keeps the rows below in place.
   */
  readonly layout = input<CardLayout>('D');
  /**
   * Without an image this is undefined, which also leaves off the `withBackground` class; class
   * and image come from the same value and so cannot disagree.
   */
  readonly image = input<string>();
  /**
   * Switches two pictures together: the outline logo on the first line and the network logo on the
   * last.
   */
  readonly hasLogos = input(false);
}
