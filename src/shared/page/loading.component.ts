/*
 * Puts one or several `PageLoad`s in front of projected content. Their signals are merged into one
 * state: a failure comes first, then waiting, then the content. "Try again" goes back to the loads
 * themselves, whose changed signals bring the skeleton back. Beside that, an effect times each
 * wait and fills a visually hidden live region after a long one.
 */
import { ChangeDetectionStrategy, Component, computed, effect, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSkeletonModule } from '#kit/overlays/skeleton/skeleton-container.component';

import { MissingContentComponent } from '../results/missing-content.component';
import { failureText } from './failures';
import type { PageLoad } from './page-load';

export type Loads = PageLoad | readonly PageLoad[];

/** After such a wait, whoever doesn't see the skeleton go is told that the content is there. */
const LONG_WAIT_MS = 2000;

/** Shows a skeleton in place of its content while it loads, and after a failure what happened and "Try again". */
@Component({
  selector: 'app-loading',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe, MissingContentComponent, QuiButtonModule, QuiSkeletonModule, TranslatePipe],
  template: `
    <qui-skeleton-container [isSkeleton]="isLoading()">
      @if (failures()[0]; as load) {
        <app-missing-content
          hasFailed
          data-test="load-failed"
          [heading]="failedText() ?? 'common.page.failed' | label"
          [text]="failureText(load.failure()) | label"
        >
          <qui-button typeStyle="tertiary" data-test="retry" [text]="'common.retry' | translate" (execute)="retry()" />
        </app-missing-content>
      } @else {
        <ng-content />
      }
    </qui-skeleton-container>
    <span aria-live="polite">{{ hasArrived() ? ('common.page.loaded' | translate) : '' }}</span>
  `,
  styles: `
    :host {
      display: block;
    }

    span {
      position: absolute;
      clip-path: inset(50%);
    }
  `,
})
export class LoadingComponent {
  /**
   * Without a load there is nothing to wait for, and the content shows at once.
   */
  readonly load = input<Loads>();
  /** Says what could not be loaded: a key or a finished text. */
  readonly failedText = input<string>();

  /**
   * Makes one list of every form of the input: nothing becomes [], a single load [load], and a
   * list stays as it is.
   */
  private readonly loads = computed(() => [this.load() ?? []].flat());
  protected readonly failureText = failureText;
  protected readonly failures = computed(() => this.loads().filter((load) => load.failed()));
  /**
   * One failure ends the skeleton even while other loads still run, or the retry button would stay
   * hidden until they finish.
   */
  protected readonly isLoading = computed(
    () => !this.failures().length && this.loads().some((load) => load.isLoading()),
  );

  protected readonly hasArrived = signal(false);

  constructor() {
    // The cleanup runs when `isLoading` changes or the component goes, so it marks the end of the
    // wait. A wait of 2500 ms that ends without a failure sets the flag, one of 1500 ms does not.
    effect((onCleanup) => {
      if (!this.isLoading()) return;
      const start = Date.now();
      // Empties the live region, so that the same text counts as a change after the next long
      // wait.
      this.hasArrived.set(false);
      onCleanup(() => this.hasArrived.set(Date.now() - start > LONG_WAIT_MS && !this.failures().length));
    });
  }

  /**
   * Retries every failed load, though only the first is shown. Those that succeeded keep their
   * values.
   */
  protected retry(): void {
    for (const load of this.failures()) load.retry();
  }
}
