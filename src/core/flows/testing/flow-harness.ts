import { ApplicationRef, ChangeDetectionStrategy, Component, EnvironmentProviders, Provider } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';

import { Flow, FlowBase } from '../flow-base';
import type { FlowData, FlowEvent } from '../flow-events';
import { FlowManager } from '../flow-manager';
import type { FlowNames } from '../journey';
import { provideFlowEngine, provideJourneys } from '../provide-flows';

@Component({ selector: 'app-blank-page', changeDetection: ChangeDetectionStrategy.OnPush, template: '' })
class BlankPageComponent {}

/** A flow that reacts to nothing: it lies below the tested one or stands in for a neighbour that it starts. */
export function quietFlow(name: string, ...steps: string[]): new () => FlowBase {
  @Flow({ driver: 'router', name, steps: steps.map((step) => ({ name: step })) })
  class QuietFlow extends FlowBase {}
  return QuietFlow;
}

/** Registers a flow without texts and pages. */
export const provideTestFlow = (names: FlowNames, FlowClass: new () => FlowBase) =>
  provideJourneys([{ names, flow: () => Promise.resolve(FlowClass), pages: {} }]);

/** The engine and a router that has a blank page at every address. */
export function provideTestEngine(): (Provider | EnvironmentProviders)[] {
  return [provideRouter([{ path: '**', component: BlankPageComponent }]), provideFlowEngine()];
}

/** Lets everything happen that was set in motion: handlers, flow changes and navigations. Needs real timers. */
export async function settleFlows(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve));
  await TestBed.inject(ApplicationRef).whenStable();
}

/** A flow in use: send it events and look where the customer is. */
export class FlowHarness {
  readonly manager = TestBed.inject(FlowManager);

  /** The names of the flows in progress, the main flow first. */
  get stack(): string[] {
    return this.manager.flowStack.map(({ name }) => name);
  }

  /** Flow and step in sight, such as "accounts/details". */
  get page(): string {
    const flow = this.manager.getCurrentFlow();
    return `${flow?.name}/${flow?.step}`;
  }

  /** What the page in sight gets to read. */
  get data(): FlowData {
    return this.manager.getCurrentFlow()?.navigationData ?? {};
  }

  get address(): string {
    return TestBed.inject(Router).url;
  }

  async send(event: FlowEvent): Promise<void> {
    await this.manager.getCurrentFlow()?.processEvent(event);
    await settleFlows();
  }
}

/**
 * Starts a flow above a flow "main", with the pages left blank.
 * @param neighbours the names of the flows that it may start
 */
export async function startTestFlow(
  names: FlowNames,
  FlowClass: new () => FlowBase,
  { data = {}, neighbours = [], providers = [] }: TestFlowOptions = {},
): Promise<FlowHarness> {
  const quiet = ['main', ...neighbours].map((flowName) =>
    provideTestFlow({ moduleName: 'private/test', flowName, steps: {} }, quietFlow(flowName, 'first')),
  );
  TestBed.configureTestingModule({
    providers: [provideTestEngine(), provideTestFlow(names, FlowClass), quiet, providers],
  });
  const harness = new FlowHarness();
  await harness.manager.startFlow('main');
  await harness.manager.startFlow(names.flowName, data);
  return harness;
}

interface TestFlowOptions {
  data?: FlowData;
  neighbours?: readonly string[];
  providers?: readonly (Provider | EnvironmentProviders)[];
}
