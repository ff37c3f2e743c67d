import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconComponent } from '../../shell/icon/icon.component';

/** Nothing but the ground that keeps the page from being touched. */
@Component({
  selector: 'qui-loader-backdrop',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  template: '',
  styleUrl: './loader.scss',
})
export class QuiLoaderBackdropComponent {}

/** A loader over the whole of its container, which must be positioned, while `isLoading` is true. */
@Component({
  selector: 'qui-loader-full',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent, TranslatePipe],
  host: { class: 'qui-component qui-loader-full', '[hidden]': '!isLoading()', role: 'status' },
  template: `
    @if (isLoading()) {
      <qui-icon class="qui-loader__icon" icon="spinner" role="img" [label]="'qui-component.loading' | translate" />
    }
  `,
  styleUrl: './loader.scss',
})
export class QuiLoaderFullComponent {
  readonly isLoading = input<boolean | null>(false);
}
