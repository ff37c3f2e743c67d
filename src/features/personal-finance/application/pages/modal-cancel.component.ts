/*
 * Puts a Cancel link in the page header and opens a dialog with two ways out. Saving for later
 * just leaves, while cancelling first asks the facade to drop the application and leaves when that
 * has succeeded. Both end in the same Cancel event, so the flow itself cannot tell them apart.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { pageAction } from '#shared/page/page-action';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';

import { ApplicationPage } from './application-page';

/** The header's Cancel: asks whether the bank is to keep the application or to drop it. */
@Component({
  selector: 'app-modal-cancel-pf',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-text type="link" data-test="cancel" (click)="isBusy() || modal.open()">{{
      'common.buttons.cancel' | translate
    }}</qui-text>
    <app-generic-info-modal
      #modal
      iconType="alert"
      [closeOnBackdropClicked]="true"
      [title]="'private.personalFinance.cancel_application.title' | translate"
      [subtitle]="'private.personalFinance.cancel_application.subtitle' | translate"
    >
      <ng-template #buttonsTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="save-for-later"
          [text]="'private.personalFinance.cancel_application.save_for_later' | translate"
          [disabled]="isBusy()"
          (execute)="leave()"
        />
        <qui-button
          class="qui-button--error"
          type="full"
          typeStyle="secondary"
          withLoader
          data-test="cancel-application"
          [text]="'private.personalFinance.cancel_application.cancel_application' | translate"
          (execute)="cancellation.run()"
        />
      </ng-template>
    </app-generic-info-modal>
  `,
})
export class ModalCancelPfComponent extends ApplicationPage {
  /**
   * Required, so reading it before the view exists would throw; leave runs only after a button in
   * the dialog was used.
   */
  private readonly question = viewChild.required(GenericInfoModalComponent);

  /**
   * With requireSync the loader must emit on subscription, otherwise creating the component
   * throws. In return the signal is never undefined. While it is true the link does not open the
   * dialog and saving for later is disabled.
   */
  protected readonly isBusy = toSignal(inject(QuiLoaderService).isLoading$, { requireSync: true });
  /**
   * Leaving hangs on the success callback, so a failed cancellation does not pass for a dropped
   * application.
   */
  protected readonly cancellation = pageAction(() => this.facade.doCancelPersonalFinanceApplication(), {
    next: () => this.leave(),
  });

  /**
   * Closes the dialog before the event goes out, as the event may take the page away.
   */
  protected leave(): void {
    this.question().close();
    this.send(FlowEvents.Cancel);
  }
}
