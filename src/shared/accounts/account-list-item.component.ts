/*
 * Draws an account from its inputs: the nickname as the panel's title, the masked number and the
 * balance below it, and a card picture on request. It has no outputs and keeps no state, so the
 * parent handles taps and decides which tile is selected. The bdi elements keep number and amount
 * left to right on a right-to-left page. In a narrow tile the card wraps below the text, which
 * asks for 9rem first. The digits on the card are fixed decoration, hidden from screen readers.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { AmountPipe } from '#core/ui/amount.pipe';
import { MaskedNumberPipe } from '#core/ui/masked-number.pipe';
import { QuiAccountCardModule } from '#kit/display/account-card/account-card.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextModule } from '#kit/display/text/text.component';

/** One account as a tile. What is placed inside stands beside its name. */
@Component({
  selector: 'app-account-list-item',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountPipe, MaskedNumberPipe, QuiAccountCardModule, QuiPanelModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-panel
      class="qui-panel--boxed-data"
      panelType="secondary"
      [class.qui-panel--active]="isSelected()"
      [title]="model()?.nickName"
    >
      <ng-template #headerTemplate><ng-content /></ng-template>
      <div class="tile">
        <div>
          <qui-text color="terciary" fontSize="xxs">
            <bdi dir="ltr">{{ model()?.number | maskedNumber }}</bdi>
          </qui-text>
          <qui-text color="terciary" fontSize="xxs">
            {{ 'components.cardListHub.balance' | translate }}: <bdi dir="ltr">{{ model()?.balance | amount }}</bdi>
          </qui-text>
        </div>
        @if (showCardImage()) {
          <qui-account-card
            class="qui-account-card--new qui-account-card--landscape qui-account-card--front qui-account-card--size-s qui-account-card--withBackground"
            backgroundImage="assets/images/cards/bkg-claw-greenmate.png"
          >
            <ng-template #frontAccountCardTemplate>
              <img class="logo" src="assets/images/orla-logo-white-outline.svg" alt="ORLA" />
              <span aria-hidden="true">0000</span>
            </ng-template>
          </qui-account-card>
        }
      </div>
    </qui-panel>
  `,
  styles: `
    :host {
      display: block;
    }

    .tile {
      display: flex;
      flex-wrap: wrap;
      align-items: end;
      justify-content: end;
      gap: var(--space-3);

      > :first-child {
        flex: 1 1 9rem;
      }
    }

    .logo {
      block-size: 1.25em;
    }
  `,
})
export class AccountListItemComponent {
  /**
   * May be missing: the template reads it with ?. and hands undefined to the pipes.
   */
  readonly model = input<Account>();
  /**
   * Left out, it counts as false and no card is drawn.
   */
  readonly showCardImage = input<boolean>();
  /**
   * Sets just the panel's active class; nothing here compares accounts.
   */
  readonly isSelected = input<boolean>();
}
