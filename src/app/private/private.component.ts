/*
 * Frames the private pages: the outlet swaps the page, while the shell around it and the two
 * second-factor components beside it stay in place. Creating the frame also sets the mobile header
 * to its default type.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { RouterOutlet } from '@angular/router';

import { QuiMobileHeaderService, QuiMobileHeaderType } from '#kit/shell/mobile-header.service';
import { QuiPageTransitionDirective } from '#kit/shell/page-transition.directive';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { MfaComponent } from '#shared/second-factor/mfa.component';
import { UnsettledHostComponent } from '#shared/second-factor/unsettled-host.component';

/** The frame of every page after the login. */
@Component({
  selector: 'app-private',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MfaComponent, QuiPageTransitionDirective, QuiShellModule, RouterOutlet, UnsettledHostComponent],
  template: `<qui-shell-container><router-outlet /><app-mfa /><app-unsettled-host /></qui-shell-container>`,
})
export class PrivateComponent {
  /**
   * inject needs the injection context that a constructor has. The header type is set once for
   * each frame that is created, not for each page shown in it.
   */
  constructor() {
    inject(QuiMobileHeaderService).setType(QuiMobileHeaderType.Default);
  }
}
