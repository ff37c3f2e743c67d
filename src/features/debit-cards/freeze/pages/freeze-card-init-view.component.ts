/*
 * Starts the freeze or unfreeze as soon as the page is created and turns from a progress display
 * into a confirmation when the answer arrives. The facade shares one answer per flow state, so
 * creating the page again does not send a second request. A failure shows a notification and, if
 * the page is still there, cancels the flow.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { canFreeze } from '#shared/cards/card-status';
import { productPicture } from '#shared/cards/product-picture';
import { holdLinks } from '#shared/links/link-pause';
import { eventSender } from '#shared/page/event-sender';
import { endsSession } from '#shared/page/failures';
import { PageComponent } from '#shared/page/page.component';

import { FreezeCardFacade } from '../freeze-card.facade';
import { freezeTexts } from '../freeze-texts';

/** Sends the request, and tells when it is through. */
@Component({
  selector: 'app-freeze-card-init-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canGoBack="false"
      [canCancel]="!isDone()"
      [heading]="isDone() ? texts.finish : texts.wait"
      [nextText]="isDone() ? 'common.buttons.done' : undefined"
      (next)="send('confirm')"
    >
      <app-card-face [card]="card" [picture]="picture()" [status]="isFreeze === isDone() ? 'frozen' : 'active'" />
      <div role="status">
        @if (!isDone()) {
          <progress [attr.aria-label]="texts.wait | translate"></progress>
          <p>{{ 'private.freezeCard.footer.wait1' | translate }}</p>
          <p>{{ 'private.freezeCard.footer.wait2' | translate }}</p>
        }
      </div>
    </app-page>
  `,
  styles: `
    div {
      color: var(--ink-600);
      text-align: center;
    }
    progress {
      accent-color: var(--sea-700);
    }
  `,
})
export class FreezeCardInitViewComponent {
  private readonly facade = inject(FreezeCardFacade);
  private readonly notifications = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);

  protected readonly send = eventSender();
  protected readonly card = this.facade.selectedCard;
  protected readonly picture = productPicture(this.card);
  /**
   * Fixed at creation and compared with isDone in the template. A freeze goes from true === false,
   * active, to true === true, frozen; an unfreeze goes from false === false, frozen, to active.
   */
  protected readonly isFreeze = canFreeze(this.card);
  protected readonly texts = freezeTexts(this.card);
  protected readonly isDone = signal(false);

  constructor() {
    // Taken here because inject does not work in the later callback.
    const destroyRef = inject(DestroyRef);
    const hold = holdLinks();
    // A failure is told even after Cancel: the customer may think the card is frozen.
    const answer$ = this.facade.pathFreezeUnfreeze();
    // The subscription is not tied to the page's life, so the links are released when the request
    // completes or fails, not when the page closes.
    answer$.pipe(finalize(() => hold.unsubscribe())).subscribe({
      next: () => this.isDone.set(true),
      error: (failure: unknown) => {
        // Thrown on as unhandled, so that neither the notification nor Cancel follows when the
        // session ends.
        if (endsSession(failure)) throw failure;
        this.notifications.danger({ title: this.translate.instant(this.texts.error) });
        // After the page is gone or the card is no longer selected, a Cancel could reach a flow
        // that did not ask for it.
        if (!destroyRef.destroyed && this.facade.hasCard) this.send(FlowEvents.Cancel);
      },
    });
  }
}
