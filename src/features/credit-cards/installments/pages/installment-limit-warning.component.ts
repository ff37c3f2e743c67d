/*
 * Tells the customer in a modal, with one button, that no further plan can be added. The modal
 * sits in an ng-template, so nothing shows until a parent calls open(); that passes the template
 * to the modal service and keeps the returned reference, which the button uses to close it.
 */
import { ChangeDetectionStrategy, Component, inject, type TemplateRef, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';
import { ModalComponent } from '#shared/results/modal.component';

/** Says that the card has as many plans as it can have. */
@Component({
  selector: 'app-installment-limit-warning',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ModalComponent, TranslatePipe],
  template: `
    <ng-template #content>
      <app-modal
        icon="exclamation-circle"
        [hasStyleError]="false"
        [title]="'private.creditCardInstallment.installmentLimitWarning.title' | translate"
        [subtitle]="'private.creditCardInstallment.installmentLimitWarning.subtitle' | translate"
        [actionButtonText]="'private.creditCardInstallment.installmentLimitWarning.buttons.ok' | translate"
        (action)="modal?.close()"
      />
    </ng-template>
  `,
})
export class InstallmentLimitWarningComponent {
  private readonly modalService = inject(QuiModalService);
  private readonly content = viewChild.required<TemplateRef<void>>('content');
  protected modal?: QuiModalRef;

  open(): void {
    // With the close icon hidden, the button is the control that this component offers for
    // closing, so the reference has to be stored: without it modal?.close() would do nothing.
    this.modal = this.modalService.open({
      template: this.content(),
      iconClosePosition: QuiModalCloseIconPosition.Hidden,
    });
  }
}
