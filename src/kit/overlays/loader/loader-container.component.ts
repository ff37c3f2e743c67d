/*
 * Switches between spinner and projected content as the loader service announces its state. The
 * content is created by the parent either way, so it keeps its state while it is out of the page.
 */
import { ChangeDetectionStrategy, Component, inject, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconComponent } from '../../shell/icon/icon.component';
import { QuiLoaderService } from './loader.service';

/** Shows a spinner in place of its content while the app's loader is at work. */
@Component({
  selector: 'qui-loader-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent, TranslatePipe],
  template: `
    <div class="qui-loader">
      @if (isLoading()) {
        <qui-icon class="qui-loader__icon" icon="spinner" role="img" [label]="'qui-component.loading' | translate" />
      } @else {
        <ng-content />
      }
    </div>
  `,
  styleUrl: './loader.scss',
})
export class QuiLoaderContainerComponent {
  /**
   * `requireSync` throws unless a value comes on subscribing; the service's BehaviorSubject gives
   * one.
   */
  protected readonly isLoading = toSignal(inject(QuiLoaderService).isLoading$, { requireSync: true });
}
