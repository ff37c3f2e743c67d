/*
 * Confirms the changed PIN on a result page with a single row for the card, and sends `confirm`
 * when that page reports that the customer is done.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { cardRow } from '#shared/cards/card-row';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { AssignPinFacade } from '../assign-pin.facade';

@Component({
  selector: 'app-assign-pin-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.assignPin.successView.title"
    desc="private.assignPin.successView.subtitle"
    [rows]="rows"
    (done)="send('confirm')"
  />`,
})
export class AssignPinSuccessComponent {
  protected readonly send = eventSender();
  /**
   * Built once with the component, because `inject` needs the injection context that field
   * initialisers have.
   */
  protected readonly rows = [cardRow(inject(AssignPinFacade).selectedCard)];
}
