import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSkeletonModule } from '#kit/overlays/skeleton/skeleton-container.component';

import { MissingContentComponent } from '../results/missing-content.component';
import { failureText } from './failures';
import type { PageLoad } from './page-load';

export type Loads = PageLoad | readonly PageLoad[];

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
  `,
  styles: ':host { display: block; }',
})
export class LoadingComponent {
  readonly load = input<Loads>();
  /** Says what could not be loaded: a key or a finished text. */
  readonly failedText = input<string>();

  private readonly loads = computed(() => [this.load() ?? []].flat());
  protected readonly failureText = failureText;
  protected readonly failures = computed(() => this.loads().filter((load) => load.failed()));
  protected readonly isLoading = computed(
    () => !this.failures().length && this.loads().some((load) => load.isLoading()),
  );

  protected retry(): void {
    for (const load of this.failures()) load.retry();
  }
}
