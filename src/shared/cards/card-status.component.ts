/*
 * Shows one translated word for the state of a card. The word, the host's class and its visibility
 * all come from one computed status, so they change together with the card.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { AnyCard } from './card';
import { type CardStatus, statusOfCard } from './card-status';

/**
 * The `Record` type stops the build when a `CardStatus` has no text here.
 */
const texts: Record<CardStatus, string> = {
  active: 'private.cards.status.active',
  inactive: 'private.cards.status.inactive',
  frozen: 'private.cards.status.frozen',
  bankBlocked: 'private.cards.status.bankBlocked',
  closed: 'private.cards.status.closed',
};

/** Whether a card can be used, in a word. */
@Component({
  selector: 'app-card-status',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  host: { '[class]': 'status()', '[hidden]': '!status()' },
  template: `@if (status(); as status) {
    {{ texts[status] | translate }}
  }`,
  styleUrl: './card-status.component.scss',
})
export class CardStatusComponent {
  readonly card = input.required<AnyCard>();

  protected readonly texts = texts;
  /**
   * Undefined for a code in no group, and then the host is hidden.
   */
  protected readonly status = computed(() => statusOfCard(this.card()));
}
