/*
 * Shows a confirmation in a modal, with the content kept in a template until open() hands it to
 * the modal service. The owner supplies the texts, listens to action and does the work itself.
 * Confirming does not close the modal here, so the owner can show isBusy meanwhile and has to call
 * close() when done.
 */
import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  input,
  output,
  type TemplateRef,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';
import { ModalComponent } from '#shared/results/modal.component';

/** Asks before something that cannot be taken back. Its texts come translated. */
@Component({
  selector: 'app-question',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ModalComponent, TranslatePipe],
  template: `
    <ng-template #content>
      <app-modal
        [icon]="icon()"
        [title]="title()"
        [subtitle]="subtitle()"
        [actionButtonText]="actionButtonText()"
        [rejectButtonText]="'common.buttons.cancel' | translate"
        [hasStyleError]="true"
        [isBusy]="isBusy()"
        (action)="action.emit()"
        (close)="close()"
      />
    </ng-template>
  `,
})
export class QuestionComponent {
  private readonly modalService = inject(QuiModalService);
  private readonly content = viewChild.required<TemplateRef<void>>('content');
  private modal?: QuiModalRef;

  readonly icon = input<string>();
  readonly title = input<string>();
  readonly subtitle = input<string>();
  readonly actionButtonText = input<string>();
  readonly isBusy = input(false);

  readonly action = output();

  constructor() {
    // The modal is opened through a service and not in this component's own view, so it is closed
    // explicitly when the component goes.
    inject(DestroyRef).onDestroy(() => this.close());
  }

  open(): void {
    // There is room for one reference. Without this call a second open() would overwrite it, and
    // close() could no longer reach the earlier modal.
    this.close();
    this.modal = this.modalService.open({
      template: this.content(),
      iconClosePosition: QuiModalCloseIconPosition.Hidden,
    });
  }

  close(): void {
    this.modal?.close();
  }
}
