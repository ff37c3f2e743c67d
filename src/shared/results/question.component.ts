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

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';

import { ModalComponent } from './modal.component';

/** Asks before something that cannot be taken back. Its texts are keys or finished texts. */
@Component({
  selector: 'app-question',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe, ModalComponent],
  host: { '[attr.title]': 'null' },
  template: `
    <ng-template #content>
      <app-modal
        [icon]="icon()"
        [title]="title() | label"
        [subtitle]="subtitle() | label"
        [actionButtonText]="actionButtonText() | label"
        [rejectButtonText]="rejectButtonText() ?? 'common.buttons.cancel' | label"
        [hasStyleError]="hasStyleError()"
        [isBusy]="!!isBusy()"
        (action)="confirm()"
        (close)="close(); reject.emit()"
      />
    </ng-template>
  `,
})
export class QuestionComponent {
  private readonly modalService = inject(QuiModalService);
  private readonly content = viewChild.required<TemplateRef<void>>('content');
  private modal?: QuiModalRef;

  readonly icon = input('exclamation-circle');
  readonly title = input<string>();
  readonly subtitle = input<string>();
  /** Names the effect: "Delete beneficiary", never "Yes". */
  readonly actionButtonText = input.required<string>();
  /** The answer that leaves everything as it is. Name it wherever "Cancel" could be misread. */
  readonly rejectButtonText = input<string>();
  /** False for a question whose action destroys nothing. */
  readonly hasStyleError = input(true);
  /** When bound, the question stays while its action runs and the screen closes it. Otherwise it closes by itself. */
  readonly isBusy = input<boolean>();

  readonly action = output();
  /** The other button was pressed. */
  readonly reject = output();

  constructor() {
    inject(DestroyRef).onDestroy(() => this.close());
  }

  open(): void {
    this.close();
    this.modal = this.modalService.open({
      template: this.content(),
      iconClosePosition: QuiModalCloseIconPosition.Hidden,
      closeOnBackdropClicked: true, // like Escape and the phone's back button, it leaves everything as it is
    });
  }

  close(): void {
    this.modal?.close();
  }

  protected confirm(): void {
    if (this.isBusy() === undefined) this.close();
    this.action.emit();
  }
}
