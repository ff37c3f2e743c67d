/*
 * Lets the customer pick how the name is written on the card. The page loads the spellings from
 * the bank, turns them into options and preselects the first, and the button works only with a
 * name chosen. The choice goes straight into the shared draft, where the order request and the
 * success page read it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { map, tap } from 'rxjs';

import { CardPictures } from '#shared/cards/card';
import { CardNameChoiceComponent } from '#shared/cards/order/card-name-choice.component';
import { nameOptionsOf } from '#shared/cards/order/card-order';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { ConfigureCardFacade } from '../configure-card.facade';

@Component({
  selector: 'app-configure-card-name-format-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardNameChoiceComponent, PageComponent],
  template: `
    <app-page
      heading="private.newDebitCard.selectName.title"
      lead="private.newDebitCard.selectName.subtitle"
      failedText="private.newDebitCard.selectName.failed"
      nextText="common.buttons.next"
      [load]="names"
      [canGoOn]="!!name()"
      (next)="send('confirm')"
    >
      <app-card-name-choice [picture]="picture" [options]="names.value() ?? []" [(name)]="name" />
    </app-page>
  `,
})
export class ConfigureCardNameFormatViewComponent {
  private readonly facade = inject(ConfigureCardFacade);

  protected readonly send = eventSender();
  protected readonly picture = CardPictures.green;
  /**
   * The draft's own signal, not a copy, so the choice is still there when the customer comes back
   * from the delivery step.
   */
  protected readonly name = this.facade.draft.selectedName;
  /**
   * Only an empty choice is filled: with options A and B, A is preselected at first, but a B
   * chosen earlier survives a reload. An empty list leaves the name unset and the button off.
   */
  protected readonly names = pageLoad(() =>
    this.facade.getUserNameOptionsForTheCard$().pipe(
      map(nameOptionsOf),
      tap(([first]) => this.name.update((chosen) => chosen ?? first)),
    ),
  );
}
