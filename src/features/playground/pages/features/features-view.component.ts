import { ChangeDetectionStrategy, Component } from '@angular/core';

import { PlaygroundFrameComponent } from '../../parts/playground-frame.component';

/** Whole sample pages, each on a stage of its own. */
@Component({
  selector: 'app-features-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PlaygroundFrameComponent],
  template: `<app-playground-frame current="features" />`,
})
export class FeaturesView {}
