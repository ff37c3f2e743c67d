import { inject, Injectable } from '@angular/core';
import { Router, RouterOutlet } from '@angular/router';

import { Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';

import { QuiLanguageService } from './language.service';

/** In Arabic a page that follows comes from the left. */
const mirrored: Partial<Record<Transition, Transition>> = {
  [Transition.Forward]: Transition.Back,
  [Transition.Back]: Transition.Forward,
};

/** Tells how the page of an outlet comes in, from what the current flow asked for. */
@Injectable({ providedIn: 'root' })
export class QuiRouteAnimationService {
  private readonly router = inject(Router);
  private readonly languages = inject(QuiLanguageService);
  private readonly flows = inject(FlowManager, { optional: true });

  /** The page's address, a point and the transition; another text for every change of page. */
  getFlowState(outlet: Pick<RouterOutlet, 'isActivated'>): string {
    return `${outlet.isActivated ? this.router.url : ''}.${this.getTransition()}`;
  }

  getTransition(): Transition {
    const { forceTransition, transition } = this.flows?.getCurrentFlow()?.navigationData ?? {};
    const asked = forceTransition ?? transition;
    if (typeof asked !== 'string') return Transition.None;
    return (this.languages.currentLanguage.isRtl && mirrored[asked]) || asked;
  }
}
