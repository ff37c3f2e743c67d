import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The first row of a sheet that has a receipt: sharing it, further icons placed inside, and the way out. */
@Component({
  selector: 'app-sheet-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiTextModule, TranslatePipe],
  template: `
    <ng-content />
    <qui-icon
      icon="share"
      [attr.data-test]="shareTest()"
      [class.busy]="isSharing()"
      [attr.aria-busy]="isSharing()"
      [label]="'components.receipt.share' | translate"
      (click)="share.emit()"
    />
    <qui-text class="done" type="link" fontSize="l" (click)="done.emit()">{{
      'common.buttons.done' | translate
    }}</qui-text>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: var(--space-6);
      min-block-size: var(--tap);
      color: var(--sea-700);
    }

    .busy {
      opacity: 0.4;
    }

    .done {
      margin-inline-start: auto;
    }
  `,
})
export class SheetBarComponent {
  readonly isSharing = input(false);
  /** The `data-test` value of the share icon. */
  readonly shareTest = input('tx-share');

  readonly share = output();
  readonly done = output();
}
