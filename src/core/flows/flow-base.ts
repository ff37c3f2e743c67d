import { type FlowData, type FlowEvent, type NavigationData, Transition } from './flow-events';
import type { FlowExtras, FlowManager, StartFlowOptions, StartStepOptions } from './flow-manager';
import { showStepPage } from './step-page';

/** One step of a flow: one page. */
export interface FlowStep {
  name: string;
  /** The name of the step's screen, for readers only. */
  component?: string;
  /** The step's own route path; without it the path is made of the flow's and the step's name. */
  path?: string;
}

/** What `@Flow` takes. */
export interface FlowDeclaration {
  driver: 'router';
  name: string;
  /** In their order: a flow begins at the first one unless its `start` chooses another. */
  steps: readonly FlowStep[];
  meta?: unknown;
}

/** The result "go on as usual" of a lifecycle operation; recognised by identity. */
export const FLOW_NOOP = Object.freeze({ allowed: true, auto: true });
/** The result "no": the flow change is abandoned; recognised by identity. */
export const FLOW_REFUSED = Object.freeze({ allowed: false, auto: true });

/** The result of `start` or `resume` that names the step to show. */
export interface StepChoice {
  name: string;
  data?: FlowData;
  /** Applied when the flow starts, not when it resumes. */
  transition?: FlowExtras['transition'];
}

export type FlowAnswer = typeof FLOW_NOOP | typeof FLOW_REFUSED | StepChoice;

/**
 * A journey of the customer: steps in an order, and a handler for each step that reacts to events. The handler is
 * named after its step (`detailsProcess` for the step `details`) and returns nothing: a truthy result would skip
 * the hooks that run after it.
 */
export abstract class FlowBase {
  // `@Flow` puts these on the prototype; a real field of the same name would hide them.
  declare readonly driver: string;
  declare readonly name: string;
  declare readonly steps: readonly FlowStep[];
  declare readonly meta: unknown;

  /** The module the flow was registered with: the first part of its page addresses. */
  module = '';
  declare flowManager: FlowManager;
  /** The current step; a paused flow keeps it to come back to. */
  step = '';
  navigationData: NavigationData = {};
  /** Free data of the flow, read by the manager's `getData`. */
  data: FlowData = {};

  /** Shows a step of this flow, as long as it is the current one. */
  startStep(stepName: string, options?: StartStepOptions): Promise<boolean> {
    if (this.isCurrent()) return this.flowManager.startStep(this, stepName, options);
    console.error(`${this.name} Flow is trying to start a step while not being active.`);
    return Promise.resolve(false);
  }

  /** Starts a flow above this one, or in its place, as long as this one is the current flow. */
  startFlow(flowName: string, data?: FlowData, options?: StartFlowOptions): Promise<boolean> {
    if (this.isCurrent()) return this.flowManager.startFlow(flowName, data ?? {}, options);
    console.error(`${this.name} Flow is trying to start a flow while not being active.`);
    return Promise.resolve(false);
  }

  /** Goes on to a step, whose page reads `data` through `ActiveFlow`. */
  protected goForward(stepName: string, data?: FlowData): void {
    void this.startStep(stepName, { data, extras: { transition: Transition.Forward } });
  }

  /** Returns to an earlier step. */
  protected goBack(stepName: string, data?: FlowData): void {
    void this.startStep(stepName, { data, extras: { transition: Transition.Back } });
  }

  /** Starts another flow above this one or, with `finish`, in its place. */
  protected openFlow({ flowName }: { flowName: string }, data?: FlowData, { finish = false } = {}): void {
    void this.startFlow(flowName, data, { finish, extras: { transition: Transition.Forward } });
  }

  /** Ends this flow and hands `data` to the one below it. A second tap does nothing. */
  protected endFlow(data?: FlowData): void {
    if (this.isCurrent()) void this.flowManager.finishFlow(this, data, { transition: Transition.Back });
  }

  /** Ends this flow at another one: one that lies below already, or else a new one in this one's place. */
  protected leaveFor({ flowName }: { flowName: string }): void {
    if (this.flowManager.flowStack.some(({ name }) => name === flowName)) this.endFlow();
    else this.openFlow({ flowName }, {}, { finish: true });
  }

  /** Ends this flow, then sends an event to the one below it. A second tap does nothing. */
  protected handOver(name: string, transition = Transition.None): void {
    if (!this.isCurrent()) return;
    void this.flowManager.finishFlow(this, {}, { transition }).then((hasEnded) => {
      if (hasEnded) this.flowManager.sendEvent({ name });
    });
  }

  /** Shows the page of a step; resolves to whether it was reached. */
  showPage(_stepName: string, _data: FlowData, _extras?: FlowExtras): Promise<boolean> {
    return Promise.resolve(false);
  }

  /** Runs the hooks for the event and, between them, the handler of the step that is current by then. */
  processEvent(event: FlowEvent): Promise<unknown> {
    return this.flowManager.processHooks(event, () => {
      const handler: unknown = Reflect.get(this, `${this.step}Process`);
      return typeof handler === 'function' ? handler.call(this, event) : false;
    });
  }

  /** Called when the flow is started. */
  start(_data: FlowData): Promise<FlowAnswer> {
    return Promise.resolve(FLOW_NOOP);
  }

  /** Called when another flow is started above this one. */
  pause(): Promise<FlowAnswer> {
    return Promise.resolve(FLOW_NOOP);
  }

  /** Called with the data handed back when the flow above has finished, and when the stack is reset to this flow. */
  resume(_data: FlowData): Promise<FlowAnswer> {
    return Promise.resolve(FLOW_NOOP);
  }

  /** Called when this flow finishes or gives way to another. */
  finish(): Promise<FlowAnswer> {
    return Promise.resolve(FLOW_NOOP);
  }

  /** Called when the stack is reset and this flow is dropped; nobody waits for it. */
  cancel(): void {
    // Nothing to tidy up, as a rule.
  }

  private isCurrent(): boolean {
    return this.flowManager.getCurrentFlow() === this;
  }
}

/** Declares a flow. */
export function Flow({ driver, name, steps, meta }: FlowDeclaration): (flow: { prototype: FlowBase }) => void {
  if (!driver) throw new TypeError('Flow decorator property "driver" must not be empty');
  if (!name) throw new TypeError('Flow decorator property "name" must not be empty');
  if (!steps?.length) throw new TypeError('Flow decorator property "steps" must have at least one item');
  return ({ prototype }) => void Object.assign(prototype, { driver, name, steps, meta, showPage: showStepPage });
}
