/*
 * Wraps the icon in the loader container, which puts the spinner in its place while work is in
 * progress.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiLoaderContainerComponent } from '#kit/overlays/loader/loader-container.component';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

/** An icon, or the spinner while the app's loader is at work. */
@Component({
  selector: 'qui-loading-icon',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconComponent, QuiLoaderContainerComponent],
  template: `
    <qui-loader-container>
      @if (icon(); as name) {
        <qui-icon [icon]="name" />
      }
    </qui-loader-container>
  `,
})
export class QuiLoadingIconComponent {
  /**
   * Without a name no icon is drawn, but the container is still there.
   */
  readonly icon = input<string | null>();
}
