import { inject } from '@angular/core';
import type { CanActivateFn } from '@angular/router';

import { FlowManager } from '#core/flows/flow-manager';
import { LoginFacade } from '#shared/session/login.facade';

/** Lets nobody into the private area without a login; a flow that came too late for its session goes, too. */
export const loggedIn: CanActivateFn = () => {
  const flowManager = inject(FlowManager);
  if (inject(LoginFacade).logged.value) return true;
  setTimeout(() => void flowManager.resetFlowStack());
  return false;
};
