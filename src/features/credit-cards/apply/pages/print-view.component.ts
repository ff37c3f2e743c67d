/*
 * Asks whether the card should be plastic or virtual. The panels read and write the draft's own
 * signal, so a click is stored at once and next has nothing left to save. As the constructor makes
 * sure there is a choice, the page needs no condition for going on.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

/**
 * With as const the ids keep their literal types, 'PLASTIC' and 'VIRTUAL', instead of widening to
 * string when they are set on the signal.
 */
const methods = [
  { id: 'PLASTIC', title: 'private.applyCreditCard.print.plastic', text: 'private.applyCreditCard.print.plasticText' },
  { id: 'VIRTUAL', title: 'private.applyCreditCard.print.virtual', text: 'private.applyCreditCard.print.virtualText' },
] as const;

@Component({
  selector: 'app-apply-credit-card-print-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChoicePanelComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.applyCreditCard.print.title"
      nextText="common.buttons.next"
      (next)="send('next')"
    >
      @for (method of methods; track method.id) {
        <app-choice-panel
          group="print"
          [attr.data-test]="'apply-' + method.id"
          [heading]="method.title"
          [isChosen]="printMethod() === method.id"
          (chosen)="printMethod.set(method.id)"
        >
          <p>{{ method.text | translate }}</p>
        </app-choice-panel>
      }
    </app-page>
  `,
})
export class ApplyCreditCardPrintViewComponent {
  protected readonly send = eventSender();
  protected readonly methods = methods;
  protected readonly printMethod = inject(ApplyCreditCardFacade).draft.selectedCardPrintMethod;

  constructor() {
    // Preselects plastic on the first visit. A customer who chose 'VIRTUAL' and comes back keeps
    // it, since ?? replaces just null and undefined.
    this.printMethod.update((method) => method ?? 'PLASTIC');
  }
}
