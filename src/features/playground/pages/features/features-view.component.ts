/*
 * Renders the sample pages held in the `pages` array, one titled section for each entry, in array
 * order. The section's title is a single text key with the entry's `key` as parameter, and the
 * stage component receives the page class together with its optional inputs.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PlaygroundFrameComponent } from '../../parts/playground-frame.component';
import { PlaygroundSectionComponent } from '../../parts/playground-section.component';
import { PlaygroundStageComponent } from '../../parts/playground-stage.component';
import { pages } from './pages';

/** Whole sample pages, each on a stage of its own that can fill the screen. */
@Component({
  selector: 'app-features-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PlaygroundFrameComponent, PlaygroundSectionComponent, PlaygroundStageComponent, TranslatePipe],
  template: `
    <app-playground-frame current="features">
      @for (sample of pages; track sample.key) {
        <app-playground-section [isPage]="true" [title]="'playground.page.title' | translate: { key: sample.key }">
          <app-playground-stage [page]="sample.page" [inputs]="sample.inputs" />
        </app-playground-section>
      }
    </app-playground-frame>
  `,
})
export class FeaturesView {
  /**
   * Exposes the imported list to the template; it is the same array, not a copy. For most entries
   * `sample.inputs` is undefined, and the stage is handed that as it is.
   */
  protected readonly pages = pages;
}
