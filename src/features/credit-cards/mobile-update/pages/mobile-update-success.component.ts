/*
 * Confirms that the mobile number has changed, with one row that names the card, and passes the
 * result page's `done` on to the flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { cardRow } from '#shared/cards/card-row';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateMobileUpdate } from '../../credit-cards.flow-names';
import { CardMobileChangeFacade } from '../card-mobile-change.facade';

@Component({
  selector: 'app-mobile-update-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.mobileUpdate.success.title"
    desc="private.mobileUpdate.success.subtitle"
    [rows]="rows"
    (done)="send('done')"
  />`,
})
export class MobileUpdateSuccessComponent {
  protected readonly send = eventSender(privateMobileUpdate);
  /**
   * The card is read once, as the page is created. `inject` may be called here because field
   * initialisers run in the injection context.
   */
  protected readonly rows = [cardRow(inject(CardMobileChangeFacade).selectedCard)];
}
