/*
 * Lets the customer choose between a plastic and a virtual card, with an explanation of each. The
 * choice is bound both ways to the signal in the shared draft, so there is nothing to save on
 * leaving. Next reads the draft to pick the event: a plastic card goes on to delivery, anything
 * else straight to the review.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { privateTundraActivateVirtualCard } from '#features/merged-bank/merged-bank.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { CardPrintChoiceComponent } from '#shared/cards/order/card-print-choice.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { NewCardFacade } from '../../new-card/new-card.facade';

/** Plastic or virtual, each explained. A first card needs no least balance. */
@Component({
  selector: 'app-tundra-activate-virtual-card-print-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardPrintChoiceComponent, GenericHubContainerComponent, PageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.newDebitCard.print.title"
      lead="private.newDebitCard.print.subtitle"
      nextText="common.buttons.next"
      (next)="send(draft.isPlastic ? 'delivery' : 'next')"
    >
      <app-card-print-choice
        note="private.newDebitCard.print.plasticDescriptionCharges"
        aboutTitle="private.tundraActivateVirtualCard.plasticMethodHub.title"
        [aboutTexts]="[
          'private.tundraActivateVirtualCard.plasticMethodHub.subtitle_1',
          'private.tundraActivateVirtualCard.plasticMethodHub.subtitle_2',
        ]"
        [(method)]="draft.selectedPrintMethod"
      />
      <qui-button
        type="compact"
        data-test="about-virtual"
        [text]="'private.tundraActivateVirtualCard.virtualMethodHub.open' | translate"
        (execute)="about.openHub()"
      />
    </app-page>
    <app-generic-hub-container #about isReadOnly heading="private.tundraActivateVirtualCard.virtualMethodHub.title">
      <p>{{ 'private.tundraActivateVirtualCard.virtualMethodHub.subtitle_1' | translate }}</p>
      <p>{{ 'private.tundraActivateVirtualCard.virtualMethodHub.subtitle_2' | translate }}</p>
    </app-generic-hub-container>
  `,
})
export class TundraActivateVirtualCardPrintViewComponent {
  /**
   * Given the names of this flow because the page sends one of its steps, 'delivery', besides the
   * general events. The flow's `printProcess()` must know each event sent here.
   */
  protected readonly send = eventSender(privateTundraActivateVirtualCard);
  /**
   * With 'PLASTIC' selected, `isPlastic` is true and Next sends 'delivery'. With another method,
   * or none, it sends 'next', which leads to the review. A delivery method picked earlier may stay
   * in the draft, but then no longer counts.
   */
  protected readonly draft = inject(NewCardFacade).draft;
}
