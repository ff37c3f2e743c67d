import { ChangeDetectionStrategy, Component } from '@angular/core';
import { RouterOutlet } from '@angular/router';

import { QuiPageTransitionDirective } from '#kit/shell/page-transition.directive';

/** The frame of every page after the login. */
@Component({
  selector: 'app-private',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [RouterOutlet, QuiPageTransitionDirective],
  template: `<router-outlet />`,
})
export class PrivateComponent {}
