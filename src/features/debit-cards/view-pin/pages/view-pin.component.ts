/*
 * Shows the selected card's PIN in a viewer field, with a Done button that sends back, the event
 * on which the flow ends. The page requests nothing itself: the facade must already hold the PIN
 * when the page is created.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { QuiPinViewerFieldModel } from '#kit/forms/models/viewer-field.model';
import { QuiPinViewerFieldModule } from '#kit/forms/viewer-fields/pin-viewer-field.component';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { ViewPinFacade } from '../view-pin.facade';

/** The PIN, one digit at a time. */
@Component({
  selector: 'app-view-pin',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardSummaryComponent, PageComponent, QuiPinViewerFieldModule],
  template: `
    <app-page
      canGoBack="false"
      heading="private.viewPin.main.title"
      lead="private.viewPin.main.subtitle"
      nextText="common.buttons.done"
      (next)="send('back')"
    >
      <app-card-summary [card]="card" />
      <qui-pin-viewer-field hiddenCharacter=" " [model]="pin" />
    </app-page>
  `,
  styles: 'qui-pin-viewer-field { margin-block-start: var(--space-6); }',
})
export class ViewPinComponent {
  private readonly facade = inject(ViewPinFacade);

  protected readonly send = eventSender();
  protected readonly card = this.facade.selectedCard;
  /**
   * Reads the PIN once. A value that reaches the facade later doesn't get into this model, so the
   * request has to come first.
   */
  protected readonly pin = new QuiPinViewerFieldModel({ defaultValue: this.facade.cardPin });
}
