import { ChangeDetectionStrategy, Component, computed, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { familyOf } from '#shared/cards/card';
import { statusOfCard } from '#shared/cards/card-status';
import { CardStatusComponent } from '#shared/cards/card-status.component';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { AmountComponent } from '#shared/money/amount.component';

import type { CardModel } from '../../cards.types';
import type { CardAction } from '../card-actions';

/** A card in the list, with the few things that can't wait. */
@Component({
  selector: 'app-card-tile',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, CardStatusComponent, CardSummaryComponent, QuiButtonModule, QuiIconsModule, TranslatePipe],
  host: { '[attr.data-test]': 'testId()' },
  templateUrl: './card-tile.component.html',
  styleUrl: './card-tile.component.scss',
})
export class CardTileComponent {
  readonly card = input.required<CardModel>();
  readonly actions = input.required<readonly CardAction[]>();
  readonly showsBalance = input(true);

  readonly opened = output();
  readonly managed = output();
  readonly chosen = output<CardAction>();

  protected readonly isPostponed = signal(false);
  protected readonly status = computed(() => statusOfCard(this.card().model));
  protected readonly testId = computed(() => `card-${familyOf(this.card().model)}-${this.card().model.id}`);
  protected readonly opens = computed(() => {
    const status = this.status();
    return status === 'active' || status === 'frozen' || (status !== 'inactive' && this.card().isPrepaidCard);
  });
  protected readonly shownActions = computed(() =>
    this.actions().filter(({ id, isOnTile }) => isOnTile && !(id === 'activate' && this.isPostponed())),
  );
}
