/*
 * Shows a receipt in a sheet that its parent opens and closes through methods, not through an
 * input. The rows, the projected content and the share button are rendered only while the
 * container says it is open. The button appears once a `file` is given; a tap calls its `share`,
 * and its `isSharing` signal disables the button meanwhile. The sheet holds no state of its own:
 * whether it is open is known to the container alone.
 */
import { ChangeDetectionStrategy, Component, input, output, viewChild } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { type DetailRow, DetailRowsComponent } from '../rows/detail-rows.component';
import type { SharedFile } from './shared-file';

/** A receipt in a sheet: its facts as rows, what is placed inside below them, and the bank's PDF to share. */
@Component({
  selector: 'app-receipt-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, GenericHubContainerComponent, LabelPipe, QuiButtonModule],
  template: `
    <app-generic-hub-container
      top="44px"
      isReadOnly
      [heading]="heading()"
      [headerContentLeft]="closeText() | label"
      (close)="closed.emit()"
    >
      @if (sheet().isOpen()) {
        <div class="receipt" data-test="receipt">
          <app-detail-rows plain [rows]="rows()" />
          <ng-content />
          @if (file(); as file) {
            <qui-button
              type="full"
              typeStyle="primary"
              leftIcon="share"
              [attr.data-test]="shareTest()"
              [disabled]="file.isSharing()"
              [text]="shareText() | label"
              (execute)="file.share()"
            />
          }
        </div>
      }
    </app-generic-hub-container>
  `,
  styles: `
    .receipt {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }
  `,
})
export class ReceiptSheetComponent {
  /**
   * Required, so reading it before the view has been created throws. That makes `open` and `close`
   * unusable from a parent's constructor.
   */
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly rows = input.required<readonly DetailRow[]>();
  /** From `sharedFile`; without it there is nothing to share. */
  readonly file = input<SharedFile>();
  /** Text keys or finished texts. */
  readonly heading = input('components.receipt.title');
  /**
   * Goes through the `label` pipe in the template, as `shareText` does, while `heading` is handed
   * to the container as it stands.
   */
  readonly closeText = input('common.buttons.close');
  readonly shareText = input('components.receipt.share');
  /** The `data-test` value of the share button. */
  readonly shareTest = input('receipt-share');

  /**
   * Passes on the container's `close` event, so a parent can tidy up when the sheet goes away.
   */
  readonly closed = output();

  open(): void {
    this.sheet().openHub();
  }

  close(): void {
    this.sheet().closeHub();
  }
}
