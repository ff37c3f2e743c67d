import type { Route, Router } from '@angular/router';

import type { FlowBase, FlowStep } from './flow-base';
import type { FlowData } from './flow-events';
import type { FlowExtras } from './flow-manager';
import type { FlowManagerRouter } from './flow-manager-router';

/** The route path of a step, below the address of its flow's module. */
export function stepPath(flowName: string, step: FlowStep): string {
  return step.path ?? `${flowName}-${step.name}`;
}

/** The `showPage` of every declared flow: asks the router for the page of the step. */
export function showStepPage(this: FlowBase, stepName: string, _data: FlowData, extras?: FlowExtras): Promise<boolean> {
  const { router, config } = this.flowManager as FlowManagerRouter;
  const step = this.steps.find(({ name }) => name === stepName) ?? { name: stepName };
  const path = stepPath(this.name, step);
  const shell = config.handleShells ? findShell(router, this.module, path) : undefined;
  return router.navigate([`${shell ? `/${shell}` : ''}/${this.module}/${path}`], extras);
}

/** The top-level route around the module's pages, when the module is mounted inside one. */
function findShell(router: Router, module: string, path: string): string | undefined {
  const holdsPage = ({ path: mounted, loadChildren, children }: Route) =>
    mounted === module && (!!loadChildren || children?.some((page) => page.path === path));
  return router.config.filter((shell) => shell.children?.some(holdsPage)).at(-1)?.path;
}
