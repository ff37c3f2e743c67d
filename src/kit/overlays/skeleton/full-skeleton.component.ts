/*
 * Wraps the skeleton shapes for the layer that the full skeleton service lays over the screen,
 * passing on the template it is given.
 */
import { ChangeDetectionStrategy, Component, inject, input, TemplateRef, ViewEncapsulation } from '@angular/core';

import { QuiSkeletonComponent } from './skeleton.component';
import { QUI_SKELETON_CONFIG } from './skeleton.config';

@Component({
  selector: 'qui-full-skeleton',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiSkeletonComponent],
  host: { '[style.--skeleton-time.ms]': 'transitionTime' },
  template: `<div class="qui-full-skeleton"><qui-skeleton [template]="template()" /></div>`,
})
export class QuiFullSkeletonComponent {
  /**
   * Reaches the styles as --skeleton-time; the default of 200 becomes 200ms.
   */
  protected readonly transitionTime = inject(QUI_SKELETON_CONFIG).transitionTime;
  readonly template = input<TemplateRef<unknown>>();
}
