import type { NavigationExtras } from '@angular/router';

import { createError } from '#core/records/errors';

import type { FlowBase, FlowStep } from './flow-base';
import type { FlowData, FlowEvent, Transition } from './flow-events';

/** How a page change runs: the router's navigation options and the transition of the pages. */
export type FlowExtras = NavigationExtras & { transition?: Transition };

export interface StartStepOptions {
  /** What the step's page reads through `ActiveFlow`. */
  data?: FlowData;
  extras?: FlowExtras;
}

export interface StartFlowOptions {
  /** Whether the new flow takes the place of the current one instead of lying above it. */
  finish?: boolean;
  extras?: FlowExtras;
  /** Asked once the flow is ready, which may take a while. After a "no" the page in sight stays. */
  mayOpen?: () => boolean;
}

/** A flow that is known by its name until it is needed. */
export interface FlowSource {
  readonly name: string;
  readonly closedToLinks?: boolean;
  /** Returns the same instance every time. */
  load(): Promise<FlowBase>;
}

export interface FlowStackEntry {
  readonly name: string;
  readonly instance: FlowBase;
}

type FlowFunction = (event: FlowEvent) => unknown;

export interface FlowHook {
  readonly meta: { readonly id: number; readonly event: string; readonly type: 'pre' | 'post' };
  readonly hook: FlowFunction;
}

/** The errors of the flow engine. */
export const INPUT_EXCEPTION = 'INPUT_EXCEPTION';
export const RUNTIME_EXCEPTION = 'RUNTIME_EXCEPTION';
export const flowError = (kind: string, message: string) => createError(kind, message, 'KERN/flows');

/** The registry of all flows and the stack of those in progress. The bottom one is the main flow of the run. */
export abstract class FlowManager {
  /** Names this manager in console messages. */
  readonly OID: string = 'FlowManager';
  readonly flowMap = new Map<string, FlowSource & { readonly module: string }>();
  /** Bottom first. */
  flowStack: readonly FlowStackEntry[] = [];
  hooks: readonly FlowHook[] = [];
  private nextHookId = 0;
  private registerRest?: () => Promise<void>;
  private registering?: Promise<void>;

  /** Makes the flows of one module known; either all of them or, after an error, none. */
  abstract registerFlows(flows: readonly (FlowBase | FlowSource)[], module: string): void;
  /** Shows a step of the current flow. */
  abstract startStep(flow: FlowBase, stepName: string, options?: StartStepOptions): Promise<boolean>;
  /** Starts a flow above the current one, or in its place. */
  abstract startFlow(flowName: string, data?: FlowData, options?: StartFlowOptions): Promise<boolean>;
  /** Ends the current flow and hands `data` to the one below it. */
  abstract finishFlow(flow: FlowBase, data?: FlowData, extras?: FlowExtras): Promise<boolean>;
  /** Drops every flow above the main flow, which resumes with `data` and shows its step. */
  abstract resetFlowStack(data?: FlowData): Promise<void>;
  /** Drops every flow above the main flow and starts another one there. */
  abstract resetFlowStack(flowName: string, data: FlowData, options: StartFlowOptions): Promise<boolean>;
  /** Fetches flows while the phone is idle, so that they start at once later. */
  abstract preloadFlows(flowNames: readonly string[]): Promise<void>;

  /** Puts off the registration of further flows until one of them is needed. */
  registerLater(register: () => Promise<void>): void {
    this.registerRest = register;
  }

  /** Resolves when the flows that were put off are registered too. After a failure the next call tries again. */
  whenAllKnown(): Promise<void> {
    this.registering ??= this.registerRest?.()
      .then(() => (this.registerRest = undefined))
      .finally(() => (this.registering = undefined));
    return this.registering ?? Promise.resolve();
  }

  /** Whether a flow is registered, or may be among those that were put off. */
  protected mayKnow(flowName: string): boolean {
    return this.flowMap.has(flowName) || !!this.registerRest;
  }

  /** The flow that may change steps: the top of the stack. */
  get activeFlow(): FlowBase | undefined {
    return this.getCurrentFlow();
  }

  getCurrentFlow(): FlowBase | undefined {
    return this.flowStack.at(-1)?.instance;
  }

  /** A copy of the active flow's free data, or the value under the key when that value is truthy. */
  getData(key?: string): unknown {
    const data = { ...this.activeFlow?.data };
    return (key && data[key]) || data;
  }

  getFlowName(flow: FlowBase): string {
    return flow.name;
  }

  isFlowActive(flow: FlowBase): boolean {
    return this.activeFlow === flow;
  }

  getFlowStep(flow: FlowBase, stepName: string): FlowStep | undefined {
    if (!flow.steps) {
      console.error(`${this.OID}: Could not find provided step ${stepName} in provided flow ${flow.name}`);
    }
    return flow.steps?.find(({ name }) => name === stepName);
  }

  /** Hands an event to the flow on top of the stack, without waiting for what it does. */
  sendEvent(event: FlowEvent): void {
    const flow = this.getCurrentFlow();
    if (!flow) throw flowError(INPUT_EXCEPTION, `Sending event ${event.name} when no flow is active`);
    void flow.processEvent(event);
  }

  /** Runs a function before or after the step handlers that get this event, in every flow; returns the hook's id. */
  addHook(event: string, type: 'pre' | 'post', hook: FlowFunction): number {
    const id = ++this.nextHookId;
    this.hooks = [...this.hooks, { meta: { id, event, type }, hook }];
    return id;
  }

  removeHook(id: number): void {
    if (!this.hooks.some(({ meta }) => meta.id === id)) {
      throw flowError(INPUT_EXCEPTION, `There is no hook attached with ID ${id}`);
    }
    this.hooks = this.hooks.filter(({ meta }) => meta.id !== id);
  }

  /** Runs the hooks of an event around the step handler. The first truthy result ends the chain. */
  async processHooks(event: FlowEvent, stepHandler: FlowFunction): Promise<unknown> {
    const attached = (type: 'pre' | 'post') =>
      this.hooks.filter(({ meta }) => meta.event === event.name && meta.type === type).map(({ hook }) => hook);
    const row = [...attached('pre'), stepHandler, ...attached('post')];
    await Promise.resolve(); // whoever sent the event finishes its own work first
    let result: unknown = false;
    for (const run of row) {
      if (result) break;
      result = await run(event);
    }
    return result;
  }
}
