import { ChangeDetectionStrategy, Component } from '@angular/core';

import { PlaygroundFrameComponent } from '../../parts/playground-frame.component';

/** What the phone can do; in a browser, what its mocks answer. */
@Component({
  selector: 'app-native-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PlaygroundFrameComponent],
  template: `<app-playground-frame current="native" />`,
})
export class NativeView {}
