import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { RouterOutlet } from '@angular/router';

import { Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { playground } from '#features/playground/playground.flow-names';
import { publicAuth } from '#features/public/auth/auth.flow-names';
import { QuiPageTransitionDirective } from '#kit/shell/page-transition.directive';

import { BackButton } from './start/back-button';

/** The root of the app: one outlet that the flows fill. */
@Component({
  selector: 'app-root',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [RouterOutlet, QuiPageTransitionDirective],
  template: `<router-outlet />`,
})
export class AppComponent {
  constructor() {
    inject(BackButton).registerWebBackButton();
    // The showcase is the one part of the app that has an address to type.
    const isShowcase = location.pathname.startsWith(`/${playground.moduleName}`);
    const { flowName } = isShowcase ? playground : publicAuth;
    void inject(FlowManager).startFlow(flowName, {}, { extras: { transition: Transition.Fade } });
  }
}
