import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { cardRow } from '#shared/cards/card-row';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateActivateDebitCard } from '../../debit-cards.flow-names';
import { DebitCardFacade } from '../debit-card.facade';

const { steps } = privateActivateDebitCard;

const texts = {
  limit: 'private.debitCard.cardLimit.success.limit',
  linked: 'private.debitCard.card_link.linked',
  unlinked: 'private.debitCard.card_link.unlinked',
};

/** A limit was changed, or an account linked or unlinked. */
@Component({
  selector: 'app-card-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.debitCard.cardLimit.success.title"
      [desc]="text"
      [rows]="rows"
      [cancelText]="isLimit ? 'private.debitCard.cardLimit.success.toCard' : 'common.buttons.done'"
      [actionText]="isLimit ? 'common.buttons.close' : undefined"
      (action)="send(steps.limit)"
      (done)="send(isLimit ? steps.details : 'back')"
    />
  `,
})
export class CardSuccessComponent {
  private readonly facade = inject(DebitCardFacade);

  protected readonly send = eventSender(privateActivateDebitCard);
  protected readonly steps = steps;
  protected readonly isLimit = this.facade.lastChange === 'limit';
  protected readonly text = [
    texts[this.facade.lastChange],
    ...(this.isLimit ? ['private.debitCard.cardLimit.success.updateSuccess'] : []),
  ]
    .map((key) => inject(TranslateService).instant(key))
    .join(' ');
  protected readonly rows = [this.facade.changedRow ?? [], cardRow(this.facade.selectedCard)].flat();
}
