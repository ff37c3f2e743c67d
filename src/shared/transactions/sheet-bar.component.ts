import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHeaderWithTitleComponent } from '#shared/containers/generic-header-with-title.component';

/** The first row of a sheet that has a receipt: the way out, icons placed inside, and sharing. */
@Component({
  selector: 'app-sheet-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHeaderWithTitleComponent, LabelPipe, QuiIconsModule, TranslatePipe],
  template: `
    <app-generic-header-with-title
      [headerContentLeft]="'common.buttons.close' | translate"
      [headerTitle]="heading() | label"
      (back)="done.emit()"
    >
      <ng-content />
      <qui-icon
        icon="share"
        [attr.data-test]="shareTest()"
        [class.busy]="isSharing()"
        [attr.aria-busy]="isSharing()"
        [label]="'components.receipt.share' | translate"
        (click)="share.emit()"
      />
    </app-generic-header-with-title>
  `,
  styles: `
    /* With large text the icons must leave room for the title. */
    :host {
      --icon-size: min(1.5rem, 7.5vw);
    }

    .busy {
      opacity: 0.4;
    }
  `,
})
export class SheetBarComponent {
  /** A key or a finished text. */
  readonly heading = input('components.sheet_bar.title');
  readonly isSharing = input(false);
  /** The `data-test` value of the share icon. */
  readonly shareTest = input('tx-share');

  readonly share = output();
  readonly done = output();
}
