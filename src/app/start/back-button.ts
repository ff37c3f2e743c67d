import { Location } from '@angular/common';
import { inject, Injectable } from '@angular/core';
import { type CanActivateFn, NavigationCancel, NavigationSkipped, NavigationStart, Router } from '@angular/router';

import { FlowEvents } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';

/** Keeps the page when the browser's own history moves: only flows change pages. */
export const stayOnHistoryMove: CanActivateFn = () => inject(Router).currentNavigation()?.trigger !== 'popstate';

/** Turns the browser's back button into the event "back" of the current flow. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly flowManager = inject(FlowManager);
  private readonly location = inject(Location);
  private readonly router = inject(Router);

  registerWebBackButton(): void {
    let move: number | undefined;
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart && event.navigationTrigger === 'popstate') {
        move = event.id;
        this.location.go(this.router.url);
      }
      // The flow's own page change must not start before the router has given up the browser's.
      const isOver = event instanceof NavigationCancel || event instanceof NavigationSkipped;
      if (isOver && event.id === move) this.goBack();
    });
  }

  private goBack(): void {
    if (this.flowManager.getCurrentFlow()?.name !== 'dashboard') this.flowManager.sendEvent({ name: FlowEvents.Back });
  }
}
