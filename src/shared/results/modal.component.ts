import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The inside of a modal with up to two buttons. The screen opens the modal and hands in finished texts. */
@Component({
  selector: 'app-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiTextModule],
  templateUrl: './modal.component.html',
})
export class ModalComponent {
  readonly icon = input<string>();
  readonly title = input<string>();
  readonly subtitle = input<string>();
  readonly actionButtonText = input<string>();
  readonly rejectButtonText = input<string>();
  /** For a modal that only informs: its one button closes it. */
  readonly actionButtonAsReject = input<boolean>();
  readonly hasStyleError = input(false);
  /** The work of the action button runs: it cannot be pressed again. */
  readonly isBusy = input(false);

  readonly action = output();
  // eslint-disable-next-line @angular-eslint/no-output-native -- callers know it by this name
  readonly close = output();

  protected press(): void {
    if (this.actionButtonAsReject()) this.close.emit();
    else this.action.emit();
  }
}
