/*
 * Lets the customer choose which form of the name goes on the card. The options come from the
 * application details in the draft, and the choice is written back there through a two-way
 * binding, where the review and confirmation pages read it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardPictures } from '#shared/cards/card';
import { CardNameChoiceComponent } from '#shared/cards/order/card-name-choice.component';
import { allNameOptionsOf } from '#shared/cards/order/card-order';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

@Component({
  selector: 'app-apply-credit-card-select-name-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardNameChoiceComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.applyCreditCard.selectName.headings.mainTitle"
      lead="private.applyCreditCard.selectName.headings.subtitle"
      nextText="common.buttons.next"
      [canGoOn]="!!draft.selectedCardFormatName()"
      (next)="send('next')"
    >
      <app-card-name-choice [picture]="picture" [options]="options" [(name)]="draft.selectedCardFormatName" />
    </app-page>
  `,
})
export class ApplyCreditCardSelectNameViewComponent {
  protected readonly send = eventSender();
  protected readonly picture = CardPictures.credit;
  protected readonly draft = inject(ApplyCreditCardFacade).draft;
  /**
   * Offers the name without, with an initial for, and with the full middle name. If the details
   * are missing, allNameOptionsOf receives undefined for all three.
   */
  protected readonly options = allNameOptionsOf({
    embossedName: this.draft.cardApplicationDetails?.noneMiddleName,
    embossedNameWithInitial: this.draft.cardApplicationDetails?.initialMiddleName,
    embossedNameWithMiddleName: this.draft.cardApplicationDetails?.fullMiddleName,
  });

  constructor() {
    // Takes the first option unless a name was chosen before; an earlier one is kept without a
    // look at the options. With no options it stays undefined and next remains closed.
    this.draft.selectedCardFormatName.update((name) => name ?? this.options[0]);
  }
}
