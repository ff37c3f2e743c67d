import { TitleCasePipe } from '@angular/common';
import { booleanAttribute, ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAccountCardModule } from '#kit/display/account-card/account-card.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { cardNumber } from '../wording/account-number';
import { type AnyCard, nameOn, numberOf, pictureOf } from './card';
import type { CardStatus } from './card-status';

const marks: Partial<Record<CardStatus, string>> = {
  frozen: 'snowflake',
  bankBlocked: 'lock',
  closed: 'lock',
};

/** The front of a card. What is not given is taken from `card`; a card that is still to be made has none. */
@Component({
  selector: 'app-card-face',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiAccountCardModule, QuiIconsModule, TitleCasePipe, TranslatePipe],
  host: { dir: 'ltr', '[class.small]': 'isSmall()', '[attr.aria-hidden]': 'isSmall() || null' },
  templateUrl: './card-face.component.html',
  styleUrl: './card-face.component.scss',
})
export class CardFaceComponent {
  readonly card = input<AnyCard>();
  readonly picture = input<string>();
  readonly name = input<string>();
  /** As it is to be read; by default the card's last four digits. */
  readonly number = input<string>();
  readonly expiry = input<string>();
  /** The key of the words for the bank's logo; without it the logo is decoration. */
  readonly logoText = input('');
  /** Greys a card that can't be used, and marks why. */
  readonly status = input<CardStatus>();
  /** A picture without words, beside a card's name in a list. */
  readonly isSmall = input(false, { transform: booleanAttribute });

  protected readonly shownPicture = computed(() => this.picture() ?? this.ofCard(pictureOf));
  protected readonly shownName = computed(() => this.name() ?? this.ofCard(nameOn));
  protected readonly shownNumber = computed(() => this.number() ?? cardNumber(this.ofCard(numberOf) ?? '1234'));
  protected readonly mark = computed(() => marks[this.status() ?? 'active']);

  private ofCard(read: (card: AnyCard) => string): string | undefined {
    const card = this.card();
    return card && read(card);
  }
}
