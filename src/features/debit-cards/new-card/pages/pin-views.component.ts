import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardPinPageComponent } from '#shared/cards/order/card-pin-page.component';
import { eventSender } from '#shared/page/event-sender';

import { NewCardFacade } from '../new-card.facade';
import { PAGE_TEXTS } from '../page-texts';

@Component({
  selector: 'app-new-debit-card-pin-setup-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardPinPageComponent],
  template: `<app-card-pin-page
    [heading]="texts.pinTitle"
    [lead]="texts.pinLead"
    (entered)="draft.newCardPin = $event; send('next')"
  />`,
})
export class NewDebitCardPinSetupViewComponent {
  protected readonly texts = inject(PAGE_TEXTS);
  protected readonly send = eventSender();
  protected readonly draft = inject(NewCardFacade).draft;
}

@Component({
  selector: 'app-new-debit-card-re-enter-pin-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardPinPageComponent],
  template: `<app-card-pin-page
    [heading]="texts.pinAgainTitle"
    [lead]="texts.pinLead"
    [expected]="pin"
    (entered)="send('next')"
  />`,
})
export class NewDebitCardReEnterPinViewComponent {
  protected readonly texts = inject(PAGE_TEXTS);
  protected readonly send = eventSender();
  protected readonly pin = inject(NewCardFacade).draft.newCardPin;
}
